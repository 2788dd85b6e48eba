/*
 * Shows the layout wrappers side by side so that their alignment can be compared. The margin kinds
 * come from kindType, the wrappers from a local table, and each wrapper receives the same two
 * squares in the same frame, so a difference in position comes from the wrapper alone.
 */
import { StyleSheet, View } from 'react-native';
import {
  EndRowWrapper,
  FlexEndRowWrapper,
  FlexEndWrapper,
  FlexRowWrapper,
  FlexWrapper,
  Paragraph,
  ResponsiveImage,
  RowWrapper,
  Wrapper,
  palette,
} from '../../src';
import { kindType } from '../../src/typography/spacing';
import { Example } from '../Example';

/**
 * Each key serves as example title and React key, so adding a wrapper here is enough to display
 * it.
 */
const boxes = {
  Wrapper,
  RowWrapper,
  FlexWrapper,
  FlexRowWrapper,
  EndRowWrapper,
  FlexEndRowWrapper,
  FlexEndWrapper,
};

/**
 * Encoding matters because a '#' in a colour would otherwise start the URI's fragment and cut the
 * image short. The drawing is 600 by 200, so a width of 240 corresponds to a height of 80.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="200"><rect width="600" height="200" fill="${palette.pelagio}"/><circle cx="300" cy="100" r="80" fill="${palette.faceWhite}"/></svg>`,
)}`;

export const LayoutSection = () => (
  <Wrapper marginVertical>
    <Example name="Wrapper, marges">
      {kindType.map((kind) => (
        <Wrapper key={kind} kind={kind} style={styles.line}>
          <Paragraph kind="captionSmall">{kind}</Paragraph>
        </Wrapper>
      ))}
    </Example>
    {Object.entries(boxes).map(([name, Box]) => (
      <Example key={name} name={name}>
        <View style={styles.frame}>
          <Box>
            <View style={styles.square} />
            <View style={[styles.square, styles.second]} />
          </Box>
        </View>
      </Example>
    ))}
    <Example name="ResponsiveImage">
      <ResponsiveImage source={{ uri: PICTURE }} width={240} accessibilityLabel="Offre du moment" />
    </Example>
  </Wrapper>
);

/**
 * A frame of 72 leaves 48 free around a square of 24, enough to see vertical placement.
 */
const styles = StyleSheet.create({
  line: { backgroundColor: palette.grey100 },
  frame: { height: 72, backgroundColor: palette.grey100 },
  square: { width: 24, height: 24, backgroundColor: palette.pelagio },
  second: { backgroundColor: palette.bourse },
});
