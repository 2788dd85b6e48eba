/*
 * Lists the waiting devices as radio tiles, with buttons to confirm or cancel. A touch on a tile
 * only records the choice; the pass reaches the parent when the customer confirms. Confirming
 * without a choice shows a message instead.
 */
import {
  Button,
  ButtonLabel,
  CloseButton,
  FlexTitle,
  Paragraph,
  RadioButton,
  Tile,
  Title,
  Wrapper,
  useTheme,
} from '@zq/components';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { PendingPass } from '../services';

type Props = {
  pendingApplePassInfo: readonly PendingPass[];
  closeModal: () => void;
  /**
   * The panel doesn't close itself after this call, so the parent has to do it. Closing without a
   * choice goes through closeModal.
   */
  onPress: (pass: PendingPass) => void;
};

/** Panel in which the customer chooses one of the devices on which the card is waiting for validation. */
export const DrawerEnrolmentApple = ({ pendingApplePassInfo, closeModal, onPress }: Props) => {
  // Starts out undefined, so no device is preselected, even if the list has just one.
  const [chosen, setChosen] = useState<PendingPass>();
  // Becomes true when Confirmer is pressed without a choice, which keeps the message hidden until
  // then.
  const [isMissing, setIsMissing] = useState(false);
  const { pageBackground } = useTheme().components.common;

  return (
    <ScrollView style={pageBackground} contentContainerStyle={styles.sheet}>
      <CloseButton onPress={closeModal} />
      <Title kind="secondary">Selectionnez un appareil</Title>
      <Paragraph>
        Pour quel appareil souhaitez-vous reprendre la validation de l&apos;ajout de votre carte ?
      </Paragraph>
      {isMissing && <Paragraph kind="required">Vous devez selectionner un appareil.</Paragraph>}
      {pendingApplePassInfo.map((pass) => {
        // Compares the objects themselves, not their identifiers. The parent must keep passing the
        // same objects while the panel is open, otherwise no tile would appear selected although
        // chosen still holds a pass.
        const isSelected = pass === chosen;
        return (
          <Tile
            key={pass.deviceAccountIdentifier}
            innerStyle={styles.device}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            onPress={() => setChosen(pass)}
          >
            <RadioButton selected={isSelected} />
            <FlexTitle kind="semi" accessibilityRole="text">
              {pass.deviceName}
            </FlexTitle>
          </Tile>
        );
      })}
      <Wrapper centered>
        <Button
          accessibilityLabel="Confirmer"
          onPress={() => (chosen ? onPress(chosen) : setIsMissing(true))}
        >
          <ButtonLabel>Confirmer</ButtonLabel>
        </Button>
      </Wrapper>
      <Wrapper centered>
        <Button kind="dark-outline" accessibilityLabel="Annuler" onPress={closeModal}>
          <ButtonLabel>Annuler</ButtonLabel>
        </Button>
      </Wrapper>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  sheet: { padding: 16, gap: 16 },
  device: { alignItems: 'center', gap: 12 },
});
