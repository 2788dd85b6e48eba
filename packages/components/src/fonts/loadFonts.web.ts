import { fontFiles } from './families';

/**
 * Width of each family, in per cent of the browser's plain font. The plain font is stretched to that width
 * until the font file has loaded, so that the page hardly moves when the letters change.
 */
const widths: Record<keyof typeof fontFiles, number> = {
  'SourceSansPro-Regular': 92,
  'SourceSansPro-SemiBold': 88,
  'SourceSansPro-Bold': 91,
  'Montserrat-Regular': 111,
  'Montserrat-Medium': 113,
  'Montserrat-SemiBold': 107,
  'Montserrat-Bold': 109,
  'Montserrat-ExtraBold': 111,
};

const plainFonts = ['Arial', 'Roboto', 'Liberation Sans'];
const plainSource = plainFonts.map((name) => `local("${name}")`).join();
const boldSource = plainFonts.map((name) => `local("${name} Bold")`).join();

/** Declares the fonts. The browser loads each one when a text first needs it, and nothing waits for them. */
export const loadFonts = (): Promise<void> => {
  const rules = Object.entries(widths).map(([family, width]) => {
    const standIn = family.endsWith('Bold') ? boldSource : plainSource;
    const file = String(fontFiles[family as keyof typeof fontFiles]);
    // If a family has two rules, the browser uses the later one once its file has loaded.
    return (
      `@font-face{font-family:"${family}";src:${standIn};size-adjust:${width}%}` +
      `@font-face{font-family:"${family}";src:url("${file}");font-display:swap}`
    );
  });
  const style = document.createElement('style');
  style.textContent = rules.join('');
  document.head.append(style);
  return Promise.resolve();
};
