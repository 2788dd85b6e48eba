/*
 * Draws a header with a back button and the account's name, floating over the screen's content.
 * The account is read from the route's parameters, and the scroll hook supplies the animated
 * styles.
 */
import { HeaderBackButton, StackHeader } from '@zq/components';
import { Animated, StyleSheet } from 'react-native';
import { AccountHeaderTitle } from '@/accounts/AccountHeaderTitle';
import { handleNavigationBackPress } from '@/navigation/header';
import type { Navigation, RouteParameters } from '@/navigation/routes';
import { accountParametersOf } from './accountParameters';
import { useScrollAnimationOperationsStyle } from './useScrollAnimationOperationsStyle';

type Props = {
  route: { params?: RouteParameters['OperationsDetail'] };
  navigation: Pick<Navigation, 'canGoBack' | 'goBack' | 'navigate'>;
};

/** Floats above the account's operations, and makes room for them as they scroll. */
export const HeaderSearchOperations = ({ navigation, route }: Props) => {
  // Two styles for two layers: the first goes on the floating container, the second on the header
  // inside it.
  const { animatedHeaderOperations, animatedStylesOpacity } = useScrollAnimationOperationsStyle();
  return (
    <Animated.View pointerEvents="box-none" style={[styles.floating, animatedHeaderOperations]}>
      <StackHeader
        navigation={navigation}
        headerStyle={animatedStylesOpacity}
        headerLeft={() => <HeaderBackButton onPress={handleNavigationBackPress(navigation)} />}
      >
        <AccountHeaderTitle idTechnique={accountParametersOf(route.params).idTechnique} />
      </StackHeader>
    </Animated.View>
  );
};

/**
 * Being absolute, the header takes no space in the layout, so content beneath must leave room for
 * it.
 */
const styles = StyleSheet.create({
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
