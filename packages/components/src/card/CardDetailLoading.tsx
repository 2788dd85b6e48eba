/*
 * Shows grey placeholders from top to bottom for a card's picture, a row of two links, a tile, a
 * heading and a text, all inside one LoadingPlace. It takes no props and keeps no state. The
 * picture's placeholder sits in the same `cardFrame` as the real picture in the header.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingPlace } from '../skeleton/LoadingPlace';
import { SkeletonPlayer } from '../skeleton/SkeletonPlayer';
import { lightTheme } from '../theme';
import { shadow } from '../tiles/shadow';
import { Tile } from '../tiles/Tile';
import { Wrapper } from '../typography/Wrapper';
import { cardFrame } from './cardFrame';
import {
  CardSkeletonAnimation,
  ContentSkeletonAnimation,
  LinkSkeletonAnimation,
  OutstandingSkeletonAnimation,
} from './skeletonAnimations';

/** Placeholder for a card's page while it loads. */
export const CardDetailLoading = () => (
  <LoadingPlace>
    <Wrapper centered style={cardFrame}>
      <SkeletonPlayer source={CardSkeletonAnimation} style={styles.card} />
    </Wrapper>
    <Wrapper centered marginVertical style={styles.links}>
      <SkeletonPlayer source={LinkSkeletonAnimation} style={styles.link} />
      <View style={[styles.divider, cardHeader.separator]} />
      <SkeletonPlayer source={LinkSkeletonAnimation} style={styles.link} />
    </Wrapper>
    <Wrapper marginHorizontal kind="large">
      <Tile withPadding={false} innerStyle={styles.column}>
        <SkeletonPlayer source={OutstandingSkeletonAnimation} style={styles.outstanding} />
      </Tile>
    </Wrapper>
    <Wrapper marginHorizontal kind="regular">
      <SkeletonPlayer source={LinkSkeletonAnimation} style={styles.title} />
    </Wrapper>
    <Wrapper marginHorizontal>
      <SkeletonPlayer source={ContentSkeletonAnimation} style={styles.content} />
    </Wrapper>
  </LoadingPlace>
);

/**
 * Taken from the light theme when the module loads, so the colours of the links row don't follow a
 * change of theme.
 */
const { cardHeader, common } = lightTheme.components;

/**
 * The title takes the smaller of half its parent's width and the animation's `w`. If `w` were 200,
 * a parent 300 wide would give 150, and one 800 wide would give 200.
 */
const styles = StyleSheet.create({
  card: { height: 146 },
  links: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 9,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: common.tile.backgroundColor,
    ...shadow,
  },
  link: { width: 96, height: 16 },
  divider: { width: 1, height: 30 },
  column: { flexDirection: 'column' },
  // The maximum widths keep these placeholders at the start of the line on a tablet, like the texts they
  // stand for.
  outstanding: { height: 61, maxWidth: OutstandingSkeletonAnimation.w },
  title: { width: '50%', maxWidth: LinkSkeletonAnimation.w, height: 16 },
  content: { height: 75, maxWidth: ContentSkeletonAnimation.w },
});
