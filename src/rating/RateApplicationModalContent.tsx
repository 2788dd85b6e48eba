/*
 * Asks the customer to rate the application and offers three ways out, all of which call
 * `closeModal`. The button goes on to the store page, the link only closes, and the check box
 * first records a refusal in `storage.Global`. The link leaves no trace in storage, so it changes
 * nothing about later questions.
 */
import {
  Button,
  ButtonLabel,
  CheckBox,
  Icon,
  InfoBox,
  Link,
  Title,
  Wrapper,
  useComponentsTheme,
} from '@zq/components';
import { storage } from '@zq/core';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { openStorePage } from './openStorePage';

/** Our own question, where the system has none. */
export const RateApplicationModalContent = ({ closeModal }: { closeModal: () => void }) => {
  // The band under the scrolling part borrows the theme's colour for a ticked, disabled check box.
  const { checkedDisabled } = useComponentsTheme().components.checkBox;
  const [isRefused, setIsRefused] = useState(false);

  // Closes first, so that the question is gone when the customer comes back from the store.
  // Nothing waits for the store page or handles its result.
  const rate = () => {
    closeModal();
    void openStorePage();
  };
  const refuseForGood = () => {
    // Written under `Global` and not `User`, so the refusal doesn't belong to one customer's data.
    storage.Global.setItem('canRequestAppReview', false);
    setIsRefused(!isRefused);
    closeModal();
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Wrapper centered kind="regular">
          <Icon name="picto_info" size={48} />
        </Wrapper>
        <Wrapper kind="regular">
          <Title kind="semi" centered>
            Satisfait de votre expérience, notez sur le Play Store !
          </Title>
        </Wrapper>
        <Wrapper kind="large">
          <InfoBox withIcon={false}>
            Vous appréciez votre expérience dans cette nouvelle Appli ? Venez la noter en quelques clics !
          </InfoBox>
        </Wrapper>
        <Wrapper centered kind="regular">
          <Button accessibilityLabel="Noter votre Appli" onPress={rate}>
            <ButtonLabel>Noter votre Appli</ButtonLabel>
          </Button>
        </Wrapper>
        <Wrapper centered>
          <Link centered accessibilityLabel="Pas maintenant" onPress={closeModal}>
            Pas maintenant
          </Link>
        </Wrapper>
      </ScrollView>
      <View style={[styles.band, { backgroundColor: checkedDisabled.backgroundColor }]}>
        <CheckBox label="Ne plus demander" checked={isRefused} onPress={refuseForGood} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingVertical: 24 },
  band: {
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
});
