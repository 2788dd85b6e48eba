/*
 * Shows the assistant's banner, with a header that can hide it and a field that leads to the
 * assistant. The visibility lives in KwiboBanner: the cross in KwiboHeader tracks the click and
 * calls back to switch it off, and the next focus of the screen switches it on again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Icon, Paragraph, RowWrapper, Touchable, unreachable, useComponentsTheme } from '@zq/components';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { ChatBotButton } from './ChatBotButton';

type KwiboBannerProps = { isJaugeConfigurable: boolean };

/**
 * Banner of the assistant at the foot of the page. If the customer hides it, its room stays empty until the
 * next visit.
 */
export const KwiboBanner = ({ isJaugeConfigurable }: KwiboBannerProps) => {
  // The shadow below appends 1a to patrimoineDark as its opacity, 26 of 255 or about 10 %. The
  // colour must therefore be a hex value of six digits.
  const { backgroundColor, patrimoineDark } = useComponentsTheme().components.kwibo;
  const [isKwiboVisible, setIsKwiboVisible] = useState(true);
  // The empty dependency list keeps the callback the same between renders. With a new callback
  // each time, the effect would run again after the press on the cross and bring the banner
  // straight back.
  useFocusEffect(useCallback(() => setIsKwiboVisible(true), []));

  // Hiding keeps the views mounted with an opacity of 0, so they still take their height and the
  // content above does not move. While the banner is visible, the spread of false adds no props.
  return (
    <View
      {...(!isKwiboVisible && unreachable)}
      style={[{ backgroundColor }, !isKwiboVisible && styles.hidden]}
    >
      <View style={[styles.band, { backgroundColor, boxShadow: `0px -3px 8px ${patrimoineDark}1a` }]} />
      <View style={[styles.content, { backgroundColor }]}>
        <KwiboHeader onHide={() => setIsKwiboVisible(false)} isJaugeConfigurable={isJaugeConfigurable} />
        <ChatBotButton kind="field" isJaugeConfigurable={isJaugeConfigurable} />
      </View>
    </View>
  );
};

const KwiboHeader = ({ onHide, isJaugeConfigurable }: KwiboBannerProps & { onHide: () => void }) => {
  const { patrimoineDark } = useComponentsTheme().components.kwibo;

  const hide = () => {
    trackClickHere(Clicks.GaugeKwiboBanner, {
      configurationPageJauge: String(isJaugeConfigurable),
      cta: 'croix',
    });
    onHide();
  };

  return (
    <>
      <RowWrapper kind="small" marginHorizontal style={styles.head}>
        <View style={styles.name}>
          <Icon name="img_kwibo_logo" color={patrimoineDark} />
          <Paragraph kind="mediumBold" style={styles.label}>
            Kwibo
          </Paragraph>
        </View>
        <Touchable accessibilityLabel="Masquer Kwibo" hitSlop={10} style={styles.cross} onPress={hide}>
          <Icon name="ico_close" size={20} color={patrimoineDark} />
        </Touchable>
      </RowWrapper>
      <Paragraph kind="mediumBold" style={[styles.question, { color: patrimoineDark }]}>
        Que puis-je faire pour vous ?
      </Paragraph>
    </>
  );
};

/**
 * The cross measures 24 points, and its hitSlop of 10 on each side makes 44 points to press. The
 * name can shrink, so enlarged text does not push the cross out of the row.
 */
const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  band: {
    height: 20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  content: { marginBottom: 16 },
  head: { alignItems: 'center', justifyContent: 'space-between' },
  name: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  label: { marginLeft: 8, flexShrink: 1 },
  cross: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  question: { marginHorizontal: 16, marginBottom: 16 },
});
