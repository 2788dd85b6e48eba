/*
 * Shows a refusal in words that the caller supplies, with one button that leads to the Wero hub.
 * `RequestGate` renders it in place of a step and has already run the error's message through
 * `parseHtml`, so the text is displayed here as it comes.
 */
import { useNavigation } from '@react-navigation/native';
import { Button, ButtonLabel, Icon, Paragraph, Title, Wrapper } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { Routes, type Navigation } from '@/shared/navigation/routes';

/** Page that says why the customer may not ask for money. */
export const WeroRequestFailedScreen = ({ message }: { message: string }) => {
  // Uses the hook because `RequestGate` has no navigation prop to hand down.
  const { navigate } = useNavigation<Navigation>();
  return (
    <View style={styles.page}>
      <Icon name="erreur_alerte" size={64} />
      <Title kind="secondary" centered>
        {message}
      </Title>
      <Paragraph centered>Veuillez vous rapprocher de votre conseiller.</Paragraph>
      <Wrapper kind="large" centered>
        <Button accessibilityLabel="J'ai compris" onPress={() => navigate(Routes.WeroHub)}>
          <ButtonLabel>J'ai compris</ButtonLabel>
        </Button>
      </Wrapper>
    </View>
  );
};

const styles = StyleSheet.create({ page: { alignItems: 'center', marginTop: 40, gap: 16 } });
