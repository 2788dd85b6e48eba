/*
 * Draws one step of a tutorial as a scrolling page: an optional title, a drawing of a phone that
 * holds the step's icon, then whichever texts the step has. The step comes in as plain data, and
 * the page fills the placeholders of `description1` before it renders them. The size of the device
 * is read once here and sets the spacing, the padding and the size that `Illustration` draws at.
 */
import { Icon, Paragraph, Wrapper, useComponentsTheme, useDimensions, type IconName } from '@zq/components';
import { useSDKContext } from '@zq/core';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useVigiloTitle } from '../useVigiloTitle';
import type { TutorialStep } from './steps';

export const TutorialStepPage = ({ step: { source, texts } }: { step: TutorialStep }) => {
  const vigiloTitle = useVigiloTitle();
  const { appType } = useSDKContext();
  const { isSmallDevice } = useDimensions();
  const space = isSmallDevice ? 'small' : 'regular';
  // `replace` with a string changes the first match only, so each placeholder can stand once in a
  // text. With 'PRO', "Appli$2, les" becomes "Appli PRO, les". The space belongs to the
  // replacement, so other types give "Appli, les" without a stray blank. A step without
  // `description1` gives undefined, and its block is left out.
  const description = texts.description1
    ?.replace('$1', vigiloTitle)
    .replace('$2', appType === 'PRO' ? ' PRO' : '');

  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: isSmallDevice ? 12 : 24 }]}>
      {texts.title && (
        <Wrapper kind={space}>
          <Paragraph kind="semiLink" centered>
            {texts.title}
          </Paragraph>
        </Wrapper>
      )}
      <Illustration icon={source} isSmall={isSmallDevice} />
      <View style={styles.texts}>
        {texts.stepInfo && (
          <Wrapper kind={space}>
            <Paragraph kind="caption" centered>
              {texts.stepInfo}
            </Paragraph>
          </Wrapper>
        )}
        {description && (
          <Wrapper kind={space}>
            <Paragraph kind="semi" centered>
              {description}
            </Paragraph>
          </Wrapper>
        )}
        {texts.description2 && <Paragraph centered>{texts.description2}</Paragraph>}
      </View>
    </ScrollView>
  );
};

/** Drawing of a phone with the icon of the step. */
const Illustration = ({ icon, isSmall }: { icon: IconName; isSmall: boolean }) => {
  const { common, infoBox } = useComponentsTheme().components;
  // The outline takes the color of regular text, so it follows the theme.
  const frame = { borderColor: common.paragraph.regular.color };
  return (
    <View style={[styles.picture, isSmall && styles.smallPicture, infoBox]}>
      <View
        style={[
          styles.phone,
          isSmall && styles.smallPhone,
          frame,
          { backgroundColor: common.tile.backgroundColor },
        ]}
      >
        <Icon name={icon} size={isSmall ? 48 : 64} color={common.titleColor.alert.color} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 24 },
  picture: { alignItems: 'center', justifyContent: 'center', paddingVertical: 32 },
  smallPicture: { paddingVertical: 12 },
  phone: {
    width: 112,
    height: 184,
    borderWidth: 4,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  smallPhone: { width: 80, height: 128 },
  texts: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24, paddingTop: 16 },
});
