/*
 * Lays out the three steps of the change in the order in which the codes are typed, each with its
 * own instruction. The component keeps no code and no step number itself; `type` tells each
 * `CustomProgressStep` which code it is for.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  BETWEEN_THE_BARS,
  Page,
  ProgressSteps,
  SharedStatusBar,
  SpokenParagraph,
  useDimensions,
} from '@zq/components';
import { useCallback } from 'react';
import { CustomProgressStep } from './CustomProgressStep';
import { trackEntry } from './trackEntry';

/** Screen on which the customer types the current code, then a new one twice. */
export const ChangeCodeSecret = () => {
  const { isSmallDevice } = useDimensions();
  // Runs whenever the screen gains focus. Without `useCallback` the function would be new on each
  // render, and the entry would be tracked again each time.
  useFocusEffect(useCallback(() => trackEntry(0), []));

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <ProgressSteps isSmallDevice={isSmallDevice} paddingHorizontal={0}>
        <CustomProgressStep type="OLD_CODSEC">
          <SpokenParagraph centered>
            {"Merci de renseigner votre code secret actuel, à l'aide du clavier virtuel."}
          </SpokenParagraph>
        </CustomProgressStep>
        <CustomProgressStep type="NEW_CODSEC">
          <SpokenParagraph centered>
            Saisissez votre nouveau code secret. Le code secret doit être composé de 6 chiffres.
          </SpokenParagraph>
        </CustomProgressStep>
        <CustomProgressStep type="CONFIRM_CODSEC">
          <SpokenParagraph centered>Confirmez votre nouveau code secret.</SpokenParagraph>
        </CustomProgressStep>
      </ProgressSteps>
    </Page>
  );
};
