import { noteShown, untilGone } from './shown';

test('a modal only counts as gone one frame after its content, when its window has closed, too', async () => {
  const frame = jest.spyOn(globalThis, 'requestAnimationFrame').mockReturnValue(0);
  noteShown()();
  const gone = untilGone().then(() => 'gone');
  const pause = new Promise((resolve) => void setTimeout(resolve, 10, 'still there'));
  expect(await Promise.race([gone, pause])).toBe('still there');
  frame.mock.calls.forEach(([run]) => run(0));
  expect(await gone).toBe('gone');
});
