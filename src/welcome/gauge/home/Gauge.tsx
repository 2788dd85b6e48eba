/*
 * Draws the gauge as a carousel of one to three slides. The content state and the customer's
 * display preferences decide which slides exist, and the list built from them drives everything
 * else. The carousel draws an entry through drawSlide and reports a change of index to arriveAt,
 * which looks the entry up in the same list to track it. Arriving at the operations slide can also
 * set the flag that lets LastOperations load its data, so a customer who never swipes there does
 * not cause that load from here.
 */
import { AnimatedProgressHalfCircle, Carousel, Paragraph, Wrapper } from '@zq/components';
import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import type { Navigation } from '@/shared/navigation/routes';
import { GaugeContentState } from '../GaugeContentState';
import { useHasLastOperations, useIsEncoursCBVisible, useIsEncoursVisible } from '../preferences';
import type { GaugeAmount } from '../records';
import { Balance } from './Balance';
import { CentreView } from './CentreView';
import { GaugeParametersButton } from './GaugeParametersButton';

/**
 * The amounts arrive whether or not the customer wants to see them. Hiding them is the task of
 * this component, through isGaugeAmountVisible and the two encours preferences.
 */
export type GaugeProps = {
  navigation: Navigation;
  /** Fill of the gauge: 0 is empty and 1 is full, but it can exceed 1. */
  progressValue: number;
  /**
   * Undefined means that no balance is known, which disables the arc. Zero is a real balance.
   */
  solde?: number;
  devise?: string;
  encoursCompte?: GaugeAmount | null;
  encoursCarte?: GaugeAmount | null;
  contentState: GaugeContentState;
  isGaugeAmountVisible: boolean;
  refreshData: () => unknown;
  /** Technical id of the account that the gauge follows. */
  idPrestaTech?: string | null;
};

/** Loaded later, because most customers don't show the last operations. */
const LastOperations = lazyPiece(() => import('./last-operations').then((module) => module.LastOperations));

/**
 * An entry sets one of the three flags, and drawSlide tests them in turn. The gauge entry has no
 * event, so returning to it tracks nothing here.
 */
type Slide = {
  isShowGauge?: true;
  isOperationsBlocVisible?: true;
  isActive?: true;
  /** Event that reports the customer's arrival at the slide. */
  event?: (typeof Screens)['GaugeSoldeActuel' | 'GaugeParametrer'];
};

