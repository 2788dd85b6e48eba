/*
 * Lays out the panel that opens for a deferred-debit card: a close button, the card's tile and,
 * below it, the future debits. The tile leads to the card's own page, while the list reads its
 * data from the shared store. The parent owns the panel's visibility, so each way out goes through
 * closeModal.
 */
import { AccountTile, PressableIcon, Wrapper, useComponentsTheme } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Carte, PrestationType } from '@/accounts/prestation';
import { isAvailable, navigateToCardDetail } from '../cardNavigation';
import { toCardTile } from '../cardTile';
import { EnCoursCarteDebitDiffere } from './EnCoursCarteDebitDiffere';

type Props = { carte: Carte; typePrestation?: PrestationType; closeModal: () => void };

/** Panel with a deferred-debit card and its future debits. */
export const ModalOperationsCard = ({ carte, typePrestation, closeModal }: Props) => {
  const { pageBackground } = useComponentsTheme().components.common;
  const { bottom } = useSafeAreaInsets();

  // Navigation is requested before the panel closes. The result of isAvailable goes along as an
  // argument instead of blocking the press here, so the tile stays pressable in either case.
  const openCard = () => {
    navigateToCardDetail(carte, typePrestation, isAvailable(carte));
    closeModal();
  };
  // The bottom inset is added to the fixed padding, so the content clears the system's gesture
  // area: an inset of 34 gives 50, and an inset of 0 leaves 16.
  return (
    <View style={[styles.panel, pageBackground, { paddingBottom: 16 + bottom }]}>
      <View style={styles.close}>
        <PressableIcon
          icon="ico_close"
          kind="light"
          innerIconStyle={styles.cross}
          accessibilityLabel="Fermer"
          onPress={closeModal}
        />
      </View>
      <Wrapper marginHorizontal style={styles.card}>
        <CardDebitDeferred carte={carte} onPress={openCard} />
      </Wrapper>
      <EnCoursCarteDebitDiffere
        idTechnique={carte.idTechnique}
        typePrestation={typePrestation}
        closeModal={closeModal}
      />
    </View>
  );
};

/**
 * The props after the spread override those from toCardTile, so their order matters. The amount is
 * hidden and the settings icon replaces any icon on the right that toCardTile may set.
 */
const CardDebitDeferred = ({ carte, onPress }: { carte: Carte; onPress: () => void }) => {
  const { iconColor } = useComponentsTheme().components;
  return (
    <AccountTile
      {...toCardTile(carte)}
      displayAmount={false}
      iconRight="ico_settings"
      iconRightStyle={{ width: 24, height: 24, tintColor: iconColor.medium }}
      onPress={onPress}
    />
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  // In the dimmed area above the panel.
  close: { position: 'absolute', top: -80, right: 16 },
  cross: { width: 30, height: 30 },
  // Above the list, which would otherwise cut off the card's shadow.
  card: { marginTop: -35, zIndex: 1 },
});
