import {
  Button,
  ButtonLabel,
  Icon,
  Paragraph,
  Title,
  Wrapper,
  useIsTextEnlarged,
  palette,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { useTrackOpenWidget } from '../widget-frame/useTrackOpenWidget';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetRecord } from '../widgetConfiguration';
import type { SpecificWidget } from './specificWidgets';
import { WidgetTile, type WidgetKind } from './WidgetTile';

type Props = {
  mainTitle: string;
  config: WidgetRecord;
  widgetParams: SpecificWidget;
  kind: Exclude<WidgetKind, 'default'>;
  /** True for light text on a dark tile. */
  isColorReverse?: boolean;
};

/** Widget that presents an offer. A press opens the page of the offer. */
export const WidgetContent = ({ mainTitle, config, widgetParams, kind, isColorReverse = false }: Props) => {
  const trackOpenWidget = useTrackOpenWidget(config);
  const { imgBackground, icon, body, button, onPress } = widgetParams;
  // Enlarged text takes the whole width. It can't be read on the picture or on the white part of the
  // gradient, so both are left out.
  const isTextWide = useIsTextEnlarged();
  const kindColor = isColorReverse ? 'reverse' : 'regular';

  const open = () => {
    trackOpenWidget();
    onPress();
  };

  return (
    <Wrapper kind="ultra">
      <WidgetHeaderWithContextMenu config={config} showMenuConfigureAccounts={false}>
        {mainTitle}
      </WidgetHeaderWithContextMenu>
      <WidgetTile kind={kind} isDark={isTextWide && isColorReverse} onPress={open}>
        {!isTextWide && (
          <View style={styles.picture}>
            <Icon name={imgBackground} style={styles.whole} />
          </View>
        )}
        {icon && <Icon name={icon} color={palette.faceWhite} style={styles.logo} />}
        {!!body.title && (
          <Title kind="secondary" kindColor={kindColor} accessibilityRole="text">
            {body.title}
          </Title>
        )}
        <View style={styles.row}>
          <View style={styles.text}>
            <Paragraph kind="captionMedium" kindColor={kindColor} style={isColorReverse && styles.onColours}>
              {body.content}
            </Paragraph>
          </View>
          <Button
            // A white button can only be seen on the picture.
            kind={isTextWide && !isColorReverse ? 'dark-outline' : kind}
            size="tiny"
            accessibilityLabel={button.label}
            onPress={open}
          >
            <ButtonLabel>{button.label}</ButtonLabel>
          </Button>
        </View>
      </WidgetTile>
    </Wrapper>
  );
};

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, right: 0, bottom: 0, aspectRatio: 4 / 3 },
  whole: { width: '100%', height: '100%' },
  logo: { width: 74, height: 33 },
  row: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 12 },
  // White letters need a shadow on the lightest colour of the tile. Without an offset, iPhones draw none.
  onColours: {
    textShadowColor: palette.blackOpaque,
    textShadowRadius: 3,
    textShadowOffset: { width: 0, height: 0 },
  },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 130 },
});
