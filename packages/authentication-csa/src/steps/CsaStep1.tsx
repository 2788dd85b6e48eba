import { Button, ButtonLabel, Link, Paragraph, RowWrapper, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import { PhoneNumber } from './PhoneNumber';

type CsaStep1Props = {
  telephoneSecu?: string;
  onPressReceiveCode: () => void;
  onPressChangePhoneNumber: () => void;
  loading: boolean;
  /** True for professional and corporate customers, who can't change their number here. */
  isProEnt?: boolean;
};

/** First step. It shows the phone number, and the bank sends the code only when the customer asks for it. */
export const CsaStep1 = ({
  telephoneSecu,
  onPressReceiveCode,
  onPressChangePhoneNumber,
  loading,
  isProEnt = false,
}: CsaStep1Props) => (
  <>
    <Wrapper kind="regular">
      <Paragraph kind="semi" centered>
        Nous allons vous envoyer un Code Sécurité sur votre numéro de téléphone enregistré :
      </Paragraph>
    </Wrapper>
    <Wrapper kind="large">
      <RowWrapper centered style={styles.number}>
        <PhoneNumber phoneNumber={telephoneSecu} />
        {!isProEnt && (
          <Link accessibilityLabel="Modifier le numéro de téléphone" onPress={onPressChangePhoneNumber}>
            Modifier
          </Link>
        )}
      </RowWrapper>
    </Wrapper>
    <Wrapper centered>
      <Button
        kind="dark-outline"
        accessibilityLabel="Recevoir le code de sécurité par téléphone"
        disabled={loading}
        loading={loading}
        onPress={onPressReceiveCode}
      >
        <ButtonLabel>Recevoir le code de sécurité</ButtonLabel>
      </Button>
    </Wrapper>
  </>
);

const styles = StyleSheet.create({
  number: { alignItems: 'center', justifyContent: 'center', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
});
