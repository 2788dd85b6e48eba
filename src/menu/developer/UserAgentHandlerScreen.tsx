/*
 * Edits the user agent as a draft in local state and hands it to Fetcher when the developer
 * confirms. Typing and Reset touch the draft alone, so requests keep the former agent until
 * Valider is pressed.
 */
import {
  Button,
  ButtonLabel,
  FormInput,
  Modal,
  Page,
  Paragraph,
  StyledReverseScrollView,
  Title,
  Wrapper,
} from '@zq/components';
import { Fetcher } from '@zq/core';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { userAgent } from '@/shared/device/userAgent';

/** Developers' screen that changes the user agent of all requests until the program ends. */
export const UserAgentHandlerScreen = () => {
  // Starts from the agent in use, not from the default, so a value applied earlier shows up when
  // the screen is opened again. Reset fills in the default `userAgent` instead.
  const [text, setText] = useState(Fetcher.userAgent);

  // The text is passed on as typed, without trimming or a check for an empty field. The
  // confirmation comes after the change and has no close icon, so OK is the button that it offers.
  const apply = () => {
    Fetcher.setUserAgent(text);
    Modal.show({
      uniqueID: 'PRI_UAHandler',
      modalProps: { isVisible: true },
      modalKind: 'info',
      modalChildren: 'Le changement a bien été pris en compte.',
      contentProps: { primaryButton: { text: 'OK' }, isCloseIconHidden: true },
    });
  };

  // With "handled", a tap on a button works while the keyboard is open. By default the first tap
  // would just close the keyboard.
  return (
    <Page>
      <StyledReverseScrollView keyboardShouldPersistTaps="handled">
        <Wrapper marginHorizontal marginVertical>
          <Wrapper kind="regular">
            <Title kind="primary">Changer le User Agent de l'application</Title>
          </Wrapper>
          <Wrapper kind="regular">
            <Paragraph kind="caption">
              Attention : le User Agent par défaut sera remis en place au prochain lancement de l'app
            </Paragraph>
          </Wrapper>
          <Wrapper kind="large">
            <FormInput
              kind="filled"
              accessibilityLabel="User Agent"
              autoCapitalize="none"
              multiline
              numberOfLines={4}
              value={text}
              onChangeText={setText}
              style={styles.field}
            />
          </Wrapper>
          <Wrapper kind="regular" centered>
            <Button kind="dark-outline" accessibilityLabel="Reset" onPress={() => setText(userAgent)}>
              <ButtonLabel>Reset</ButtonLabel>
            </Button>
          </Wrapper>
          <Wrapper centered>
            <Button kind="primary" accessibilityLabel="Valider" onPress={apply}>
              <ButtonLabel>Valider</ButtonLabel>
            </Button>
          </Wrapper>
        </Wrapper>
      </StyledReverseScrollView>
    </Page>
  );
};

const styles = StyleSheet.create({ field: { minHeight: 96, textAlignVertical: 'top' } });
