/*
 * Turns the details of a Wero step into the flat set of texts that analytics receives. Screens and
 * clicks both pass through `valuesOf`, which finds the page by its route and fills the gaps;
 * clicks add the counts of the message. The two classifiers at the end are for callers: they
 * reduce a person or an address to a category that fits into an event.
 */
import { ReactNavigationHelper } from '@zq/core';
import { getCategoryAmountTracking } from '@/payments/common/amounts';
import { AnalyticsService, type ClickKey, type ScreenKey } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import type { WeroPerson } from './services/records';
import type { ActionQrCode } from './WeroStore';

/**
 * Only the hub gives the last entry. Left out, it becomes 'virements', but the hub's empty text
 * stays, because a default replaces only undefined.
 */
type Page = readonly [pageName: string, pageCategory3?: string, pageCategory2?: string];

const pages: Partial<Record<string, Page>> = {
  [Routes.WeroHub]: ['accueil', '', ''],
  [Routes.WeroEmetteur]: ['choix-du-compte-emetteur', 'envoyer'],
  [Routes.WeroBeneficiaryContact]: ['choix-du-beneficiaire', 'envoyer'],
  [Routes.WeroAmount]: ['choix-du-montant', 'envoyer'],
  [Routes.WeroSummary]: ['recapitulatif', 'envoyer'],
  [Routes.WeroMessage]: ['ajout-message', 'envoyer'],
  [Routes.WeroTransferSuccess]: ['confirmation', 'envoyer'],
  [Routes.WeroTransmitterContact]: ['choix-du-destinataire', 'demander'],
  [Routes.WeroBeneficiaryAccount]: ['choix-du-compte-beneficiaire', 'demander'],
  [Routes.WeroAmountRequest]: ['choix-du-montant', 'demander'],
  [Routes.WeroSummaryRequest]: ['recapitulatif', 'demander'],
  [Routes.WeroMessageRequest]: ['ajout-message', 'demander'],
  [Routes.WeroRequestSuccess]: ['confirmation', 'demander'],
  WeroScannerQrCode: ['scan-qr-code'],
  WeroMyQrCode: ['mon-qr-code'],
  [Routes.WeroQrCode]: ['mon-qr-code'],
  [Routes.WeroScanQrCodeResult]: ['resultat-scan-qr-code'],
  [Routes.WeroScanQrCodeResultScreen]: ['resultat-scan-qr-code-non-enrole'],
  [Routes.WeroGeneratedQrCode]: ['ma-demande-par-qr-code', 'envoyer'],
};

const actions: Record<ActionQrCode, string> = { SHARE_CONTACT: 'identifiant', SEND_MONEY: 'demande' };

/** Details of an event. A missing one is sent as an empty text, because analytics drops incomplete events. */
export type WeroEvent = {
  /** Screen that sends the event. Needed by tabs, because they report before they are the current route. */
  route?: string;
  eventName?: string;
  nbItems?: number;
  contact?: string;
  /**
   * Kind of address, as `getTypeProxy` returns it, not the address itself.
   */
  proxy?: string;
  /** Exact amount. The event only contains its category. */
  montant?: string | null;
  useCaseEntryTracking?: string | null;
  /**
   * Sent as 'non-applicable' if missing, unlike the other details.
   */
  actionQrCode?: ActionQrCode | null;
};

type MessageCounts = Partial<
  Record<'nbCarTitre' | 'nbEmojiTitre' | 'nbCarMessage' | 'nbEmojiMessage', number>
>;

const valuesOf = ({ montant, nbItems, useCaseEntryTracking, actionQrCode, ...event }: WeroEvent) => {
  const { route = ReactNavigationHelper.getCurrentRoute()?.name ?? '' } = event;
  // A route without an entry gets an empty page name, but still 'virements' as its second
  // category.
  const [pageName, pageCategory3 = '', pageCategory2 = 'virements'] = pages[route] ?? [''];
  // An `nbItems` of 0 is sent as "0"; only undefined becomes an empty text. For the amount, null
  // and an empty text both give an empty text, while "0" still gets a category.
  return {
    route,
    values: {
      eventName: event.eventName ?? '',
      nbItems: nbItems === undefined ? '' : String(nbItems),
      contact: event.contact ?? '',
      proxy: event.proxy ?? '',
      montant: montant ? getCategoryAmountTracking(Number(montant)) : '',
      pageField4: useCaseEntryTracking ?? '',
      pageField5: actionQrCode ? actions[actionQrCode] : 'non-applicable',
      pageName,
      pageCategory2,
      pageCategory3,
    },
  };
};

/**
 * The cast only satisfies the compiler, so that one shape of values fits all screens. The key that
 * is sent stays the caller's.
 */
export const sendTrackScreen = (screen: ScreenKey, event: WeroEvent = {}): void =>
  void AnalyticsService.trackScreen(screen as 'WeroSummaries', valuesOf(event).values);

export const sendTrackClick = (click: ClickKey, event: WeroEvent & MessageCounts = {}): void => {
  // Takes the counts out first, because `valuesOf` handles only what all events share. Below, `??`
  // keeps a count of 0 as "0".
  const { nbCarTitre, nbEmojiTitre, nbCarMessage, nbEmojiMessage, ...common } = event;
  const { route, values } = valuesOf(common);
  void AnalyticsService.trackClick(click, route, {
    ...values,
    nbCarTitre: String(nbCarTitre ?? ''),
    nbEmojiTitre: String(nbEmojiTitre ?? ''),
    nbCarMessage: String(nbCarMessage ?? ''),
    nbEmojiMessage: String(nbEmojiMessage ?? ''),
  });
};

/** Returns where the customer found a person: in Wero, by a QR code or in the phone's contacts. */
export const getTypeContact = (person?: Pick<WeroPerson, 'isContactFromWero' | 'shareId'> | null): string => {
  if (!person) {
    return 'non-applique';
  }
  // Comes before the test of `shareId`: a person who has both counts as 'base-wero'.
  if (person.isContactFromWero) {
    return 'base-wero';
  }
  return person.shareId ? 'scan-qr' : 'annuaire';
};

/**
 * Matches from 4 digits on, with single separators between groups. "+33 6 12 34 56 78" splits into
 * 33, 6, the groups 12, 34 and 56, and the final 78.
 */
const PHONE_NUMBER = /^\+?\d{1,4}[ .-]?\(?\d{1,4}\)?[ .-]?(\d{1,4}[ .-]?){1,4}\d{1,9}$/;

/** Returns what kind of address a person has. Anything unknown counts as a scanned QR code. */
export const getTypeProxy = (proxy: string): string => {
  if (proxy.startsWith('@')) {
    return 'tag-epi';
  }
  if (proxy.includes('@')) {
    return 'email';
  }
  return PHONE_NUMBER.test(proxy) ? 'telephone' : 'scan-qr';
};
