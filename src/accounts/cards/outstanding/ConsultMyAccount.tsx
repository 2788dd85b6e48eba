/*
 * Offers a way from a card's future debits to the operations already booked on its account. A
 * press closes the surrounding panel, then opens the operations search for that account with the
 * card's label as the search term. The component holds no state and leaves the closing to its
 * parent.
 */
import { Button, ButtonLabel, FlexParagraph, Icon, RowWrapper, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import type { AccountParameters } from '@/accounts/operations/accountParameters';
import { openOperationsSearch } from '@/accounts/operations/search/openOperationsSearch';
import { trackClickHere } from '@/shared/analytics/trackClickHere';

type Props = {
  /** Account that the card debits. */
  account: AccountParameters;
  /** Name of the card in the account's operations. */
  label: string;
  closeModal: () => void;
};

/** Link that searches the account for the card's earlier debits. */
export const ConsultMyAccount = ({ account, label, closeModal }: Props) => {
  // The panel is closed first, so the search isn't opened while the panel is still waiting to be
  // dismissed. Tracking comes last and doesn't delay the navigation.
  const search = () => {
    closeModal();
    openOperationsSearch(account, label);
    trackClickHere('ConsulterCompteFromDefferedCard');
  };
  return (
    <Wrapper marginHorizontal marginVertical>
      <RowWrapper kind="small" style={styles.hint}>
        <Icon name="picto_info" size={20} />
        <FlexParagraph>Recherchez vos opérations de cartes comptabilisées sur votre compte</FlexParagraph>
      </RowWrapper>
      <Wrapper centered>
        <Button kind="textWithLine" accessibilityLabel="Rechercher sur mon compte" onPress={search}>
          <ButtonLabel>Rechercher sur mon compte</ButtonLabel>
        </Button>
      </Wrapper>
    </Wrapper>
  );
};

const styles = StyleSheet.create({ hint: { alignItems: 'center', columnGap: 12 } });
