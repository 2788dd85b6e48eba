/*
 * Draws the field for the customer number and, below it, the switch that remembers the number. The
 * parent owns both values: an edit passes through `keepTypedDigits` to `onUserIdChange`, and the
 * field then shows the `userId` that comes back. The form itself only holds the last masked
 * number, which it needs to tell new digits from the mask. The info icon opens an explanation
 * through the modal context, and `useFittingHint` sizes the field's text when the customer has
 * enlarged it.
 */
import { isUserIdEtoile } from '@zq/authentication';
import {
  CommonSwitch,
  FormInput,
  Icon,
  Paragraph,
  PressableIcon,
  RowWrapper,
  Title,
  Wrapper,
  useColumnWidth,
  useComponentsTheme,
  useEnlargement,
  useFittedText,
  useModalContext,
} from '@zq/components';
import { memo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { keepTypedDigits } from './keepTypedDigits';

type IdentifiantFormProps = {
  /**
   * Typed digits, or a masked number for which `isUserIdEtoile` is true. The form shows it as it
   * stands.
   */
  userId: string;
  rememberMe: boolean;
  /** True if the field must show a check mark. */
  isUserIdValid: boolean;
  /**
   * Gets the cleaned text, not the raw one: digits only, cut to the maximum length, or an empty
   * string if the masked number itself was edited.
   */
  onUserIdChange: (userId: string) => void;
  onRememberMeChange: (rememberMe: boolean) => void;
  /** Runs on the keyboard's "done" key, or on Enter. */
  onSubmit?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
};

/**
 * `memo` compares the props one by one, so it saves a render only while the parent passes the same
 * callbacks again.
 */
export const IdentifiantForm = memo(
  ({
    userId,
    rememberMe,
    isUserIdValid,
    onUserIdChange,
    onRememberMeChange,
    onSubmit,
    onFocus,
    onBlur,
  }: IdentifiantFormProps) => {
    const { setModalSettings } = useModalContext();
    const { iconColor, lineSeparator } = useComponentsTheme().components;

    // Keeps the last masked number. A fast customer can type a second digit while the field
    // still shows that number.
    const remembered = useRef('');
    // The ref is written during the render, so it is up to date before the next edit, and it keeps
    // the mask once `userId` holds digits. Example: beside "******78" the customer types 1, and
    // `userId` becomes "1". If the field still shows the mask when 2 follows, the text is
    // "******7812", and removing the kept mask gives "12". With `userId` in place of the ref, the
    // asterisks would remain and the result would be empty.
    if (isUserIdEtoile(userId)) {
      remembered.current = userId;
    }

    const explainRememberMe = () =>
      setModalSettings({
        uniqueID: 'PRI_IdentifiantForm',
        modalKind: 'info',
        modalProps: { isVisible: true },
        modalChildren: <RememberMeExplanation />,
        contentProps: { primaryButton: { text: "J'ai compris" } },
      });

    // `useFittingHint` is a hook called inside the JSX, so the `FormInput` that uses it must not
    // move behind a condition or an early return.
    return (
      <>
        <RowWrapper style={[styles.field, { borderBottomColor: lineSeparator.medium.borderBottomColor }]}>
          <FormInput
            kind="authentication"
            containerStyle={styles.input}
            value={userId}
            onChangeText={(text) => onUserIdChange(keepTypedDigits(text, remembered.current))}
            onSubmitEditing={onSubmit}
            onFocus={onFocus}
            onBlur={onBlur}
            keyboardType="number-pad"
            returnKeyType="done"
            inputAccessoryViewButtonLabel="OK"
            placeholder={HINT}
            accessibilityLabel={HINT}
            style={useFittingHint(userId === '')}
          />
          {isUserIdValid && (
            <Icon
              name="input-valid"
              size={20}
              color={iconColor.valid}
              style={styles.valid}
              accessibilityLabel="Identifiant valide"
            />
          )}
        </RowWrapper>
        <RowWrapper style={styles.rememberMe}>
          <Paragraph kind="mediumBold" aria-hidden>
            Se souvenir de moi
          </Paragraph>
          <PressableIcon
            icon="ico_message_info"
            innerStyle={styles.information}
            innerIconStyle={styles.informationIcon}
            accessibilityLabel="Se souvenir de moi (information complémentaire sur la fonctionnalité)"
            onPress={explainRememberMe}
          />
          <CommonSwitch
            accessibilityLabel="Se souvenir de moi"
            value={rememberMe}
            onValueChange={onRememberMeChange}
            style={styles.switch}
          />
        </RowWrapper>
      </>
    );
  },
);

/**
 * Shown as the placeholder, read out as the label and measured by `useFittingHint`, so the
 * measured text is the one on the screen.
 */
const HINT = 'Saisissez votre identifiant';
/** Width of both margins of the field. */
const MARGINS = 48;

/** Returns a style with which the whole hint of the empty field is visible, even if the text is enlarged. */
const useFittingHint = (isEmpty: boolean) => {
  const { fontSize } = useComponentsTheme().components.formInput.authentication;
  const enlargement = useEnlargement();
  const lineHeight = 1.5 * fontSize;
  // The hint has to fit the column less the field's margins: a column of 360 leaves 312.
  const hint = useFittedText(HINT, { fontFamily: '', fontSize, lineHeight }, useColumnWidth() - MARGINS);
  // Without enlargement the result is `false` and the field gets no extra style. With a font size
  // of 16 and an enlargement of 1.5, the height is at least 24 * 1.5 = 36, whether the field is
  // empty or not.
  return (
    enlargement > 1 && {
      fontSize: isEmpty ? hint.fontSize : fontSize,
      // The hint is lower than the typed number, which must not push the page down.
      minHeight: lineHeight * enlargement,
    }
  );
};

/**
 * The paragraph is a string expression because JSX text would fold its blank lines into spaces.
 */
const RememberMeExplanation = () => (
  <>
    <Wrapper kind="regular">
      <Title kind="secondary" centered>
        Se souvenir de moi
      </Title>
    </Wrapper>
    <Paragraph centered>
      {'En cochant cette case, votre code client sera mémorisé sur cet appareil.\n\n' +
        "De cette manière vous n'aurez plus à le saisir lors de vos prochaines connexions.\n\n" +
        "Ceci est déconseillé si votre téléphone est utilisé par d'autres personnes."}
    </Paragraph>
  </>
);

const styles = StyleSheet.create({
  field: { alignItems: 'center', borderBottomWidth: 2 },
  input: { flex: 1, margin: 3 },
  valid: { marginRight: 8 },
  rememberMe: { alignItems: 'center', paddingTop: 10 },
  information: { marginHorizontal: 8 },
  informationIcon: { width: 24, height: 24 },
  switch: { marginLeft: 'auto' },
});
