/*
 * Flattens a tree of HTML elements into aligned blocks of text runs. `read` walks the tree in
 * document order and hands down a setting, which `settingOf` derives from the parent's, so
 * emphasis ends with its element. `write` appends to the last entry of the shared `blocks`, so a
 * block has to exist before reading starts. Blocks without visible text are dropped at the end.
 */
import type { HtmlElement } from '@zq/core';

/** Emphasis of a part of a text. */
export type TextMarks = {
  isStrong?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  color?: string;
  size?: number;
  /** Address that opens on a press. */
  link?: string;
};

export type TextRun = TextMarks & { text: string };
type Alignment = 'left' | 'center' | 'right';
/** Text that begins on a new line. */
export type TextBlock = { runs: TextRun[]; alignment: Alignment };

type Setting = { marks: TextMarks; alignment: Alignment };

/**
 * Converts an HTML document to blocks of text, which are drawn one below the other. Leaves out everything
 * else.
 */
export const textBlocksOf = (html: HtmlElement, alignment: Alignment = 'left'): TextBlock[] => {
  const blocks: TextBlock[] = [];
  const beginBlock = (setting: Setting) => blocks.push({ runs: [], alignment: setting.alignment });

  const write = (text: string, { marks }: Setting) => {
    const { runs } = blocks[blocks.length - 1];
    // An empty block counts as following a line break, so a space at its start goes. After a word,
    // one space stays. No-break spaces aren't in the pattern below, so they survive.
    const before = runs.at(-1)?.text ?? '\n';
    // Line breaks and indents of the document count as one space, or as none at the start of a line.
    const collapsed = text.replaceAll(/[ \t\r\n\f]+/g, ' ').replace(/[ \n]$/.test(before) ? /^ / : /^$/, '');
    if (collapsed) {
      runs.push({ ...marks, text: collapsed });
    }
  };

  const read = (element: HtmlElement, setting: Setting) => {
    // Counts the `li` children of this element only, so a nested list starts at 1 again.
    let position = 0;
    for (const child of element.children) {
      if (typeof child === 'string') {
        write(child, setting);
      } else if (child.name === 'br') {
        blocks[blocks.length - 1].runs.push({ text: '\n' });
      } else if (!UNSEEN.has(child.name)) {
        const inside = settingOf(child, setting);
        const isBlock = BLOCKS.has(child.name);
        if (isBlock) {
          // One block begins before the element and another after it, so that loose text behind a
          // paragraph gets the outer alignment back. Unused ones are filtered out later.
          beginBlock(inside);
        }
        if (child.name === 'li') {
          position += 1;
          write(element.name === 'ol' ? `${position}. ` : '• ', inside);
        }
        read(child, inside);
        if (isBlock) {
          beginBlock(setting);
        }
      }
    }
  };

  const start: Setting = { marks: {}, alignment };
  beginBlock(start);
  read(html, start);
  return blocks.filter(({ runs }) => runs.some(({ text }) => text.trim()));
};

const settingOf = (element: HtmlElement, { marks, alignment }: Setting): Setting => {
  const style = readStyle(element.attribute('style'));
  // A copy, because the lines below add to it and `MARKS` is shared by all elements.
  const own: TextMarks = { ...MARKS[element.name] };
  const color = style.color ?? element.attribute('color');
  // Only sizes in pixels count: `14px` gives 14, and `1.2em` gives none.
  const size = /^([\d.]+)px$/.exec(style['font-size'] ?? '')?.[1];
  const link = element.name === 'a' ? element.attribute('href') : undefined;
  if (/^(bold|[6-9]00)/.test(style['font-weight'] ?? '')) {
    own.isStrong = true;
  }
  if (style['font-style'] === 'italic') {
    own.isItalic = true;
  }
  if (style['text-decoration']?.includes('underline')) {
    own.isUnderlined = true;
  }
  // Own marks override inherited ones. The alignment comes from the style, else from the tag, else
  // from the parent, so a `span` keeps that of its paragraph.
  return {
    marks: {
      ...marks,
      ...own,
      ...(color && { color }),
      ...(size && { size: Number(size) }),
      ...(link && { link }),
    },
    alignment: alignmentOf(style['text-align']) ?? ALIGNMENTS[element.name] ?? alignment,
  };
};

/**
 * Other values, such as `justify`, give undefined, so that the tag or the parent decides.
 */
const alignmentOf = (value?: string) =>
  (['left', 'center', 'right'] as const).find((alignment) => alignment === value);

/** Parses a `style` attribute, such as "color: red; text-align: left". */
const readStyle = (style = ''): Partial<Record<string, string>> =>
  Object.fromEntries(
    style.split(';').map((rule) => {
      // The value is joined again below, because it can contain colons itself, as an address does.
      const [name = '', ...value] = rule.split(':');
      return [name.trim().toLowerCase(), value.join(':').trim().toLowerCase()];
    }),
  );

const UNSEEN = new Set(['head', 'script', 'style', 'title', 'template']);

const HEADINGS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const BLOCKS = new Set(['p', 'div', 'li', 'ul', 'ol', 'tr', 'table', 'section', 'article', ...HEADINGS]);

const ALIGNMENTS: Partial<Record<string, Alignment>> = {
  p: 'center',
  div: 'center',
  center: 'center',
  li: 'left',
};

const MARKS: Partial<Record<string, TextMarks>> = {
  b: { isStrong: true },
  strong: { isStrong: true },
  ...Object.fromEntries(HEADINGS.map((name) => [name, { isStrong: true }])),
  i: { isItalic: true },
  em: { isItalic: true },
  u: { isUnderlined: true },
  a: { isUnderlined: true },
};
