/*
 * Shows a short notice that a feature is not available yet, with its title and a button that leads
 * back. It holds no state and fetches nothing; the back handler is made from the navigation it is
 * given.
 */
import { Button, ButtonLabel, Page, Paragraph, Title, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import { handleNavigationBackPress } from './header';
import type { Navigation } from './routes';

/**
 * The title may be empty: the screen then shows 'Bientôt disponible' in its place.
 */
type Props = { title: string; navigation: Navigation };

/** Stands for a feature that is still to come, under its own name. */
export const PendingScreen = ({ title, navigation }: Props) => (
  <Page forceInset={{ top: 'never' }} style={styles.page}>
    <Wrapper kind="regular">
      <Title kind="secondary" centered>
        {title || 'Bientôt disponible'}
      </Title>
    </Wrapper>
    <Wrapper kind="large">
      <Paragraph centered>Cet espace n’est pas encore disponible dans l’application.</Paragraph>
    </Wrapper>
    <Button
      kind="dark-outline"
      size="small"
      onPress={handleNavigationBackPress(navigation)}
      accessibilityLabel="Retour"
    >
      <ButtonLabel>Retour</ButtonLabel>
    </Button>
  </Page>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
});
