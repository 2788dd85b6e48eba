import { useFocusEffect } from '@react-navigation/native';
import {
  BETWEEN_THE_BARS,
  Page,
  Paragraph,
  ProgressSteps,
  SharedStatusBar,
  useDimensions,
} from '@zq/components';
import { useCallback } from 'react';
import { CustomProgressStep } from './CustomProgressStep';
import { trackEntry } from './trackEntry';

/** Screen on which the customer types the current code, then a new one twice. */
export const ChangeCodeSecret = () => {
  const { isSmallDevice } = useDimensions();
  useFocusEffect(useCallback(() => trackEntry(0), []));

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <ProgressSteps isSmallDevice={isSmallDevice} paddingHorizontal={0}>
        <CustomProgressStep type="OLD_CODSEC">
          <Paragraph centered>
            {"Merci de renseigner votre code secret actuel, à l'aide du clavier virtuel."}
          </Paragraph>
        </CustomProgressStep>
        <CustomProgressStep type="NEW_CODSEC">
          <Paragraph centered>
            Saisissez votre nouveau code secret. Le code secret doit être composé de 6 chiffres.
          </Paragraph>
        </CustomProgressStep>
        <CustomProgressStep type="CONFIRM_CODSEC">
          <Paragraph centered>Confirmez votre nouveau code secret.</Paragraph>
        </CustomProgressStep>
      </ProgressSteps>
    </Page>
  );
};
