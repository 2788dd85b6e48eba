import { fontFiles } from './families';

/**
 * How wide each family runs, in per cent of the browser's plain font. The plain font is stretched to that width and
 * stands in until the file has come, so that the page hardly moves when the letters change.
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

/** Names the fonts to the browser, which fetches each when a text first needs it. Nothing waits for them. */
export const loadFonts = (): Promise<void> => {
  const rules = Object.entries(widths).map(([family, width]) => {
    const standIn = family.endsWith('Bold') ? boldSource : plainSource;
    const file = String(fontFiles[family as keyof typeof fontFiles]);
    // Of two faces of one family the browser takes the later one as soon as it has it.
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
