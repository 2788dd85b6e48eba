/*
 * Lists the purposes with their switches and saves all answers together. `useConsentChoice` holds
 * the answers, and a switch changes only that state. "Enregistrer" doesn't save by itself: it sets
 * `isSaving`, and the effect saves and leaves as soon as the stored consent has been read as well.
 */
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Link,
  Page,
  Paragraph,
  SharedStatusBar,
  StyledReverseFlatList,
  Wrapper,
} from '@zq/components';
import { useEffect, useState } from 'react';
import { saveConsent } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { CmpParamItem } from './CmpParamItem';
import { getAppName } from './presets';
import { CMPPARAMCONSTANTS } from './purposes';
import { returnToEntry, type CmpScreenProps } from './returnToEntry';
import { useConsentChoice } from './useConsentChoice';

/** Screen on which the customer accepts or refuses each purpose. The tab "Autres" leads here, too. */
export const CmpParameterScreen = (props: CmpScreenProps) => {
  // `consent` is complete from the first render, with defaults until the stored answers arrive, so
  // the list needn't wait for them.
  const { consent, isRead, consentId, onPrivacySwitchChange } = useConsentChoice();
  const [isSaving, setIsSaving] = useState(false);

  useEffect(() => {
    // Waits until the stored consent is read, because it has the answers that the customer didn't change.
    if (isSaving && isRead) {
      // Reset first, because the effect runs again whenever `consent` or `props` changes. With the
      // flag still set, it would save and leave once more.
      setIsSaving(false);
      saveConsent(consent);
      returnToEntry(props);
    }
  }, [isSaving, isRead, consent, props]);

  // A purpose without `hidden` gives undefined in the filter and stays in the list. Hidden
  // purposes lose only their row: their categories are still part of `consent` and are saved with
  // it. A switch is on for '1' alone.
  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <StyledReverseFlatList
        data={CMPPARAMCONSTANTS.filter(({ hidden }) => !hidden?.[getAppName()])}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <CmpParamItem
            purpose={item}
            isPrivacyChecked={(category) => consent[category] === '1'}
            onPrivacySwitchChange={onPrivacySwitchChange}
          />
        )}
        extraData={consent}
        ListFooterComponent={
          <Wrapper marginHorizontal>
            {consentId ? (
              <Wrapper kind="regular">
                <Paragraph>{`Votre identifiant de consentement :\n${consentId}`}</Paragraph>
              </Wrapper>
            ) : null}
            <Wrapper kind="regular" centered>
              <Button accessibilityLabel="Enregistrer" loading={isSaving} onPress={() => setIsSaving(true)}>
                <ButtonLabel>Enregistrer</ButtonLabel>
              </Button>
            </Wrapper>
            <Wrapper kind="large" centered>
              <Link
                accessibilityRole="link"
                onPress={() => props.navigation.navigate(Routes.CharteCookiesCMP)}
              >
                Politique des cookies
              </Link>
            </Wrapper>
          </Wrapper>
        }
      />
    </Page>
  );
};
