/*
 * Holds the wording of pages as plain data and leaves the markup to `textPage`, which picks the
 * entries whose address before "#" equals the requested path. Each picked entry becomes a hidden
 * `article`, and a script at the end of the page shows the one that suits the current hash. The
 * script takes the first entry whose part from "#" on is a prefix of the hash, so the order of
 * entries decides: "#/parametrage" has to stand before "#/", which would match its hash too. The
 * imported contents are read once, when this module loads, and then serve every request.
 */
import { alertDetail, alertList } from '../alerts/pageContents';
import { cardForms } from '../cards/pageContents';
import { chooseBank, connectBank, otherOperations } from '../external/pageContents';
import { tagForm } from '../operations/tagForm';
import { weroPages } from '../wero/pageContents';
import type { Content } from './template';

/**
 * One place of a page. An address without "#" gives an empty place, which is a prefix of every
 * hash, so such an entry must come after the other places of its path: if "Messagerie" stood
 * before "Nouveau message", the hash "#/new-message" would open "Messagerie". All places of a path
 * are sent in one document, and hiding one doesn't take its content away. The contents of the
 * three places of `/icd/edo-operations/index-authsec.html` therefore share one set of element ids.
 * A content must not bring its own `article`, because the script counts each `article` as a place
 * and would hide it.
 */
export type PageText = {
  /**
   * Becomes the `h1` of the place, and through it the title of the document: the server can't see
   * the hash, so it sends the title of the first entry of the path, and the script then copies the
   * `h1` of the chosen place. For `/icd/dce-profil/index-authsec.html#/` the page arrives as
   * "Paramètres Wero" and turns into "Activer Wero". The script takes the first `h1` in the
   * `article`, so a heading inside `content`, which comes later, doesn't change the title.
   */
  title: string;
  /**
   * Fills a single paragraph between the heading and the list. Like the title, the points and the
   * labels of links, it is a plain string that `html` escapes, so a tag written here would show as
   * characters instead of taking effect. Markup belongs in `content`. The field is required, and
   * an empty string would still leave an empty paragraph in the page.
   */
  text: string;
  /**
   * Plain lines of a list, shown in the order of the array. `textPage` puts them into the same
   * `ul` as the links, with the points first, so an entry that has both shows one list. If the
   * field is left out, an empty array stands in for it. An entry with neither points nor links,
   * such as "Messagerie", still gets its `ul`, which is then empty.
   */
  points?: string[];
  /** Addresses of further pages, by the texts of their links. */
  links?: Record<string, string>;
  /** Form or list below the text. */
  content?: Content;
};

/**
 * Shared by the keys of the help pages and by the links of `/icd/pch/faq`, so that a link and the
 * page it opens can't drift apart. It must be declared before the table, whose template strings
 * are evaluated as soon as the module loads. It has no slash at its end because each use adds one,
 * and paths are compared exactly: a doubled or trailing slash would find no entry. The bare
 * address has no entry either, so `textPage` returns undefined for it. If two computed keys became
 * equal, the later entry would replace the earlier one without a sign, but keep its position.
 */
const HELP = '/services-en-ligne/aide-contact';

/**
 * Pages of the bank's sites, by their addresses. A place within a page stands behind "#". Without it, the
 * first place of the page opens.
 */
