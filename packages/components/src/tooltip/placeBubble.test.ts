/*
 * Checks which side of a view the bubble takes on a small screen with insets. The view is near the
 * right edge, so the bubble stays 10 from the left while its tip moves to the view's centre, 250 +
 * 30 - 10 = 270.
 */
import { placeBubble } from './placeBubble';

const screen = { width: 320, height: 568 };
const insets = { top: 40, bottom: 20 };
const hole = (top: number, height: number) => ({ left: 250, width: 60, top, height, cornerRadius: 8 });

test.each([
  ['below a view at the top', hole(50, 40), { side: 'below', top: 102 }],
  ['above a view at the bottom', hole(500, 40), { side: 'above', bottom: 80 }],
  ['over a view that fills the screen', hole(60, 480), { side: 'over', bottom: 30 }],
])('puts the bubble %s', (_case, view, expected) => {
  const bubble = placeBubble(view, screen, insets, false);
  expect(bubble).toMatchObject({ ...expected, left: 10, width: 300, tip: 270 });
  expect(bubble.maxHeight).toBeGreaterThan(300);
});

test('enlarged texts need more room beside a view', () => {
  // Below this view 568 - 60 - 260 - 12 - 20 - 10 = 206 is free. That is enough for 160, but not
  // for 160 * 1.5 = 240.
  const sides = [1, 1.5].map(
    (textScale) => placeBubble(hole(60, 260), screen, insets, false, textScale).side,
  );
  expect(sides).toEqual(['below', 'over']);
});
