/*
 * Shows a centred icon and two fixed texts when a search finds nothing. The label isn't displayed:
 * it only goes to `useReportSearch`, with the account type.
 */
import { Icon, Paragraph, SpokenTitle, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import { useReportSearch } from './useReportSearch';

type Props = { libelleSearch: string; typePrestation?: string };

/** Message for a search without a result. */
export const SearchResultWithoutOpes = ({ libelleSearch, typePrestation }: Props) => {
  // Called on every render, as a hook must be, so repeated reports can only be prevented inside
  // the hook.
  useReportSearch('SearchResultWithoutOperations', libelleSearch, typePrestation);
  // The texts are strings in braces because JSX would print a bare \n as two characters instead of
  // breaking the line.
  return (
    <Wrapper marginHorizontal={24} style={styles.block}>
      <Icon name="picto-recherche-loupe" size={72} />
      <Wrapper style={styles.message}>
        <SpokenTitle kind="secondary" centered>
          {"Nous sommes désolés,\nil n'y a aucun résultat correspondant\nà votre recherche."}
        </SpokenTitle>
      </Wrapper>
      <Wrapper style={styles.message}>
        <Paragraph kind="caption" centered>
          {"Veuillez vérifier l'orthographe des mots saisis\nou complétez les par un nouveau mot clé."}
        </Paragraph>
      </Wrapper>
    </Wrapper>
  );
};

const styles = StyleSheet.create({
  block: { marginTop: 144, alignItems: 'center' },
  message: { marginTop: 24 },
});
