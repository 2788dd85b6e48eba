/*
 * Draws one labelled text field for a transfer, either the reason or the reference, with a help
 * bubble and an error below. It holds no state: the parent passes the text in and gets each change
 * back with its spaces normalised. Validity is worked out again at each render with the same rule
 * that the parent uses for its button, so the message and the disabled button agree.
 */
import {
  FormInput,
  LineSeparator,
  PressableIcon,
  RowWrapper,
  SpokenParagraph,
  Title,
  Tooltip,
  Wrapper,
  useTheme,
} from '@zq/components';
import { toPlainSpaces } from '@zq/core';
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { isSpecialAlphanumeric } from '../rules/textFields';
import { InputTextValidationMessage } from '../rules/texts';

/**
 * `maxLength` limits what can be typed: 140 characters for a reason, 35 for a reference. The keys
 * also define the values that the `field` prop accepts, so a new entry here is enough to allow
 * another field.
 */
const fields = {
  reason: {
    label: 'Motif du virement',
    maxLength: 140,
    placeholder: 'Saisir un motif (Ex : Loyer)',
    help: 'Description que vous pouvez ajouter pour expliquer la raison du virement (par exemple « Remboursement prêt » ou « Cadeau anniversaire »). Cela peut être utile pour vous rappeler pourquoi vous avez effectué ce virement.',
    helpLabel: 'Plus d’informations sur la description du virement',
  },
  reference: {
    label: 'Référence du virement',
    maxLength: 35,
    placeholder: 'Saisir une référence (Ex : REF 4951080730)',
    help: 'Identifiant unique que vous pouvez attribuer à votre virement pour le suivre plus facilement. Cela peut être un numéro de facture, un code client, ou tout autre identifiant qui vous aide à organiser vos transactions.',
    helpLabel: 'Plus d’informations sur la référence du virement',
  },
} as const;

type Props = {
  field: keyof typeof fields;
  /**
   * Undefined is shown as an empty text, which keeps the input controlled from the first render.
   */
  text?: string;
  /**
   * Receives the cleaned text, not the raw one. A pasted "FAC 2026" with a non-breaking space
   * arrives with a plain one, which the check accepts.
   */
  onChangeText: (text: string) => void;
  /** Shown between the label and the field. */
  children?: ReactNode;
};

/** Field for the reason or the reference of a transfer, with its explanation and its error. */
export const TransferText = ({ field, text = '', onChangeText, children }: Props) => {
  const { label, maxLength, placeholder, help, helpLabel } = fields[field];
  const { page, paragraph } = useTheme().components.common;
  // An empty text is valid, because both fields are optional. An accented letter isn't: "FAC 1é"
  // brings up the error.
  const isInvalid = !isSpecialAlphanumeric(text);
  // The error is given in three ways: as the invalid state and the hint of the input, and as a
  // paragraph below it. Change them together, or screen reader users and others will be told
  // different things.
  return (
    <Wrapper kind="large">
      <RowWrapper style={styles.label}>
        <Title kind="semi">{label}</Title>
        <Tooltip text={help} padding={4} offset={{ dx: 3 }}>
          {(open) => (
            <PressableIcon
              icon="picto_info"
              accessibilityLabel={helpLabel}
              hitSlop={14}
              innerIconStyle={styles.help}
              onPress={open}
            />
          )}
        </Tooltip>
      </RowWrapper>
      {children}
      <FormInput
        kind="authentication"
        accessibilityLabel={label}
        placeholder={placeholder}
        maxLength={maxLength}
        value={text}
        onChangeText={(typed) => onChangeText(toPlainSpaces(typed))}
        aria-invalid={isInvalid}
        accessibilityHint={isInvalid ? MESSAGE : undefined}
        containerStyle={[styles.field, page.default]}
        style={fontOf(paragraph.regular)}
      />
      <LineSeparator />
      {isInvalid && (
        <SpokenParagraph kind="caption" kindColor="error" style={styles.message}>
          {MESSAGE}
        </SpokenParagraph>
      )}
    </Wrapper>
  );
};

/**
 * Can stand below the component that uses it, because it is read at render time, when the whole
 * module has been evaluated.
 */
const MESSAGE = InputTextValidationMessage.ALPHANUMERIC_AND_SPECIAL_CHARACTERS_ALLOWED;

/** Leaves out the line height, because the phone aligns the text of a field by itself. */
const fontOf = ({ color, fontFamily, fontSize }: TextStyle): TextStyle => ({ color, fontFamily, fontSize });

/**
 * The help icon is 20 points wide; with a `hitSlop` of 14 on either side, a finger has 48 points
 * to hit.
 */
const styles = StyleSheet.create({
  label: { alignItems: 'center', gap: 6 },
  help: { width: 20, height: 20 },
  // Without a border, because the line below the field is its only frame.
  field: { margin: 3, minHeight: 38, justifyContent: 'center', borderWidth: 0 },
  message: { marginVertical: 8 },
});
