/*
 * Renders a `PressableTile` and checks the prop that keeps TalkBack from reading its texts as one
 * block.
 */
import { render, screen } from '@testing-library/react-native';
import { Paragraph, Touchable, themeWrapper } from '@zq/components';
import { PressableTile } from './PressableTile';

test('TalkBack reads each text of a tile by itself, not all of them apart from the button', () => {
  render(
    themeWrapper(
      <PressableTile onPress={() => {}}>
        <Paragraph>Bourse</Paragraph>
      </PressableTile>,
    ),
  );
  // This query throws unless the tree holds exactly one `Touchable`.
  expect(screen.UNSAFE_getByType(Touchable).props.importantForAccessibility).toBe('no');
});
