import type { RedirectPayload } from '@/links/redirectPayload';

/** Formats of an advert. */
export const ReviveFormat = {
  /** A tile with a small picture and texts. */
  FORMAT_1: '1',
  /** A picture as wide as the screen, or a tile among the alerts. */
  FORMAT_2: '2',
  /** A band with texts and a button. */
  FORMAT_3: '3',
  /** A small tile with a title on its picture. */
  FORMAT_4: '4',
  /** A strip with a picture. */
  FORMAT_5: '5',
} as const;

export type ReviveFormat = (typeof ReviveFormat)[keyof typeof ReviveFormat];

/** Advert as the bank's site describes it. */
export type ReviveAd = {
  format?: string;
  titleText?: string;
  descriptionText?: string;
  labelText?: string;
  /** Path on the bank's site. Only the strip has a full address. */
  imageUrl?: string;
  /** Path of a page on the bank's site. */
  link?: string;
  /** Place in the application, as a payload or as its JSON text. */
  redirectPayload?: RedirectPayload | string;
  /** Address of a page for the phone's browser. */
  linkNavigator?: string;
  /** Data for the analytics, as JSON text. */
  trackData?: string;
  titleFontColor?: string;
  descriptionFontColor?: string;
  labelFontColor?: string;
  labelBackgroundColor?: string;
};

/**
 * Returns the fields of an advert from the site's answer. A field of another type is dropped: a record
 * instead of a text would make the whole screen fail.
 */
export const readReviveAd = (answer: object): ReviveAd =>
  Object.fromEntries(
    Object.entries(answer).filter(([name, value]) => typeof value === 'string' || name === 'redirectPayload'),
  );

/** Fields without which a format can't be drawn. */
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

/** True if the advert is complete and has one of these formats. */
export const isDrawable = (ad: ReviveAd | null, ...formats: ReviveFormat[]): ad is ReviveAd =>
  isReviveAdContentValid(ad) && formats.includes(ad.format);
