/*
 * Fills a modal that invites the customer to activate Vigilo and takes one of three answers.
 * Accepting closes it with `true` and opens the enrolment route. The other two close it without a
 * value and each set their own flag in `storage.User`, through functions that are exported for use
 * elsewhere too.
 */
import {
  Button,
  ButtonLabel,
  CheckBox,
  Icon,
  Link,
  Paragraph,
  Title,
  Wrapper,
  useComponentsTheme,
  useModalContext,
} from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OobRoutes } from '@/navigation/packageRoutes';
import type { Navigation } from '@/navigation/routes';
import { useVigiloTitle } from '../useVigiloTitle';

/** What the customer gains, and their three answers. */
export const VigiloFacultativeModalContent = ({ navigate }: Pick<Navigation, 'navigate'>) => {
  const vigiloTitle = useVigiloTitle();
  const { closeModal } = useModalContext();
  // The band at the bottom borrows the background that the theme gives to a disabled, ticked box.
  const { checkedDisabled } = useComponentsTheme().components.checkBox;
  const [isRefused, setIsRefused] = useState(false);
  const activate = `Activer ${vigiloTitle}`;

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Wrapper centered kind="regular">
          <Icon name="ico_strong_security" size={48} />
        </Wrapper>
        <Wrapper kind="regular">
          <Title kind="semi" centered>
            {`Souhaitez-vous activer votre ${vigiloTitle} sur votre Appli ZQ`}
          </Title>
        </Wrapper>
        <Wrapper kind="large">
          <Paragraph centered>
            {`En activant le ${vigiloTitle}, vous pourrez valider vos opérations et vos achats internet directement depuis votre Appli.`}
          </Paragraph>
        </Wrapper>
        <Wrapper centered kind="regular">
          <Button
            accessibilityLabel={activate}
            onPress={() => {
              // Only this answer passes a value to `closeModal`, which sets it apart from the two
              // refusals.
              closeModal(true);
              // The success callback goes through `ReactNavigationHelper`, so it does not rely on
              // the `navigate` of a modal that has been closed by then.
              navigate(OobRoutes.ENTRY, {
                onOobEnrollmentSuccess: () => ReactNavigationHelper.navigate(OobRoutes.ENTRY),
              });
            }}
          >
            <ButtonLabel>{activate}</ButtonLabel>
          </Button>
        </Wrapper>
        <Wrapper centered>
          <Link
            centered
            accessibilityLabel="Pas maintenant"
            onPress={() => {
              // The write is not awaited: the modal closes at once, whether or not the flag has
              // been stored yet.
              void isNotNowPressed();
              closeModal();
            }}
          >
            Pas maintenant
          </Link>
        </Wrapper>
      </ScrollView>
      <View style={[styles.band, { backgroundColor: checkedDisabled.backgroundColor }]}>
        <CheckBox
          label="Ne plus demander"
          checked={isRefused}
          onPress={() => {
            // Pressing the box is the whole answer: the flag is written and the modal closes, with
            // no button to confirm. The write stores `true` whatever `isRefused` holds; that state
            // only draws the tick.
            void handleNeverShowVigiloActivationModal();
            setIsRefused(!isRefused);
            closeModal();
          }}
        />
      </View>
    </>
  );
};

/** The invitation comes back, but more rarely. */
export const isNotNowPressed = async (): Promise<void> =>
  storage.User.setItem('isVigiloActivationModalNotNowPressed', true);

/**
 * Uses another key than "Pas maintenant", so that a reader of the storage can tell a lasting
 * refusal from a postponement.
 */
export const handleNeverShowVigiloActivationModal = async (): Promise<void> =>
  storage.User.setItem('isVigiloActivationModalDisabled', true);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 24 },
  band: {
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
});
