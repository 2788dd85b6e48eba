/*
 * Opens a panel that asks for a confirmation before a permanent transfer is stopped, and tracks
 * that it was shown. A press on the button first closes the panel. Only then is the press tracked
 * and `onValidate` called, so the caller's next step doesn't begin under an open panel.
 */
import { Button, ButtonLabel, Icon, Paragraph, useModalContext } from '@zq/components';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { openPanel } from '@/shared/presence/openPanel';

type Question = {
  /** Status of the order, for analytics. */
  status: string;
  /**
   * Starts the actual stop. The panel neither waits for it nor handles its errors.
   */
  onValidate: () => void;
};

/** Asks whether the customer really wants to stop a permanent transfer. */
export const showStopPanel = ({ status, onValidate }: Question): void =>
  void openPanel({
    uniqueID: 'PRI_DeletionFolderConfirmationModal',
    modalChildren: <StopConfirmation onValidate={onValidate} />,
    onShowModal: () =>
      void AnalyticsService.trackScreen('DeletionFolderConfirmationModal', { type: 'permanent', status }),
  });

/**
 * Needs to be a component, because `showStopPanel` is a plain function and can't call the hooks
 * for the state and for closing the panel.
 */
const StopConfirmation = ({ onValidate }: Pick<Question, 'onValidate'>) => {
  const { closeModal } = useModalContext();
  // Shows on the button that the press was taken while the panel is still closing.
  const [isLoading, setIsLoading] = useState(false);

  const confirm = () => {
    setIsLoading(true);
    closeModal().then(() => {
      trackClickHere('ConfirmCancelTransfer');
      onValidate();
    });
  };

  return (
    <View style={styles.content}>
      <View style={styles.question}>
        <Paragraph centered>{"Confirmez l'arrêt de votre virement"}</Paragraph>
      </View>
      <Button accessibilityLabel="Arrêter" loading={isLoading} onPress={confirm}>
        <ButtonLabel>Arrêter</ButtonLabel>
      </Button>
      <View style={styles.code}>
        <Icon name="ico_verrouiller" size={24} />
        <Paragraph kindColor="greyLight">Avec votre code secret</Paragraph>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  question: { minWidth: 151, maxWidth: '80%' },
  code: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
