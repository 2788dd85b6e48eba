/*
 * Keeps the draft of a message in a form and hands it over when the customer saves it. Each field
 * is controlled by the form's values, and its error appears in a paragraph beneath it. The button
 * stays disabled while the form is invalid, so a text that is too long must be shortened by the
 * customer first.
 */
import {
  Button,
  ButtonLabel,
  Paragraph,
  SpokenParagraph,
  Wrapper,
  useDimensions,
  useForm,
  useTheme,
} from '@zq/components';
import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountInput } from '@/payments/common/AmountInput';
import { validateMessage } from '@/payments/common/validators';
import type { WeroMessage } from '../services/records';
import { TunnelPage } from './TunnelPage';

type Props = {
  /**
   * Null if there is no message yet. Both fields then start empty, otherwise with the earlier
   * texts.
   */
  message: WeroMessage | null;
  onValidate: (message: WeroMessage) => void;
  /**
   * Runs when editing of the emojis ends, even if the text is the same as before. It is a signal,
   * not a save, and can come several times before `onValidate`.
   */
  onEditReaction: () => void;
  onEditMotif: () => void;
};

/**
 * Form for the emojis and the text that go with a payment or a request. The fields don't cut a long text, but
 * show an error.
 */
export const Message = ({ message, onValidate, onEditReaction, onEditMotif }: Props) => {
  const { isSmallDevice } = useDimensions();
  // These ids tie each field to the paragraph beneath it, so that a screen reader can read the
  // hint or the error along with the field. `useId` keeps them unique on the screen.
  const reactionId = useId();
  const motifId = useId();
  const { values, errors, isValid, handleChange, handleSubmit } = useForm<WeroMessage>({
    initialValues: { reaction: message?.reaction ?? '', motif: message?.motif ?? '' },
    initialStatus: { reaction: 'empty', motif: 'empty' },
    validationSchema: validateMessage(),
    onSubmit: onValidate,
  });

  // The paragraph under the emojis shows the limit until an error takes its place. Its live region
  // is on only for the error, so the hint isn't announced by itself. The message has no such hint,
  // and its paragraph is empty without an error.
  return (
    <TunnelPage title="Quel Message ?">
      <Paragraph kind="medium">Emojis</Paragraph>
      <Box>
        <AmountInput
          accessibilityLabel="Emojis"
          aria-invalid={!!errors.reaction}
          aria-describedby={reactionId}
          placeholder="Exemple : 🤗🤭😊"
          value={values.reaction}
          onChangeText={handleChange('reaction')}
          onEndEditing={onEditReaction}
          textInputStyle={styles.reaction}
        />
      </Box>
      <SpokenParagraph
        id={reactionId}
        kind="regularSmall"
        kindColor={errors.reaction ? 'error' : 'regular'}
        accessibilityLiveRegion={errors.reaction ? 'polite' : 'none'}
      >
        {errors.reaction ?? '3 caractères max.'}
      </SpokenParagraph>
      <View style={styles.motif}>
        <Paragraph kind="medium">Message</Paragraph>
        <Box>
          <AmountInput
            multiline
            accessibilityLabel="Message"
            aria-invalid={!!errors.motif}
            aria-describedby={motifId}
            placeholder="Exemple : Merci pour le cinéma."
            value={values.motif}
            onChangeText={handleChange('motif')}
            onEndEditing={onEditMotif}
            textInputStyle={styles.text}
          />
        </Box>
        <SpokenParagraph id={motifId} kind="regularSmall" kindColor="error">
          {errors.motif}
        </SpokenParagraph>
      </View>
      <Wrapper centered style={isSmallDevice ? styles.nearButton : styles.button}>
        <Button accessibilityLabel="Enregistrer" disabled={!isValid} onPress={handleSubmit}>
          <ButtonLabel>Enregistrer</ButtonLabel>
        </Button>
      </Wrapper>
    </TunnelPage>
  );
};

/**
 * Frame that both fields share. The theme's border comes last in the array, so its values win over
 * those in `styles.box`.
 */
const Box = ({ children }: { children: ReactNode }) => (
  <View style={[styles.box, useTheme().components.common.border.medium]}>{children}</View>
);

/**
 * The message field has a fixed height. Android would centre its text vertically, hence
 * `textAlignVertical`.
 */
const styles = StyleSheet.create({
  box: { marginVertical: 8, padding: 12, borderWidth: 1, borderRadius: 8 },
  reaction: { fontSize: 16 },
  motif: { marginTop: 16 },
  button: { marginVertical: 24 },
  nearButton: { marginVertical: 12 },
  text: { height: 100, fontSize: 14, textAlignVertical: 'top' },
});
