/*
 * Turns the state of a bank card into plain data for its screens: header buttons, options to
 * subscribe to, rows that lead to pages of the bank, and services with their current state.
 * Nothing is drawn or opened here; an entry carries its link, and whoever shows it handles the
 * press. Predicates from the rules decide what appears or is disabled, and the address functions
 * build the links. The header buttons find out the application by themselves, whereas the other
 * lists that depend on it receive it from their caller.
 */
import type { CardDetailOptionProps, CardOption, IconName, SelfCareShortcut } from '@zq/components';
import { getAppType, type AppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import {
  declarerVoyage,
  getUrlChangeCard,
  getUrlDematPin,
  getUrlSubscribeOptionCollection,
  getUrlSubscribeOptionCrypto,
  getUrlSubscribeOptionInter,
  getWebViewUrl,
  parametrerMaCarte,
  type OptionSource,
} from './addresses';
import { DECOUVRIR, EN_SAVOIR_PLUS } from './labels';
import { SansContact, type Card, type CardLink } from './model';
import {
  hasDeclarerVoyage,
  hasECarteBleue,
  hasOptionCredit,
  hasOptionCryptoDynamiqueCollection,
  hasSansContact,
  isCardCanceled,
  isCardDisabled,
  isCardOpposed,
} from './rules';

/**
 * The two labels for the secret code differ only in "mon" and "votre", and getSelfCaresCard picks
 * one by application. A label used as the title of a press also replaces its id in the reports, so
 * rewording it changes the reported name.
 */
export const CardDetailMoreLabels = {
  CONSULTER_MON_CODE: 'Consulter mon code',
  CONSULTER_CODE_SECRET: 'Consulter mon code secret',
  CONSULTER_VOTRE_CODE_SECRET: 'Consulter votre code secret',
  PARAMETRER_CARTE: 'Paramétrer ma carte',
  PARAMETRER_VOTRE_CARTE: 'Paramétrer ma carte',
  DECLARER_VOYAGER: "Déclarer un voyage à l'étranger",
  ENROLEMENT_APPLE: 'Validation de la carte',
  ACTIVATION_VOTRE_CARTE: 'Activation de votre carte',
} as const;

/**
 * The settings have one text for each application. They differ only in the last use that they
 * name: purchases from online shops or payments on the internet.
 */
export const CardDetailMoreDescription = {
  CONSULTER_CODE_SECRET_DESCRIPTION:
    "Vous avez oublié le code secret de votre carte bancaire ? Consultez-le à l'abri des regards indiscrets.",
  PARAMETRER_CARTE_DECRIPTION_PRI:
    "Adaptez les fonctionnalités de votre carte à vos usages : retraits, opérations à l'étranger ou achats en ligne chez les e-commerçants.",
  PARAMETRER_CARTE_DECRIPTION_PRO:
    "Adaptez les fonctionnalités de votre carte à vos usages : retraits, opérations à l'étranger ou paiements sur internet.",
} as const;

/** Identifiers of the buttons and options in the header of a card. */
export const CardDetailSelfCareEnum = {
  SELF_CARE_DEV_VER: 'Selfcare_Deverrouillage_Verrouillage',
  SELF_CARE_OPPOSITION: 'Selfcare_Opposition',
  SELF_CARE_DEMAT_PIN: 'Selfcare_Demat_PIN',
  SELF_CARE_PARAMETRAGE: 'Selfcare_Parametrage',
  SELF_CARE_OPTION_CRYPTO_DYN: 'Self_care_option_crypto_dyn',
  SELF_CARE_OPTION_INTER: 'Self_care_option_inter',
  SELF_CARE_OPTION_COLLECTION: 'Self_care_option_collection',
} as const;

/** Press that opens a page of the bank. */
export type CardPress = {
  /** Name of the press in the reports, unless `title` is set. */
  id: string;
  /**
   * Set for the secret code and the settings. The other presses built here leave it out and are
   * reported under their id.
   */
  title?: string;
  link?: string;
};

/** Button in the header of a card. The one that locks the card and the one that blocks it have no `link`. */
type SelfCareEntry = SelfCareShortcut & CardPress;

/** Option in the panel of the header. */
type SubscribableOption = CardOption & CardPress;

/**
 * True if the customer can view the card's secret code. In the application for professionals, that requires a
 * billed card.
 */
export const isDematPinVisible = (app: AppType, facturable: boolean): boolean =>
  app === 'PRI' || (app === 'PRO' && facturable);

/**
 * Returns the buttons in the header. A blocked card has none. A cancelled card keeps them, but few of them
 * work.
 */
export const getSelfCaresCard = (card: Card, displayButtons: boolean): SelfCareEntry[] => {
  // The blocked state wins over displayButtons: even a caller that asks for buttons gets an empty
  // list for such a card.
  if (!displayButtons || isCardOpposed(card)) {
    return [];
  }
  const app = getAppType(ZQDeviceInfo.APP_ID);
  // Only changes what a screen reader says about the first two buttons. It doesn't set isDisabled
  // on them.
  const isStopped = isCardCanceled(card);
  const { verrouillee, activee, typeCarte, idPrestationTechnique, aliasCarte, idPMTechnique } = card;
  // Shared start of all four buttons. They therefore have the same id, the type of the card, and
  // only uniqueID tells them apart. Each button spreads this first, so that its own isDisabled or
  // accessibilityLabel replaces the default.
  const entry = { id: typeCarte.id, isDisabled: false, accessibilityLabel: '' };
  const lockName = verrouillee ? 'Déverrouiller la carte' : 'Vérrouiller la carte';
  // Icon and label name what a press will do, not the present state: a locked card shows
  // "Déverrouillage" with the open padlock.
  const lock: SelfCareEntry = {
    ...entry,
    uniqueID: CardDetailSelfCareEnum.SELF_CARE_DEV_VER,
    icon: verrouillee ? 'ico_unlocked' : 'ico_verrouiller',
    label: verrouillee ? 'Déverrouillage' : 'Verrouillage',
    accessibilityLabel: isStopped ? 'Le statut de la carte est désactivée' : lockName,
  };
  const opposition: SelfCareEntry = {
    ...entry,
    uniqueID: CardDetailSelfCareEnum.SELF_CARE_OPPOSITION,
    icon: 'ico_card_opposition',
    label: 'Opposition',
    accessibilityLabel: isStopped ? 'Le statut de la carte est désactivée.' : 'Mettre la carte en opposition',
  };
  // Stays visible while the card is locked, but disabled, so the customer has to unlock the card
  // before viewing the code. The button and its link are built in any case; the list below decides
  // whether it is shown.
  const secretCode: SelfCareEntry = {
    ...entry,
    uniqueID: CardDetailSelfCareEnum.SELF_CARE_DEMAT_PIN,
    isDisabled: verrouillee,
    icon: 'oeil',
    label: 'Code secret',
    title:
      app === 'PRI'
        ? CardDetailMoreLabels.CONSULTER_CODE_SECRET
        : CardDetailMoreLabels.CONSULTER_VOTRE_CODE_SECRET,
    link: getUrlDematPin(card),
  };
  // Uses the broader isCardDisabled, whereas the secret code depends on the lock alone.
  const settings: SelfCareEntry = {
    ...entry,
    uniqueID: CardDetailSelfCareEnum.SELF_CARE_PARAMETRAGE,
    isDisabled: isCardDisabled(card),
    icon: 'systeme',
    label: 'Paramètres ',
    title: CardDetailMoreLabels.PARAMETRER_CARTE,
    link: parametrerMaCarte(idPrestationTechnique, aliasCarte, idPMTechnique),
  };
  // The order here is the order of the buttons. An activated card in the 'PRI' application gets
  // lock, opposition, secret code and settings. A card that isn't activated and isn't billed gets
  // opposition alone in the 'PRO' application, so a customer can still block a card that was never
  // activated.
  return [
    ...(activee ? [lock] : []),
    opposition,
    ...(isDematPinVisible(app, card.facturable) ? [secretCode] : []),
    ...(activee ? [settings] : []),
  ];
};

/** Returns the options that the customer can subscribe to, for the panel in the header. */
export const getOptionsCard = (card: Pick<Card, 'aliasCarte' | 'idPMTechnique'>): SubscribableOption[] => [
  {
    id: 'SouscrireUneOptionCryptoDynamique',
    uniqueID: CardDetailSelfCareEnum.SELF_CARE_OPTION_CRYPTO_DYN,
    icon: 'collection_trans',
    accessibilityIcon: "Icône de l'option Crypto Dynamique",
    label: 'Payer en toute sécurité ',
    description: 'Option Crypto Dynamique : Sécurisez vos achats en ligne. ',
    accessibilityLabel: '',
    link: getUrlSubscribeOptionCrypto(card),
  },
  {
    id: 'SouscrireUneOptionInternationale',
    uniqueID: CardDetailSelfCareEnum.SELF_CARE_OPTION_INTER,
    icon: 'cadenas_trans',
    accessibilityIcon: "Icône de l'option Internationale",
    label: 'Partir en voyage ',
    description: 'Option Internationale : Réduisez vos frais Hors Zone Euro. ',
    accessibilityLabel: '',
    link: getUrlSubscribeOptionInter(card),
  },
  {
    id: 'SouscrireUneOptionCollection',
    uniqueID: CardDetailSelfCareEnum.SELF_CARE_OPTION_COLLECTION,
    icon: 'option_voyageur',
    accessibilityIcon: "Icône de l'option carte Collection",
    label: 'Choisir un visuel personnalisé ',
    description: 'Option carte Collection : Ajoutez un visuel à votre carte. ',
    accessibilityLabel: '',
    link: getUrlSubscribeOptionCollection(card),
  },
];

/**
 * Has no title, so the reports use the id. The type of the card goes into the address under
 * another name, cardTypeId.
 */
export const getLinkChangeCard = ({
  aliasCarte,
  idPMTechnique,
  typeCarte,
}: Pick<Card, 'aliasCarte' | 'idPMTechnique' | 'typeCarte'>): CardPress => ({
  id: 'ChangerMaCarte',
  link: getUrlChangeCard({ cardTypeId: typeCarte.id, aliasCarte, idPMTechnique }),
});

/** Row that opens a page of the bank. */
export type MoreEntry = {
  id: string;
  title: string;
  /** Replaces the title once the customer has declared a journey. */
  altTitle: string;
  description: string;
  icon: IconName;
  link: string;
  isDisabled: boolean;
};

/**
 * Returns one row or none. The application, a blocked card and the type of the card decide whether
 * the row exists; the remaining states only disable it. A card that isn't activated yet thus shows
 * the row, but greyed out through isDisabled.
 */
export const getCardDetailMore = (app: AppType, card: Card): MoreEntry[] =>
  app === 'PRI' && !isCardOpposed(card) && hasDeclarerVoyage(card.typeCarte.id)
    ? [
        {
          id: 'derogation-pays',
          title: CardDetailMoreLabels.DECLARER_VOYAGER,
          altTitle: 'Gérer ma déclaration de voyage à l’étranger',
          description: "Vous partez à l'étranger ? Dites-le nous pour éviter tout blocage de carte.",
          icon: 'international',
          link: declarerVoyage(card),
          isDisabled: isCardDisabled(card) || !card.activee,
        },
      ]
    : [];

/** `id` of the option to pay by credit. */
export const CREDIT_OPTION = 'option-credit';

/** Service of the card, with a link to more information. */
export type OptionEntry = Pick<
  CardDetailOptionProps,
  | 'title'
  | 'status'
  | 'statusLabel'
  | 'linkLabel'
  | 'linkKind'
  | 'hasMoreInfo'
  | 'moreInfoLabel'
  | 'isShadowVisible'
> & {
  id: string;
  imageSource: IconName;
  /**
   * Undefined if there is no page about the service. Rows built by option then have no linkLabel
   * either.
   */
  linkOnPress?: CardLink;
  /** Text that the information button of the row shows. */
  infoOnPress: string;
};

/**
 * What the list of services needs to know about a card. A missing flag counts as not subscribed,
 * so a caller may pass only what the bank sent.
 */
type OptionData = {
  optionCredit?: boolean;
  /**
   * Plain text rather than a fixed set of codes, so the list must cope with a code that it doesn't
   * know.
   */
  sansContact?: string;
  idPrestation?: string;
  numeroCarte?: string;
  cardTypeId: string;
  /**
   * In the 'PRI' application this only sets the state of the row. Elsewhere it also decides
   * whether the row exists.
   */
  topEcarteBleu?: boolean;
  topCryptoDynamique?: boolean;
  topCollectionBusiness?: boolean;
  topCollectionEntrepreneursBrevane?: boolean;
  topCollectionEntrepreneursEssoria?: boolean;
};

/**
 * Keeps state and wording together, so that a code can't get one without the other.
 */
type Contactless = Pick<OptionEntry, 'status' | 'statusLabel'>;

/**
 * Partial makes a lookup possibly undefined, which forces the caller to handle unknown codes. Both
 * codes for a change in progress share the status 'pending', which also switches on the extra
 * information in the row.
 */
const contactlessStates: Partial<Record<string, Contactless>> = {
  [SansContact.ACTIF]: { status: 'active', statusLabel: 'Actif' },
  [SansContact.INACTIF]: { status: 'inactive', statusLabel: 'Inactif' },
  [SansContact.EN_COURS_DE_DESACTIVATION]: { status: 'pending', statusLabel: 'En cours de désactivation' },
  [SansContact.EN_COURS_D_ACTIVATION]: { status: 'pending', statusLabel: "En cours d'activation" },
};

/** Returns the options of a card in their order, with the state of each. */
export const getCardDetailOptions = (app: AppType, data: OptionData): OptionEntry[] => {
  const { cardTypeId, sansContact, idPrestation, numeroCarte } = data;
  const { topEcarteBleu = false, topCryptoDynamique = false, topCollectionBusiness = false } = data;
  // Each name ends with a space because "souscrit" is appended directly. With both flags set, the
  // label reads "Brevan Essoria souscrit"; with neither, the text is empty, which also means that
  // the option isn't subscribed.
  const partners = [
    data.topCollectionEntrepreneursBrevane ? 'Brevan ' : '',
    data.topCollectionEntrepreneursEssoria ? 'Essoria ' : '',
  ].join('');

  /** Returns the row of an option. It has a link only if there is a page about the option. */
  const option = (
    source: OptionSource,
    isSubscribed: boolean,
    [labelOfSubscribed, labelOfOther]: readonly [string, string],
    entry: Pick<OptionEntry, 'id' | 'title' | 'imageSource' | 'infoOnPress'>,
  ): OptionEntry => {
    // Fetched before the row is built because the label depends on it: without an address, the &&
    // below leaves the label empty as well, so no link text appears that leads nowhere.
    const linkOnPress = getWebViewUrl({ app, source });
    return {
      ...entry,
      status: isSubscribed ? 'active' : 'inactive',
      statusLabel: isSubscribed ? 'Souscrit' : 'Non souscrit',
      linkKind: 'withIcon',
      linkLabel: linkOnPress && (isSubscribed ? labelOfSubscribed : labelOfOther),
      linkOnPress,
      isShadowVisible: true,
    };
  };
  // The first label is for customers who have the option, the second for the others. Swapping them
  // would invite subscribers to discover what they already have.
  const discover = [EN_SAVOIR_PLUS, DECOUVRIR] as const;
  // Collections follow the same rule on card types as the dynamic cryptogram. In the 'PRO'
  // application, a card with that row therefore shows both collections too; in any other
  // application it shows neither.
  const hasCollections = app === 'PRO' && hasOptionCryptoDynamiqueCollection(cardTypeId);
  // A code without an entry gives undefined. The row still appears then, as inactive and with an
  // empty label, so that no state is claimed.
  const contactless = contactlessStates[sansContact ?? ''];

  // The position in this array is the position on the screen, and a service that doesn't apply
  // leaves false in its place. The row for entrepreneurs sets statusLabel after the spread, since
  // it replaces the plain "Souscrit" with the names of the partners. The contactless row is
  // written out without option, because its address needs more data, its state has four values
  // instead of two, and its link has another style.
  const rows: (OptionEntry | false)[] = [
    hasOptionCredit(cardTypeId) &&
      option('credit', data.optionCredit ?? false, [EN_SAVOIR_PLUS, EN_SAVOIR_PLUS], {
        id: CREDIT_OPTION,
        title: 'Option Crédit',
        imageSource: 'OptionCredit',
        infoOnPress:
          'Pour régler vos achats et effectuer vos retraits, au comptant ou à crédit, directement sur les terminaux de paiement et les distributeurs automatiques en France.',
      }),
    (app === 'PRI' ? hasECarteBleue(cardTypeId) : topEcarteBleu) &&
      option('eCarte', topEcarteBleu, ['Voir détails', DECOUVRIR], {
        id: 'option-e-cb',
        title: 'Option\ne-Carte Bleue',
        imageSource: 'OptionE-cartebeue',
        infoOnPress:
          'Pour régler vos achats sur Internet encore plus sereinement grâce à un e-numéro éphémère.',
      }),
    hasOptionCryptoDynamiqueCollection(cardTypeId) &&
      option('cryptoDynamique', topCryptoDynamique, discover, {
        id: 'option-cypto-dynamique',
        title: 'Option crypto\ndynamique',
        imageSource: 'OptionCrypto',
        infoOnPress:
          'Une sécurité complémentaire pour votre carte bancaire et lors de vos paiements en ligne. Une technologie fiable et durable permet de changer automatiquement les chiffres de votre cryptogramme toutes les heures.\n\nL’option est incompatible avec les options Collection Entrepreneurs et Business class.',
      }),
    hasCollections &&
      option('collectionBusiness', topCollectionBusiness, discover, {
        id: 'option-collection-business-class',
        title: 'Option Collection\nBusiness class',
        imageSource: 'OptionCollecBusinessClass',
        infoOnPress:
          "Des services spécifiques exclusivement réservés pour vos voyages d'affaires.\n\nL’option est incompatible avec les options crypto dynamique et Collection Entrepreneurs.",
      }),
    hasCollections && {
      ...option('collectionEntrepreneurs', partners !== '', discover, {
        id: 'option-collection-entrepreneurs',
        title: 'Option Collection\nentrepreneurs',
        imageSource: 'OptionCollecEntrepreneurs',
        infoOnPress:
          "Soutenez concrètement les créateurs et repreneurs d'entreprises. À chaque paiement réalisé avec votre carte, 5 centimes d'euros sont versés par ZQ aux réseaux Brevane ou Essoria.\n\nL’option est incompatible avec les options crypto dynamique et Collection Business class.",
      }),
      statusLabel: partners ? `${partners}souscrit` : 'Non souscrit',
    },
    hasSansContact(cardTypeId) && {
      id: 'paiement-sans-contact',
      title: 'Paiement\nsans contact',
      imageSource: 'PaiementSansContact',
      status: contactless?.status ?? 'inactive',
      statusLabel: contactless?.statusLabel ?? '',
      linkKind: 'underscore',
      linkOnPress: getWebViewUrl({ app, source: 'sansContact', sansContact, idPrestation, numeroCarte }),
      hasMoreInfo: contactless?.status === 'pending',
      moreInfoLabel: "Pour finaliser votre demande, il vous suffira d'effectuer un retrait au distributeur",
      infoOnPress:
        "Pour régler très rapidement vos achats d'un montant inférieur ou égal à 50 € sans saisie du code secret. Contactez votre conseiller pour l'activation ou la désactivation du paiement sans contact.",
      isShadowVisible: false,
    },
  ];
  // Closes the gaps without changing the order. In the 'PRI' application, for example, both
  // collection rows are false and drop out here. The comparison also narrows the element type to
  // OptionEntry, as the return type requires.
  return rows.filter((row) => row !== false);
};
