/*
 * Lays out an icon beside a title, with an optional text and button below the title. Colours come
 * from the current theme, sizes from the styles here.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { ButtonLabel, type ButtonKind } from '../buttons/ButtonLabel';
import { Icon, type IconSource } from '../icons';
import { useTheme } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { Title } from '../typography/Title';

export type MessageInfoProps = {
  icon: IconSource;
  title: string;
  text?: string;
  /**
   * Serves as the visible text and as the label for screen readers. Undefined or empty means no
   * button, and onPressButton is then never called.
   */
  buttonLabel?: string;
  buttonType?: ButtonKind;
  onPressButton?: () => void;
};

/** A framed notice, such as a warning against fraud. */
export const MessageInfo = ({
  icon,
  title,
  text,
  buttonLabel,
  buttonType = 'primary',
  onPressButton,
}: MessageInfoProps) => (
  <View style={[styles.box, useTheme().components.card.messageInfo]}>
    <Icon name={icon} size={24} />
    <View style={styles.content}>
      <Title kind="semi">{title}</Title>
      {!!text && <Paragraph kind="medium">{text}</Paragraph>}
      {!!buttonLabel && (
        <Button size="smallWider" kind={buttonType} accessibilityLabel={buttonLabel} onPress={onPressButton}>
          <ButtonLabel>{buttonLabel}</ButtonLabel>
        </Button>
      )}
    </View>
  </View>
);

/**
 * `alignItems: 'flex-start'` in `content` keeps the button at its own width instead of stretching
 * it across the notice.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'flex-start', padding: 16, borderWidth: 1, borderRadius: 8 },
  content: { flex: 1, alignItems: 'flex-start', gap: 8, marginLeft: 12, paddingTop: 3 },
});
