import {
  LineSeparator,
  LoadingPlace,
  SkeletonPlayer,
  Wrapper,
  createSkeletonAnimation,
  useColumnWidth,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';

const HEIGHT = 550;

const list = createSkeletonAnimation({
  name: 'transfers-list',
  width: 401,
  height: HEIGHT,
  bars: [0, 1, 2, 3, 4, 5].flatMap((row) => [
    [160, 14, 24, 24 + row * 90] as const,
    [230, 10, 24, 48 + row * 90] as const,
    [60, 14, 317, 24 + row * 90] as const,
  ]),
});

const vignette = createSkeletonAnimation({
  name: 'transfers-vignette',
  width: 50,
  height: 30,
  bars: [
    [50, 12, 0, 2],
    [34, 8, 0, 20],
  ],
});

/** Placeholder for a list or a detail, as wide as the window. */
export const TransferSkeletonLoader = () => {
  const width = useColumnWidth();
  return (
    <LoadingPlace>
      <SkeletonPlayer source={list} style={{ width, height: HEIGHT }} />
    </LoadingPlace>
  );
};

/** The same placeholder below a gap, for screens without a title. */
export const TransfersSkeletonLoader = () => (
  <>
    <Wrapper marginVertical={8} />
    <TransferSkeletonLoader />
  </>
);

export const VignetteSkeletonLoader = () => <SkeletonPlayer source={vignette} style={styles.vignette} />;

/** Placeholder for a title in the header. */
export const HeaderBarSkeletonLoader = () => (
  <View style={styles.title}>
    <LineSeparator kind="primary" />
  </View>
);

/** Placeholder for a title and an amount below the header. */
export const SubHeaderBarSkeletonLoader = () => (
  <Wrapper kind="ultra" style={styles.subHeader}>
    <Wrapper kind="regular" marginHorizontal={24}>
      <LineSeparator kind="reverse" />
    </Wrapper>
    <Wrapper kind="regular">
      <LineSeparator kind="reverse" style={styles.thick} />
    </Wrapper>
    <Wrapper marginHorizontal>
      <LineSeparator kind="reverse" />
    </Wrapper>
  </Wrapper>
);

const styles = StyleSheet.create({
  vignette: { width: 50, height: 30 },
  title: { width: 100 },
  subHeader: { width: '50%', alignSelf: 'center' },
  thick: { borderBottomWidth: 16 },
});
