/*
 * Checks the exact path that is drawn for views inside, across and beyond the edges of a 400 by
 * 800 overlay. The expected strings fix the format too, so a change of spacing or of the order of
 * commands fails here.
 */
import { createSvgMaskPath, type SvgMaskOptions } from './maskPath';

const draw = (x: number, y: number, width: number, height: number, options: SvgMaskOptions = {}) =>
  createSvgMaskPath(() => options)({
    position: { x, y },
    size: { width, height },
    canvasSize: { width: 400, height: 800 },
  });

const SCREEN = 'M0,0H400V800H0V0Z';

// The third view shows both limits: from 380 only 20 of its 100 are left, and the radius of 30
// shrinks to half of that, 10. Below the screen, `top` is moved from 900 to 800 and the height
// becomes 0.
test.each([
  [
    'a view with padding',
    draw(10, 20, 100, 40, { padding: 5, radius: 8 }),
    'M13,15 H107 A8,8 0 0 1 115,23 V57 A8,8 0 0 1 107,65 H13 A8,8 0 0 1 5,57 V23 A8,8 0 0 1 13,15 Z',
  ],
  [
    'a view that starts outside the screen',
    draw(-20, 0, 100, 40),
    'M0,0 H100 A0,0 0 0 1 100,0 V40 A0,0 0 0 1 100,40 H0 A0,0 0 0 1 0,40 V0 A0,0 0 0 1 0,0 Z',
  ],
  [
    'a view that ends outside the screen',
    draw(380, 10, 100, 40, { radius: 30 }),
    'M390,10 H390 A10,10 0 0 1 400,20 V40 A10,10 0 0 1 390,50 H390 A10,10 0 0 1 380,40 V20 A10,10 0 0 1 390,10 Z',
  ],
  [
    'a view below the screen',
    draw(10, 900, 20, 20, { radius: -4 }),
    'M10,800 H30 A0,0 0 0 1 30,800 V800 A0,0 0 0 1 30,800 H10 A0,0 0 0 1 10,800 V800 A0,0 0 0 1 10,800 Z',
  ],
  [
    'a view with an offset',
    draw(10, 10, 12.5, 20, { offset: { dx: 3 } }),
    'M13,10 H25.5 A0,0 0 0 1 25.5,10 V30 A0,0 0 0 1 25.5,30 H13 A0,0 0 0 1 13,30 V10 A0,0 0 0 1 13,10 Z',
  ],
])('leaves a hole for %s', (_case, path, hole) => expect(path).toBe(`${SCREEN} ${hole}`));
