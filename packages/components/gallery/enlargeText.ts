import { PixelRatio } from 'react-native';

/** Enlarges all texts in a browser, as the setting for the text size does on a phone. */
export const enlargeText = (factor: number) => {
  PixelRatio.getFontScale = () => factor;

  const enlarged = new WeakSet<Element>();
  const enlargeNewTexts = () => {
    const texts = [...document.querySelectorAll<HTMLElement>('[dir=auto]')].filter(
      (text) => !enlarged.has(text),
    );
    // All sizes are read before the first one changes, because a text inside another one inherits its size.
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
