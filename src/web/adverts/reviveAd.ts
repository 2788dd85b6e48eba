import type { RedirectPayload } from '@/links/redirectPayload';

/** How an advert looks. */
export const ReviveFormat = {
  /** A tile with a small picture and texts. */
  FORMAT_1: '1',
  /** A picture as wide as the screen, or as a tile of the alerts. */
  FORMAT_2: '2',
  /** A band with texts and a button. */
  FORMAT_3: '3',
  /** A small tile with a title on its picture. */
  FORMAT_4: '4',
  /** A strip with a picture. */
  FORMAT_5: '5',
} as const;

export type ReviveFormat = (typeof ReviveFormat)[keyof typeof ReviveFormat];

/** An advert as the bank's site has it. */
export type ReviveAd = {
  format?: string;
  titleText?: string;
  descriptionText?: string;
  labelText?: string;
  /** On the bank's site, but for the strip, which has a whole address. */
  imageUrl?: string;
  /** A page of the bank's site. */
  link?: string;
  /** A place of the application, or its JSON text. */
  redirectPayload?: RedirectPayload | string;
  /** A page for the system's browser. */
  linkNavigator?: string;
  /** JSON text of what analytics is told. */
  trackData?: string;
  titleFontColor?: string;
  descriptionFontColor?: string;
  labelFontColor?: string;
  labelBackgroundColor?: string;
};

/**
 * Of an answer of the site, what an advert can have: a member of another kind counts as absent, for a text that is a
 * record would take the whole screen down with it.
 */
export const readReviveAd = (answer: object): ReviveAd =>
  Object.fromEntries(
    Object.entries(answer).filter(([name, value]) => typeof value === 'string' || name === 'redirectPayload'),
  );

/** What each format can't be drawn without. */
const needs: { readonly [format: string]: readonly (keyof ReviveAd)[] | undefined } = {
  [ReviveFormat.FORMAT_1]: ['titleText', 'imageUrl'],
  [ReviveFormat.FORMAT_2]: ['imageUrl'],
  [ReviveFormat.FORMAT_3]: ['titleText', 'descriptionText', 'labelText'],
  [ReviveFormat.FORMAT_4]: ['titleText', 'imageUrl'],
  [ReviveFormat.FORMAT_5]: ['imageUrl'],
};

export const isReviveAdContentValid = (value: unknown): value is ReviveAd & { format: ReviveFormat } => {
  const ad = (value ?? {}) as ReviveAd;
  const needed = typeof ad.format === 'string' && Object.hasOwn(needs, ad.format) && needs[ad.format];
  return needed ? needed.every((member) => Boolean(ad[member])) : false;
};

/** Whether a banner that draws these formats can draw the advert. */
export const isDrawable = (ad: ReviveAd | null, ...formats: ReviveFormat[]): ad is ReviveAd =>
  isReviveAdContentValid(ad) && formats.includes(ad.format);
