/*
 * Holds the search text in a form and sends it out on two paths. Each change goes straight to
 * `onSearch`, without validation, because names and half-typed numbers are valid there. Only the
 * button for Wero submits the form, which checks the text with `validateSearchEPI` and hands it to
 * `onSearchEPI`.
 */
import {
  Button,
  ButtonIcon,
  ButtonLabel,
  SearchInput,
  SpokenParagraph,
  Title,
  useForm,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { validateSearchEPI } from '@/payments/common/validators';

type Props = {
  /**
   * Runs on each change, also when the customer empties the field.
   */
  onSearch: (text: string) => void;
  onPressQRCode: () => void;
  /** Searches in Wero for the typed number or address. */
  onSearchEPI: (proxy: string) => void;
  /** True to show the button that searches in Wero, for example if no contact of the phone matches. */
  isSearchEPIOffered: boolean;
  isLoadingEPI?: boolean;
};

export const WeroContactSearch = ({
  onSearch,
  onPressQRCode,
  onSearchEPI,
  isSearchEPIOffered,
  isLoadingEPI,
}: Props) => {
  // Validation on change and on blur is off, so that no error appears while a number is still
  // incomplete.
  const { values, errors, setFieldValue, setFieldError, handleSubmit } = useForm({
    initialValues: { search: '' },
    initialStatus: { search: 'empty' },
    validationSchema: validateSearchEPI(),
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: ({ search }) => onSearchEPI(search),
  });
  const change = (text: string) => {
    setFieldValue('search', text);
    // Removes the error of the last submit by hand. As changes don't validate, it would otherwise
    // stay below the corrected text.
    setFieldError('search', '');
    // Passes `text` rather than `values.search`, which still holds the previous text in this
    // render.
    onSearch(text);
  };
  // The QR code button needs an empty field and the Wero button a filled one, so the two don't
  // appear together.
  return (
    <View style={styles.block}>
      <Title kind="semi">Recherche du destinataire</Title>
      <View style={styles.row}>
        <View style={styles.field}>
          <SearchInput
            value={values.search}
            onChangeText={change}
            placeHolder="Nom, n° de tel ou email"
            innerIconSource="ico_loupe_recherche"
            height={48}
            autoCapitalize="none"
            returnKeyType="search"
          />
        </View>
        {values.search === '' && (
          <Button kind="dark-outline" size="flex" accessibilityLabel="QRCode" onPress={onPressQRCode}>
            <ButtonIcon source="ico_qr_code" style={styles.code} />
          </Button>
        )}
      </View>
      {!!errors.search && (
        <SpokenParagraph kind="regularSmall" kindColor="error">
          {errors.search}
        </SpokenParagraph>
      )}
      {isSearchEPIOffered && values.search !== '' && (
        <SearchWeroButton onSearchInWero={handleSubmit} isLoading={isLoadingEPI} />
      )}
    </View>
  );
};

/**
 * Visible label and accessibility name at once; the test finds the button by it.
 */
const SEARCH = 'Rechercher dans Wero';

const SearchWeroButton = ({
  onSearchInWero,
  isLoading,
}: {
  onSearchInWero: () => void;
  isLoading?: boolean;
}) => (
  <Button accessibilityLabel={SEARCH} loading={isLoading} stretch onPress={onSearchInWero}>
    <ButtonIcon source="ico_contact_search" />
    <ButtonLabel>{SEARCH}</ButtonLabel>
  </Button>
);

const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
  code: { margin: 11 },
});
