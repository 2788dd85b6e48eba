import { PixelRatio } from 'react-native';

/** A phone has a setting for the size of its text; for a browser, this makes the page look as it would there. */
export const enlargeText = (factor: number) => {
  PixelRatio.getFontScale = () => factor;

  const enlarged = new WeakSet<Element>();
  const enlargeNewTexts = () => {
    const texts = [...document.querySelectorAll<HTMLElement>('[dir=auto]')].filter(
      (text) => !enlarged.has(text),
    );
    // Read before the first is changed, for a text inside another inherits its size.
    const sizes = texts.map((text) => {
      const { fontSize, lineHeight } = getComputedStyle(text);
      return { fontSize: scale(fontSize, factor), lineHeight: scale(lineHeight, factor) };
    });
    texts.forEach((text, index) => {
      enlarged.add(text);
      Object.assign(text.style, sizes[index]);
    });
  };
  new MutationObserver(enlargeNewTexts).observe(document.body, { childList: true, subtree: true });
};

const scale = (length: string, factor: number) =>
  length.endsWith('px') ? `${Number.parseFloat(length) * factor}px` : length;
