/** Types of debit of a card, as customers read them. */
export const TypeCarteDisplayed = {
  DEBIT_DIFFEREE: 'Débit différé',
  DEBIT_IMMEDIAT: 'Débit immédiat',
} as const;

/** Explanations of the rows in the characteristics of a bank savings plan. */
export const MessagesInfo = {
  TRAAP:
    "Taux de Rendement Actuariel Annuel Brut (TRAAB) calculé en fonction des versements effectués depuis l'ouverture du Plan Épargne Bancaire, arrêtés à ce jour et des versements libres et/ou programmés contractuellement prévus, hors éventuels versements libres à venir et/ou modification des versements programmés prévus en cours de vie du contrat.",
  TNAB: "Taux Nominal Annuel Brut (TNAB) garanti et fixe jusqu'au 8ème anniversaire sur le versement initial et sur tous les versements complémentaires réalisés pendant les 8 premières années, sous réserve de laisser ses fonds sur le plan pendant 8 ans.",
  CAPITAL_VERSE:
    "Cumul des versements effectués depuis l'ouverture du Plan Épargne Bancaire, arrêté au 1er janvier dernier.",
  INTERETS_EN_COURS_ACQUISITION:
    "Intérêts courus depuis la souscription jusqu'à la fin du mois précédent, sous réserve de laisser ses fonds sur le plan pendant 8 ans.",
  INTERETS_ACQUIS_SORTIE_ACQUISITION:
    'Intérêts définitivement acquis à la fin du mois précédent, en cas de sortie anticipée entrainant une minoration du taux de rémunération.',
  CAPITAL_VERSE_SITUATION_JANVIER:
    "Cumul des versements effectués depuis l'ouverture du Plan Épargne Bancaire, arrêtés au 1er janvier dernier.",
  INTERETS_EN_COURS_ACQUISITION__SITUATION_JANVIER:
    "Intérêts courus depuis la souscription jusqu'au 1er janvier dernier, sous réserve de laisser ses fonds sur le plan pendant 8 ans.",
  CAPITAL_VERSE_SITUATION_ANNIVERSAIRE:
    "Cumul des versements effectués depuis l'ouverture du Plan Épargne Bancaire, arrêtés à ce jour et des versements libres et/ou programmés contractuellement prévus, hors éventuels versements libres à venir et/ou modification des versements programmés prévus en cours de vie du contrat.",
  INTERETS_BRUTS_VERSES_ANNIVERSAIRE:
    "Intérêts calculés en fonction des versements effectués depuis l'ouverture du Plan Épargne Bancaire, arrêtés à ce jour et des versements libres et/ou programmés contractuellement prévus, hors éventuels versements libres à venir et/ou modification des versements programmés prévus en cours de vie du contrat.",
} as const;

/** Message shown if an operation could not be ticked. */
export const PointageInfo = {
  TITLE: "Votre demande n'a pas pu aboutir car le service est momentanément indisponible.",
  SUB_TITLE: 'Veuillez reéssayer ultérieurement.',
} as const;

/** Explanation of operations that are still in progress. */
export const InfoModalADate = {
  INFO_PARAGRAPHE_1:
    "Les opérations avec le pictogramme sablier sont celles que la banque peut afficher en temps réel. Les autres opérations que vous avez effectuées seront intégrées lorsqu'elles auront été comptabilisées.",
  INFO_PARAGRAPHE_2:
    "Lorsque vous effectuez un paiement dans un distributeur automatique de carburant, deux opérations peuvent être affichées en temps réel : au débit, le montant maximum autorisé et au crédit, le montant résultant de la différence entre ce montant et le montant réellement payé. Ces montants seront remplacés par le montant réellement payé lors de la comptabilisation de l'opération.",
  INFO_PARAGRAPHE_3:
    "Pour les opérations en devises, le montant affiché en temps réel est calculé en fonction du taux de change au moment de l'opération. Il sera ajusté au moment de la comptabilisation de l'opération et la ligne correspondante sera par conséquent corrigée.",
} as const;

/**
 * Explains operations that are planned but not yet carried out. The text promises that they leave
 * the indicative balance alone, so it has to agree with INFO_BULLE_SOLDE_INDICATIF, which lists
 * what that balance does include. According to both texts, a transfer of 50 € planned for tomorrow
 * leaves a balance of 200 € at 200 €. If the calculation ever takes planned operations into
 * account, both texts must change together. The typographic apostrophe in "n’impactent" needs no
 * escape, whereas a straight one would end the single-quoted string.
 */
export const INFO_MODAL_OPERATION_A_VENIR =
  'Ces opérations sont planifiées pour une exécution dans les prochains jours. Elles n’impactent pas le solde indicatif de votre compte.';

/**
 * Tells customers which operations the indicative balance is made of: booked ones, shown with the
 * icon of their category, and those in progress, shown with an hourglass. A payment of 30 € in
 * progress therefore already lowers a balance of 200 € to 170 €. The word "ci-dessous" ties the
 * text to a layout in which the list stands below the balance, so it stops being true if the list
 * moves. InfoModalADate describes the same hourglass in its first paragraph, so a new icon means
 * changing both texts.
 */
export const INFO_BULLE_SOLDE_INDICATIF =
  'Votre solde indicatif est calculé sur la base des opérations restituées dans la liste de vos opérations ci-dessous. Il intègre les opérations déjà comptabilisées (symbolisées par un pictogramme personnalisable indiquant leurs catégories) et les opérations en cours d’exécution (symbolisées par le pictogramme sablier).';

/** Texts about the tags of an operation. */
export const TagDico = {
  TITRE_TAGS_ASSOCIES: 'Tags associés :',
  MESSAGE_AUCUN_TAG: 'Aucun tag associé',
  MESSAGE_INJONCTION_TAG: 'taguer cette opération',
  MESSAGE_MODIFICATION_TAG: 'modifier ces tags associés',
  MESSAGE_NOTIFICATION_ACTION_SUCCESS: 'Votre action a bien été prise en compte !',
  MESSAGE_NOTIFICATION_ACTION_FAILURE: 'Votre action a échoué, veuillez réessayer.',
} as const;
