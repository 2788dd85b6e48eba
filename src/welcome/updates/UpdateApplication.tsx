/*
 * Tells the customer that an update is required and starts it on a press. The forced branch of the
 * update check resets the navigation to this route alone, so there is no screen to go back to. It
 * passes the check's result and the update client as parameters, and the button hands both to
 * `handleForceUpdate`, which chooses the way for the platform.
 */
import {
  Button,
  ButtonIcon,
  ButtonLabel,
  Icon,
  Page,
  PageScrollView,
  Paragraph,
  SharedStatusBar,
  Wrapper,
  useDimensions,
} from '@zq/components';
import { StyleSheet } from 'react-native';
import type { Routes, ScreenProps } from '@/shared/navigation/routes';
import { handleForceUpdate } from './appUpdate';

/** Only screen of a version that is too old. It leads to the update. */
export const UpdateApplication = ({ route: { params } }: ScreenProps<typeof Routes.UpdateApplication>) => {
  // The smaller picture leaves more room for the text.
  const { isSmallDevice } = useDimensions();
  // The button stands outside the scroll view, so long or enlarged text can't push it away.
  // Without parameters a press does nothing.
  return (
    <Page kind="not-connected" forceInset={{ vertical: 'always' }}>
      <SharedStatusBar />
      <PageScrollView contentContainerStyle={styles.content}>
        <Wrapper kind="ultra">
          <Icon name="img_update_screen" size={isSmallDevice ? 120 : 200} />
        </Wrapper>
        <Wrapper kind="regular">
          <Paragraph kind="extraBold" centered accessibilityRole="header" style={styles.title}>
            Mettre à jour l’application
          </Paragraph>
        </Wrapper>
        <Paragraph centered>
          Une nouvelle version de l’application ZQ est disponible. Veuillez la mettre à jour pour continuer à
          l’utiliser.
        </Paragraph>
      </PageScrollView>
      <Wrapper marginHorizontal marginVertical>
        <Button
          stretch
          accessibilityLabel="Mise à jour de l'application"
          onPress={() => params && void handleForceUpdate(params.result, params.inAppUpdates)}
        >
          <ButtonLabel>Ouvrir le Store</ButtonLabel>
          <ButtonIcon source="ico_external_link" style={styles.icon} />
        </Button>
      </Wrapper>
    </Page>
  );
};

/**
 * `flexGrow` lets short content fill the height and be centred, while taller content can still
 * scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  title: { fontSize: 24, lineHeight: 32 },
  icon: { marginLeft: 12, marginRight: 0 },
});