export const pageTexts: Record<string, PageText> = {
  // Accounts and operations
  '/icd/cbo/index-react-authsec.html#/parametrageComptes': {
    title: 'Paramétrer mes comptes',
    text: 'Choisissez le nom, l’ordre et la visibilité de vos comptes.',
    points: ['Renommer un compte', 'Changer l’ordre d’affichage', 'Masquer un compte de l’accueil'],
  },
  '/icd/cbo/index-react-authsec.html#/tags-operation': {
    title: 'Étiquettes de l’opération',
    text: 'Ajoutez vos propres étiquettes pour retrouver cette opération plus vite.',
    content: tagForm,
  },
  '/icd/cbo/index-react-authsec.html#/detail-compte-a-terme': {
    title: 'Détail du compte à terme',
    text: 'Les conditions de votre placement jusqu’à son échéance.',
    points: ['Capital garanti', 'Taux connu dès l’ouverture', 'Intérêts versés à l’échéance'],
  },
  '/icd/cbo/index-authsec.html#cbo/listebanques': {
    title: 'Ajouter une banque',
    text: 'Consultez ici vos comptes détenus dans d’autres banques.',
    points: [
      'Choisissez votre banque',
      'Identifiez-vous auprès d’elle',
      'Sélectionnez les comptes à afficher',
    ],
    content: chooseBank,
  },
  '/icd/cbo/index-authsec.html#cbo/ajouterBanque': {
    title: 'Comptes de ma banque',
    text: 'Identifiez-vous pour retrouver les comptes que vous y détenez.',
    content: connectBank,
  },
  '/icd/cbo/index-authsec.html#cbo/reauthDsp2App': {
    title: 'Renouveler mon accord',
    text: 'Votre banque vous demande de confirmer que vous nous laissez consulter vos comptes.',
    content: connectBank,
  },
  '/icd/dsp2/autorisation.html': {
    title: 'Autorisation de consultation',
    text: 'Confirmez auprès de votre banque que vos comptes peuvent être consultés ici.',
    content: connectBank,
  },
  '/icd/cbo/index-authsec.html#cbo/operationsCompteExterne': {
    title: 'Compte externe',
    text: 'Les dernières opérations de ce compte, transmises par votre autre banque.',
    content: otherOperations,
  },
  '/icd/gbi/index-gbi-authsec.html': {
    title: 'Gestion de budget',
    text: 'Vos dépenses du mois, rangées par catégorie.',
    points: ['Logement', 'Alimentation', 'Transports', 'Loisirs'],
  },
  '/icd/epe/index-authsec.html': {
    title: 'Documents',
    text: 'Vos relevés et documents, conservés pendant dix ans.',
    points: ['Relevés de compte', 'Relevés de frais', 'Imprimés fiscaux'],
  },
  '/icd/bwd/bwd-index.html': {
    title: 'Mon portefeuille',
    text: 'La valeur de vos titres à la dernière clôture.',
    points: ['Actions', 'Obligations', 'Fonds'],
  },
  '/icd/bwd/ident-bwd-index.html': {
    title: 'Bourse',
    text: 'Suivez les marchés et passez vos ordres.',
    points: ['Indices du jour', 'Mes valeurs suivies', 'Mes ordres en cours'],
  },
  '/icd/avd/index-authsec.html': {
    title: 'Mon assurance vie',
    text: 'La situation de votre contrat et les opérations possibles.',
    points: ['Faire un versement', 'Changer la répartition', 'Demander un rachat'],
  },
  '/sbm-mob/mob/sbm-rlv-detail-asv.html': {
    title: 'Assurance vie',
    text: 'La valeur de votre contrat et ses derniers mouvements.',
  },
  '/sbm-mob/mob/sbm-rlv-detail-avpat.html': {
    title: 'Avance patrimoine',
    text: 'Le montant utilisé et la réserve qui reste disponible.',
  },
  '/sbm-mob/mob/sbm-rlv-detail-cav.html': {
    title: 'Compte à vue',
    text: 'Les derniers mouvements de votre compte.',
  },
  '/sbm-mob/mob/sbm-rlv-detail-ers.html': {
    title: 'Épargne salariale',
    text: 'Vos avoirs et leurs dates de disponibilité.',
  },
  '/sbm-mob/mob/sbm-rlv-detail-pep.html': {
    title: 'Plan d’épargne populaire',
    text: 'Le capital de votre plan et les intérêts acquis.',
  },
  '/sbm-mob/mob/sbm-rlv-detail-assurno.html': {
    title: 'Contrat d’assurance',
    text: 'Vos garanties et la prochaine échéance.',
  },

  // Transfers, debits and Wero
  '/icd/vupri/index-authsec.html#/acquisition/international': {
    title: 'Virement international',
    text: 'Envoyez de l’argent hors de la zone SEPA, dans la devise de votre choix.',
    points: ['Le compte à débiter', 'Le pays et la devise', 'Le bénéficiaire'],
  },
  '/icd/vupri/index-authsec.html#/suivi/international/list': {
    title: 'Suivi des virements internationaux',
    text: 'Vous n’avez aucun virement international en cours.',
  },
  '/icd/vupri/index-authsec.html#/ceiling/request': {
    title: 'Augmenter mon plafond',
    text: 'Demandez un plafond de virement plus élevé, pour une durée limitée.',
  },
  '/icd/vupri/suivi.html': {
    title: 'Suivi des virements',
    text: 'Vos virements à venir et ceux des trois derniers mois.',
  },
  '/icd/vupri/virement.html': {
    title: 'Virement',
    text: 'Choisissez le compte à débiter, puis le bénéficiaire.',
  },
  '/sbm-mob/mob/sbm-ajout-de-tiers-inter.html': {
    title: 'Ajouter un bénéficiaire étranger',
    text: 'Munissez-vous de son numéro de compte et du code BIC de sa banque.',
  },
  '/icd/gpp-prelevements/index-authsec.html': {
    title: 'Prélèvements',
    text: 'Les organismes qui prélèvent votre compte, et ce que vous leur avez autorisé.',
    points: ['Prochains prélèvements', 'Organismes autorisés', 'Organismes refusés'],
  },
  '/icd/gpp-ido/index-authsec.html': {
    title: 'Changer de domiciliation',
    text: 'Nous prévenons pour vous les organismes qui versent ou prélèvent sur votre ancien compte.',
  },
  '/icd/dce-profil/index-authsec.html#/parametrage': {
    title: 'Paramètres Wero',
    text: 'Le compte et le numéro de téléphone qui servent à vos paiements Wero.',
    points: ['Compte associé', 'Numéro de téléphone', 'Se désinscrire'],
    content: weroPages.settings,
  },
  '/icd/dce-profil/index-authsec.html#/': {
    title: 'Activer Wero',
    text: 'Recevez et envoyez de l’argent avec un simple numéro de téléphone.',
    points: ['Choisissez un compte', 'Confirmez votre numéro', 'C’est prêt'],
    content: weroPages.enrolment,
  },
  '/icd/edo-operations/index-authsec.html#/operations/demandes': {
    title: 'Demandes d’argent',
    text: 'Les demandes que vous avez reçues et envoyées.',
    content: weroPages.requests,
  },
  '/icd/edo-operations/index-authsec.html#/operations/paiements': {
    title: 'Paiement Wero',
    text: 'Le détail de ce paiement.',
    content: weroPages.payments,
  },
  '/icd/edo-operations/index-authsec.html#/': {
    title: 'Mes opérations Wero',
    text: 'Vos paiements et vos demandes des treize derniers mois.',
    content: weroPages.all,
  },

  // Cards
  '/icd/gkb/dec-authsec.html': {
    title: 'Plafonds de ma carte',
    text: 'Modifiez vos plafonds de paiement et de retrait, pour toujours ou pour quelques jours.',
    content: cardForms.ceiling,
  },
  '/icd/crtes/crtes-plafond-paiement.html': {
    title: 'Plafond de paiement',
    text: 'Choisissez le montant que votre carte peut payer en trente jours.',
    content: cardForms.paymentCeiling,
  },
  '/icd/crtes/crtes-plafond-retrait.html': {
    title: 'Plafond de retrait',
    text: 'Choisissez le montant que vous pouvez retirer en sept jours.',
    content: cardForms.withdrawalCeiling,
  },
  '/icd/gkb/blocage-carte-authsec.html': {
    title: 'Verrouiller ma carte',
    text: 'Votre carte est égarée ? Verrouillez-la, puis déverrouillez-la dès que vous l’avez retrouvée.',
    content: cardForms.lock,
  },
  '/icd/gkb/opposition-carte-authsec.html': {
    title: 'Faire opposition',
    text: 'Carte perdue, volée ou utilisée sans votre accord : l’opposition est immédiate et définitive.',
    points: ['Choisissez la carte', 'Indiquez le motif', 'Commandez la nouvelle carte'],
    content: cardForms.oppose,
  },
  '/icd/gkb/activation-carte-authsec.html': {
    title: 'Activer ma carte',
    text: 'Votre nouvelle carte fonctionne dès que vous l’avez activée.',
    content: cardForms.activate,
  },
  '/icd/gkb/derogation-carte-authsec.html': {
    title: 'Déclaration de voyage',
    text: 'Dites-nous où vous partez : votre carte y fonctionnera.',
    content: cardForms.travel,
  },
  '/icd/gkb/demat-code-pin-authsec.html': {
    title: 'Mon code secret',
    text: 'Le code de votre carte s’affiche quelques secondes, à l’abri des regards.',
  },
  '/icd/gkb/parametrage-carte-authsec.html': {
    title: 'Paramètres de ma carte',
    text: 'Choisissez où et comment votre carte peut payer.',
    points: ['Paiements sur Internet', 'Paiements à l’étranger', 'Retraits'],
  },
  '/icd/gkb/hub-cartes-virtuelles-authsec.html': {
    title: 'Mes e-Cartes',
    text: 'Un numéro de carte pour un seul achat en ligne.',
  },
  '/icd/sfo/catalogue-collection-authsec.html': {
    title: 'Carte Collection',
    text: 'Donnez un nouveau visuel à votre carte.',
  },
  '/icd/olc/dispatch-authsec.html': {
    title: 'Réclamation carte',
    text: 'Signalez un paiement que vous ne reconnaissez pas.',
  },
  '/comptes-banque/cartes-bancaires': {
    title: 'Nos cartes bancaires',
    text: 'Trouvez la carte qui convient à vos habitudes.',
    points: ['À débit immédiat', 'À débit différé', 'Pour les voyages'],
  },
  '/ouvrir-compte-bancaire-en-ligne/mesura': {
    title: 'Découvrir nos cartes',
    text: 'Une offre à composer vous-même, avec la carte de votre choix.',
  },
  '/ouvrir-compte-bancaire-en-ligne/moyens-paiement/personnaliser-carte-bancaire': {
    title: 'Personnaliser ma carte',
    text: 'Choisissez une image parmi les nôtres, ou envoyez la vôtre.',
  },

  // Savings, loans, insurance and wealth
  '/icd/eep/restitution-epargne-authsec.html': {
    title: 'Épargner',
    text: 'Votre épargne en un coup d’œil, et de quoi la faire grandir.',
    points: ['Livrets', 'Assurance vie', 'Retraite'],
  },
  '/epargner-placer-son-argent/nos-offres/livrets-epargne/livrets-jeunes-mineurs/livret-a-enfant-mineur': {
    title: 'Livret A pour un enfant',
    text: 'Une épargne disponible et sans risque, dès la naissance.',
    points: ['À partir de 10 €', 'Intérêts non imposables', 'Un seul livret par enfant'],
  },
  '/pri/statiques_partenaires/themes/defaut/studio_webviews/appli_r3_mobile/catalogue/pel.html': {
    title: 'Plan d’épargne logement',
    text: 'Préparez un projet immobilier avec un taux garanti.',
    points: ['Un versement régulier', 'Un prêt à taux connu d’avance'],
  },
  '/icd/espaces-thematiques/index-authsec.html#/accueil': {
    title: 'Emprunter',
    text: 'Un projet ? Estimez votre mensualité et faites votre demande en ligne.',
    points: ['Crédit à la consommation', 'Prêt immobilier', 'Crédit renouvelable'],
  },
  '/icd/espaces-thematiques/index-authsec.html#/detail-credit-renouvelable-fluvia': {
    title: 'Crédit renouvelable Fluvia',
    text: 'Le montant utilisé, la réserve disponible et votre prochaine mensualité.',
  },
  '/icd/assup/index-new-assup-authsec.html': {
    title: 'Assurer',
    text: 'Vos contrats, vos garanties et vos démarches en cas de sinistre.',
    points: ['Habitation', 'Automobile', 'Santé et prévoyance'],
  },
  '/icd/rcd/rcd-index.html': {
    title: 'Gestion conseil',
    text: 'Les propositions de votre conseiller pour votre portefeuille.',
  },
  '/icd/tor/tor-gsm-index.html': {
    title: 'Gestion déléguée',
    text: 'Nos gérants suivent votre portefeuille selon le profil que vous avez choisi.',
  },
  '/icd/acx/acx-index.html': {
    title: 'Tallyon',
    text: 'Tous vos comptes et placements sur une seule page.',
  },
  '/icd/acx/acx-index-wealth.html': {
    title: 'Patrimoine',
    text: 'La répartition de votre patrimoine financier et immobilier.',
  },
  '/fr/actualites/pelagio/': {
    title: 'Pelagio',
    text: 'L’actualité de notre offre de banque privée.',
  },
  '/icd/pad/parrainage.html': {
    title: 'Parrainage',
    text: 'Recommandez votre banque à un proche : vous êtes récompensés tous les deux.',
  },
  '/icd/fwp/index-authsec.html': {
    title: 'JOVIX',
    text: 'Vos avantages auprès de nos partenaires.',
  },
  '/services-en-ligne/partenaires/carbo': {
    title: 'Mon empreinte carbone',
    text: 'Une estimation des émissions liées à vos dépenses, et des idées pour les réduire.',
  },
  '/': {
    title: 'Mon Velbrio',
    text: 'Estimez votre future retraite et préparez-la à votre rythme.',
  },

  // Contact and help
  '/icd/pch/faq': {
    title: 'Comment pouvons-nous vous aider ?',
    text: 'Choisissez un thème.',
    links: {
      'Comptes bancaires': `${HELP}/comptes-bancaires`,
      'Moyens de paiement': `${HELP}/moyens-de-paiement`,
      'Espace client et sécurité': `${HELP}/espace-client-securite`,
      Urgences: `${HELP}/urgences`,
    },
  },
  [`${HELP}/comptes-bancaires`]: {
    title: 'Comptes bancaires',
    text: 'Ouvrir, gérer ou fermer un compte.',
    points: ['Trouver mon RIB', 'Changer d’adresse', 'Fermer un compte'],
  },
  [`${HELP}/moyens-de-paiement`]: {
    title: 'Moyens de paiement',
    text: 'Tout sur vos cartes, vos chèques et vos virements.',
    points: ['Ma carte est refusée', 'Commander un chéquier', 'Annuler un virement'],
  },
  [`${HELP}/espace-client-securite`]: {
    title: 'Espace client et sécurité',
    text: 'Nous ne vous demandons jamais votre code secret, ni par téléphone ni par message.',
    links: { 'Mes codes d’accès': '/securite/code-client-et-code-secret' },
  },
  [`${HELP}/urgences`]: {
    title: 'Urgences',
    text: 'Carte perdue ou volée, chèque volé, fraude : agissez sans attendre, 24 heures sur 24.',
  },
  [`${HELP}/assurance`]: {
    title: 'Assurance',
    text: 'Déclarer un sinistre, modifier un contrat ou obtenir une attestation.',
  },
  [`${HELP}/epargne`]: {
    title: 'Épargne',
    text: 'Versements, retraits et fiscalité de vos placements.',
  },
  [`${HELP}/credit`]: {
    title: 'Crédit',
    text: 'Suivre une demande, moduler une mensualité ou rembourser plus tôt.',
  },
  '/icd/mcd/index-authsec.html#/new-message': {
    title: 'Nouveau message',
    text: 'Écrivez à votre conseiller : il vous répond sous deux jours ouvrés.',
  },
  '/icd/mcd/index-authsec.html': {
    title: 'Messagerie',
    text: 'Vous n’avez aucun nouveau message.',
  },
  '/icd/rvd_rva/restitution_rdv/index-authsec.html': {
    title: 'Mes rendez-vous',
    text: 'Rencontrez votre conseiller en agence, par téléphone ou en vidéo.',
  },
  '/sbm-mob/mob/sbm-conseiller.html': {
    title: 'Mon conseiller',
    text: 'Les coordonnées de votre conseiller et les horaires de votre agence.',
  },
  '/banque-assurance/': {
    title: 'Trouver une agence',
    text: 'Cherchez par ville ou par code postal.',
  },
  '/icd/signature/signature-index.html': {
    title: 'Mes demandes',
    text: 'Vous n’avez aucun document à signer.',
  },
  '/icd/alerting/fil-alertes.html#fil-alertes/detail': {
    title: 'Notification',
    text: 'Vous avez demandé à en être prévenu.',
    content: alertDetail,
  },
  '/icd/alerting/fil-alertes.html#parametrage': {
    title: 'Mes notifications',
    text: 'Choisissez ce dont vous voulez être prévenu.',
    points: ['Solde de mes comptes', 'Opérations par carte', 'Messages de mon conseiller'],
  },
  '/icd/alerting/fil-alertes.html#fil-alertes': {
    title: 'Notifications',
    text: 'Vos notifications des trente derniers jours.',
    content: alertList,
  },
  '/icd/alerting/parametrage.html': {
    title: 'Gérer les notifications',
    text: 'Choisissez ce dont vous voulez être prévenu, et comment.',
    points: ['Notification', 'SMS', 'E-mail'],
  },
  '/services-en-ligne/contestation-reclamation': {
    title: 'Contestation et réclamation',
    text: 'Dites-nous ce qui ne va pas : nous accusons réception sous dix jours ouvrés.',
  },
  '/services-en-ligne/resiliationprestation': {
    title: 'Demande de résiliation',
    text: 'Choisissez le contrat ou le service que vous souhaitez résilier.',
  },
  '/icd/mon-avis/myfeedback-public': {
    title: 'Signaler un problème',
    text: 'Décrivez ce que vous faisiez et ce qui s’est passé.',
  },

  // Profile, consents and secure phone
  '/icd/mpl/index-coordonnees-authsec.html': {
    title: 'Mes coordonnées',
    text: 'Votre adresse, votre téléphone et votre e-mail.',
  },
  '/icd/mpl/index-identite-authsec.html': {
    title: 'Ma situation',
    text: 'Votre identité, votre situation familiale et professionnelle.',
  },
  '/icd/acf/index-authsec.html': {
    title: 'Résidence fiscale',
    text: 'Confirmez le pays dans lequel vous déclarez vos revenus.',
  },
  '/icd/gdpr/gdpr-gestion-donnees-personnelles.html': {
    title: 'Données personnelles',
    text: 'Consultez les données que nous conservons, et exercez vos droits.',
  },
  '/icd/gdpr/gdpr-gestion-consentements.html': {
    title: 'Exprimez vos consentements',
    text: 'Décidez de l’usage que nous faisons de vos données.',
  },
  '/swm/swm-dts.html': {
    title: 'Votre numéro de téléphone',
    text: 'Ce numéro reçoit les codes qui protègent vos opérations sensibles.',
  },
  '/swm/swm-reattribution.html': {
    title: 'Nouveau code secret',
    text: 'Munissez-vous de votre code client et de votre téléphone : vous recevrez un code par SMS.',
  },
  '/swm/swm-restitution.html': {
    title: 'Retrouver mon code client',
    text: 'Il figure sur vos relevés de compte. Vous pouvez aussi le recevoir par SMS.',
    links: { 'Code secret oublié': '/swm/swm-reattribution.html?enseigne=zq' },
  },
  '/securite/code-client-et-code-secret': {
    title: 'Code client et code secret',
    text: 'Gardez votre code secret pour vous, et changez-le au moindre doute.',
    points: ['Évitez votre date de naissance', 'Ne l’écrivez nulle part', 'Ne le donnez à personne'],
  },
  '/services-en-ligne/banque-d-origine': {
    title: 'Votre banque d’origine',
    text: 'Indiquez votre ancienne banque pour retrouver votre code client.',
  },
  '/gbi-web/mob/gbi-edd-accueil.html': {
    title: 'Mon épargne automatique',
    text: 'Mettez de l’argent de côté sans y penser.',
  },
  '/gbi-web/mob/gbi-edd-param.html': {
    title: 'Régler mon épargne automatique',
    text: 'Choisissez le montant et le rythme.',
  },
  '/gbi-web/mob/gbi-edd-premier-acces.html': {
    title: 'Découvrir l’épargne automatique',
    text: 'Trois minutes suffisent pour commencer.',
  },

  // The public website
  '/ouvrir-compte-bancaire-en-ligne': {
    title: 'Ouvrir un compte',
    text: 'Ouvrez votre compte en ligne en quelques minutes.',
    points: ['Une pièce d’identité', 'Un justificatif de domicile', 'Un premier versement'],
  },
  '/icd/eprpri/index-authsec.html': {
    title: 'Demande en agence',
    text: 'Retrouvez la demande que vous avez commencée en agence.',
  },
  '/EERAD/s/connexion-eerad': {
    title: 'Finaliser ma demande',
    text: 'Identifiez-vous pour reprendre la demande que vous avez commencée en ligne.',
  },
  '/EERAD/s/': {
    title: 'Demander un compte',
    text: 'Ouvrez votre compte en ligne en quelques minutes.',
  },
  '/pri/static/statiques_partenaires/themes/defaut/studio_webviews/appli_r3_mobile/a_propos.html': {
    title: 'À propos',
    text: 'L’application de votre banque, pour Android et iOS.',
  },
  '/applimobile/nouveautes-app': {
    title: 'Nouveautés',
    text: 'Ce qui change dans cette version.',
    points: ['Un accueil à votre image', 'La recherche dans vos opérations'],
  },
  '/informations-mentions-legales': {
    title: 'Mentions légales',
    text: 'L’éditeur de l’application, son hébergement et vos droits.',
  },
  '/accessibilitenumerique': {
    title: 'Déclaration d’accessibilité',
    text: 'Nous voulons que chacun puisse se servir de l’application. Signalez-nous ce qui vous gêne.',
  },
  '/charte-cookies-zorvan': {
    title: 'Charte cookies',
    text: 'À quoi servent les cookies, et comment changer votre choix.',
  },
};
