/*
 * Shows one of two headers above an account's operations, depending on `isSearchActivated` in the
 * shared operations store. The normal header has a search button; a press on it sets that flag,
 * and the observer then swaps in the search header. Both sit in the same moving container, so its
 * scroll animation applies to either. The account comes from the route's parameters, which
 * `accountParametersOf` reads even if there are none.
 */
import { customSlugify } from '@zq/analytics';
import { HeaderBackButton, MovingView, PressableIcon, StackHeader } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AccountHeaderTitle } from '@/accounts/AccountHeaderTitle';
import { HeaderRight } from '@/accounts/menu/HeaderRight';
import { shouldDisplayCompteEpargneShortcuts } from '@/accounts/prestationRules';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { handleNavigationBackPress } from '@/shared/navigation/header';
import type { Navigation, RouteParameters } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { accountParametersOf } from './accountParameters';
import { HeaderSearchOperationsActivated } from './search/HeaderSearchOperationsActivated';
import { useScrollAnimationOperationsStyle } from './useScrollAnimationOperationsStyle';

type Props = {
  route: { params?: RouteParameters['OperationsDetail'] };
  navigation: Pick<Navigation, 'canGoBack' | 'goBack' | 'isFocused' | 'navigate'>;
};

/** Header that floats above the operations and slides away while they scroll. */
export const HeaderSearchOperations = observer(({ navigation, route }: Props) => {
  const { animatedHeaderOperations } = useScrollAnimationOperationsStyle();
  const { isSearchActivated } = useStores().operationsStore;
  // `box-none` lets touches pass through the empty parts of this container to the list underneath,
  // while the buttons inside it still react.
  return (
    <MovingView pointerEvents="box-none" style={[styles.floating, animatedHeaderOperations]}>
      {isSearchActivated ? (
        <HeaderSearchOperationsActivated
          navigation={navigation}
          typePrestation={accountParametersOf(route.params).typePrestation}
        />
      ) : (
        <HeaderSearchOperationsNotActivated navigation={navigation} route={route} />
      )}
    </MovingView>
  );
});

const HeaderSearchOperationsNotActivated = observer(({ navigation, route }: Props) => {
  const { animatedStylesOpacity } = useScrollAnimationOperationsStyle();
  const { operationsStore } = useStores();
  const { isSearchVisible } = operationsStore;
  const { idTechnique, typePrestation, produitPrestation } = accountParametersOf(route.params);

  // Setting the flag replaces this header, and the button with it. The analytics event carries the
  // account type as a slug.
  const search = () => {
    operationsStore.setIsSearchActivated(true);
    trackClickHere('RechercheOperation', { typePrestation: customSlugify(typePrestation) });
  };
  return (
    <StackHeader
      navigation={navigation}
      headerStyle={animatedStylesOpacity}
      headerLeft={() => <HeaderBackButton onPress={handleNavigationBackPress(navigation)} />}
      headerRight={() => (
        <View style={styles.buttons}>
          {isSearchVisible ? (
            <PressableIcon
              icon="ico_loupe_recherche"
              kind="light"
              accessibilityLabel="Rechercher une opération"
              onPress={search}
            />
          ) : (
            // Reserves the place of the search button, so that the title doesn't move when it appears.
            <View style={styles.icon} />
          )}
          {!shouldDisplayCompteEpargneShortcuts(typePrestation, produitPrestation) && (
            <HeaderRight idTechnique={idTechnique} typePrestation={typePrestation} />
          )}
        </View>
      )}
    >
      <AccountHeaderTitle beside="threeButtons" idTechnique={idTechnique} />
    </StackHeader>
  );
});

/**
 * `floating` takes the header out of the layout, so it reserves no space itself. The lists below
 * must leave room at their top. The width in `icon` has to match that of the search button, or the
 * title would move when the button appears.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: { width: 24 },
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