/** Gauge with the balance. A swipe leads to the last operations and to the button for the settings. */
export const GaugeWithoutMemo = ({
  navigation,
  progressValue,
  solde,
  devise,
  encoursCompte,
  encoursCarte,
  contentState,
  isGaugeAmountVisible,
  refreshData,
  idPrestaTech,
}: GaugeProps) => {
  const isEncoursVisible = useIsEncoursVisible();
  const isEncoursCBVisible = useIsEncoursCBVisible();
  const hasLastOperations = useHasLastOperations();
  // Nothing here sets this back to false. It holds until the component is mounted anew, for
  // instance when GaugeHomePage changes the key of its layout.
  const [shouldLoadOperations, setShouldLoadOperations] = useState(false);

  const isLoading = contentState === GaugeContentState.LOADING;
  // LOADING counts as active too, which is why the slides test isLoading separately.
  const isActive =
    contentState !== GaugeContentState.NOT_CONFIGURED && contentState !== GaugeContentState.DISABLED;
  const isOperationsBlocVisible = isActive && (isEncoursVisible || isEncoursCBVisible || hasLastOperations);

  // The order here is the order of the swipes. With a configured gauge and one of the three
  // preferences on, index 1 shows the operations and index 2 the settings. With all three off, the
  // settings move up to index 1. During loading, only the gauge remains.
  const slides = useMemo((): Slide[] => {
    const operations: Slide[] = isOperationsBlocVisible
      ? [{ isOperationsBlocVisible, event: Screens.GaugeSoldeActuel }]
      : [];
    const settings: Slide[] = isActive ? [{ isActive, event: Screens.GaugeParametrer }] : [];
    return [{ isShowGauge: true }, ...(isLoading ? [] : [...operations, ...settings])];
  }, [isOperationsBlocVisible, isActive, isLoading]);

  const arriveAt = (index: number) => {
    const slide = slides[index];
    // The slide also exists if just an encours preference is on. The operations are then not
    // wanted, so arriving must not request them.
    if (hasLastOperations && slide?.isOperationsBlocVisible) {
      setShouldLoadOperations(true);
    }
    if (slide?.event) {
      void AnalyticsService.trackScreen(slide.event);
    }
  };

  // Compares with undefined because a balance of 0 must still be shown: 0 with "EUR" gives {
  // amount: 0, currency: "EUR" }. Without a currency there is no balance to show.
  const balance = solde !== undefined && devise ? { amount: solde, currency: devise } : undefined;

  const drawSlide = ({ item }: { item: Slide }) => {
    // The arc depends on solde and not on balance, so hiding the amount withholds it from
    // CentreView but leaves the arc as it is.
    if (item.isShowGauge) {
      return (
        <>
          <View style={styles.arc}>
            <AnimatedProgressHalfCircle
              progress={progressValue}
              strokeWidth={18}
              gaugeHeight={270}
              isDisabled={contentState === GaugeContentState.DISABLED || solde === undefined}
            />
          </View>
          <View style={styles.centre}>
            <CentreView
              contentState={contentState}
              balance={isGaugeAmountVisible ? balance : undefined}
              navigation={navigation}
              idPrestaTech={idPrestaTech}
              refreshData={refreshData}
            />
          </View>
        </>
      );
    }
    // The flags go along with the encours amounts, because an undefined amount alone could mean
    // either hidden or absent.
    if (item.isOperationsBlocVisible) {
      return (
        <View style={styles.operations}>
          <LastOperations
            content={isGaugeAmountVisible && balance && <Balance {...balance} />}
            encoursCompte={isEncoursVisible ? encoursCompte : undefined}
            encoursCarte={isEncoursCBVisible ? encoursCarte : undefined}
            isEncoursVisible={isEncoursVisible}
            isEncoursCBVisible={isEncoursCBVisible}
            shouldLoadOperations={shouldLoadOperations}
          />
        </View>
      );
    }
    // Reached only by the settings entry, since the other two kinds have returned above.
    return (
      <Wrapper marginHorizontal={24} style={styles.settings}>
        <Paragraph kind="regularSmallBold" centered>
          Pour gérer l'affichage de votre jauge (Solde, dernières opérations, ...)
        </Paragraph>
        <GaugeParametersButton navigation={navigation} fromCarousel label="Paramétrer" />
      </Wrapper>
    );
  };

  // The dotPosition of -40 matches the 40 points of padding that GaugeV1 and GaugeV2 leave below
  // the gauge. Change these values together.
  return (
    <View style={styles.gauge}>
      <Carousel data={slides} renderItem={drawSlide} onChangeIndex={arriveAt} dotPosition={-40} />
    </View>
  );
};

/**
 * Skips a render while the props are shallowly equal, so a new refreshData function or a new
 * encours object at each render would defeat it.
 */
export const Gauge = memo(GaugeWithoutMemo);

/**
 * Equals the top margin of 64 plus the minimum height of 144 in the centre style, so the centre
 * fills the gauge exactly. The arc is cut off at this height.
 */
const HEIGHT = 208;

const styles = StyleSheet.create({
  // Enlarged text may need more height.
  gauge: { minHeight: HEIGHT },
  arc: { position: 'absolute', left: 0, right: 0, height: HEIGHT, overflow: 'hidden' },
  // Centres the content in the hollow of the gauge.
  centre: { minHeight: 144, marginTop: 64, alignItems: 'center', justifyContent: 'center' },
  // On a tablet the amounts stay near their labels.
  operations: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    minHeight: HEIGHT,
    paddingHorizontal: 24,
  },
  settings: { paddingTop: 48 },
});
