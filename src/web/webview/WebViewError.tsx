import { Button, ButtonLabel, Page, Paragraph, PressableIcon, Title, Wrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import type { LoadError } from '@zq/platform';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  error: LoadError;
  /** Opens the page again. Leave it out if this can't work. */
  onRetry?: () => void;
  /** False if the screen has no back arrow. The message then has a close button. */
  hasHeader?: boolean;
};

/** Codes of Android and of the iPhone for a device that reaches no server. */
const NO_INTERNET = [-2, -1009];

/** Message shown instead of a page that couldn't be loaded. */
export const WebViewError = ({ error, onRetry, hasHeader = true }: Props) => {
  const [areDetailsShown, setAreDetailsShown] = useState(false);
  return (
    // Otherwise, a phone would show the failed view above the message.
    <View style={StyleSheet.absoluteFill}>
      <Page forceInset={{ top: 'never' }}>
        {!hasHeader && ReactNavigationHelper.isReady() && (
          <PressableIcon
            icon="ico_close"
            accessibilityLabel="Fermer"
            innerStyle={styles.close}
            onPress={ReactNavigationHelper.back}
          />
        )}
        <View style={styles.message}>
          <Wrapper kind="medium">
            <Title kind="semi" centered>
              Une erreur s'est produite lors du chargement de la page.
            </Title>
          </Wrapper>
          <Button
            kind="textWithLineLight"
            size="small"
            accessibilityLabel="Plus de détail"
            onPress={() => setAreDetailsShown(!areDetailsShown)}
          >
            <ButtonLabel>Plus de détail</ButtonLabel>
          </Button>
          {areDetailsShown && (
            <Wrapper kind="medium">
              <Paragraph centered>{error.description}</Paragraph>
              {NO_INTERNET.includes(error.code) && (
                <Paragraph centered>Il semble que vous n'ayez pas temporairement accès à Internet.</Paragraph>
              )}
            </Wrapper>
          )}
          {onRetry && (
            <>
              <Wrapper kind="medium" />
              <Button kind="dark-outline" size="small" accessibilityLabel="Réessayer" onPress={onRetry}>
                <ButtonLabel>Réessayer</ButtonLabel>
              </Button>
            </>
          )}
        </View>
      </Page>
    </View>
  );
};

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', padding: 12 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
});
