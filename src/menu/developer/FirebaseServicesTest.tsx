/*
 * Offers three separate trials: writing a line to the crash log, crashing the program, and listing
 * the remote configuration. The first keeps its text in `message` and empties it after each use.
 * The list is fetched on demand and kept in `values`, which also decides whether the button or the
 * heading shows.
 */
import {
  Button,
  ButtonLabel,
  FormInput,
  Page,
  PageScrollView,
  Paragraph,
  PressableIcon,
  RegularTile,
  RowWrapper,
  Wrapper,
} from '@zq/components';
import { crashlytics } from '@zq/platform';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfig } from '@/shared/remote-config';

/** Developers' screen that tries the crash reporter and lists the remote configuration. */
export const FirebaseServicesTest = () => {
  const [message, setMessage] = useState('');
  // Undefined until the button is pressed. From then on the heading replaces the button, even for
  // an empty record, which is truthy and gives no rows. The values are a copy of that moment:
  // later changes of the configuration don't appear until the screen is mounted again.
  const [values, setValues] = useState<Record<string, string>>();

  // Crashlytics doesn't send a log line by itself but attaches it to a later report. To see the
  // message there, log it first and then press the crash button.
  const log = () => {
    // The fixed prefix makes the line easy to find: "abc" is logged as "Test crashlytics log abc".
    // An empty field logs the prefix alone.
    crashlytics.log(`Test crashlytics log ${message}`);
    setMessage('');
  };

  return (
    <Page>
      <Wrapper marginHorizontal marginVertical style={styles.content}>
        <RowWrapper kind="regular" style={styles.row}>
          <View style={styles.message}>
            <Wrapper kind="small">
              <Paragraph>Message (crashlytics.log) :</Paragraph>
            </Wrapper>
            <FormInput
              kind="filled"
              accessibilityLabel="Message (crashlytics.log) :"
              value={message}
              onChangeText={setMessage}
            />
          </View>
          <PressableIcon
            icon="ico_document_contrat"
            accessibilityLabel="crashlytics.log"
            innerIconStyle={styles.icon}
            onPress={log}
          />
        </RowWrapper>
        <Wrapper kind="regular" centered>
          <Button accessibilityLabel="Simuler un crash" onPress={() => crashlytics.crash()}>
            <ButtonLabel>Simuler un crash</ButtonLabel>
          </Button>
        </Wrapper>
        <Wrapper kind="regular" centered>
          {values ? (
            <Paragraph>Liste des remote config</Paragraph>
          ) : (
            <Button
              kind="dark-outline"
              accessibilityLabel="Afficher la liste des remote config"
              onPress={() => setValues(remoteConfig.getAll())}
            >
              <ButtonLabel>Afficher la liste des remote config</ButtonLabel>
            </Button>
          )}
        </Wrapper>
        <PageScrollView>
          {Object.entries(values ?? {}).map(([key, value]) => (
            <Wrapper key={key} kind="small">
              <RegularTile title={key} description={value} />
            </Wrapper>
          ))}
        </PageScrollView>
      </Wrapper>
    </Page>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1 },
  row: { alignItems: 'flex-end', columnGap: 16 },
  message: { flex: 1 },
  icon: { width: 40, height: 40 },
});
