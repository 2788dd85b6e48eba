import {
  BackgroundSafeAreaView,
  ContextualHelpStep,
  MovingView,
  SharedStatusBar,
  useComponentsTheme,
} from '@zq/components';
import { ReplayMask } from '@zq/platform';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useDueTour } from '../tours/dueTour';
import { useAreAccountsDrawn } from '../useAreAccountsDrawn';
import { AnimatedNavBar } from './AnimatedNavBar';
import { IconBar } from './IconBar';
import { useScrollAnimationHomeStyle } from './useScrollAnimationHomeStyle';

/** Header of the home page. While the page scrolls, the icons disappear and the tabs take their place. */
export const HeaderWithTopTabBar = () => {
  const { backgroundColor } = useComponentsTheme().components.headerCommon.regular;
  const { animatedTopIconsStyle, animatedTopNavBarStyle } = useScrollAnimationHomeStyle();
  const row = [styles.row, { backgroundColor, borderBottomColor: backgroundColor }];
  return (
    <ReplayMask isMasked={false} style={styles.header}>
      <SharedStatusBar kind="connected" />
      <BackgroundSafeAreaView edges={TOP} style={styles.statusBand} />
      <MovingView style={[row, animatedTopIconsStyle]}>
        <IconBar />
      </MovingView>
      <MovingView style={[row, styles.joined, animatedTopNavBarStyle]}>
        <ContextualHelpStep name="AccueilStep4" padding={0}>
          <AnimatedNavBar />
        </ContextualHelpStep>
      </MovingView>
      <DueTour />
    </ReplayMask>
  );
};

const HomeTours = lazyPiece(() => import('../tours/HomeTours').then((module) => module.HomeTours));

const DueTour = observer(() => {
  const due = useDueTour();
  return useAreAccountsDrawn() && due ? <HomeTours due={due} /> : null;
});

const TOP = ['top'] as const;

const styles = StyleSheet.create({
  header: { pointerEvents: 'box-none' },
  row: { justifyContent: 'space-around', borderBottomWidth: 1 },
  // The rows overlap. Otherwise, a thin line would show between them while they move.
  joined: { marginTop: -1 },
  // While the page scrolls, the rows slide under the band. So they never cover the device's status bar.
  statusBand: { zIndex: 1 },
});
