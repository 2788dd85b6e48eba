/*
 * Builds two constant tables of analytics fields, one for presses and one for screens and pop-ins,
 * and sends nothing itself. Each `rows` call takes the fields common to a group, then the event
 * keys with the fields particular to them. The results are spread into one flat object, so a key
 * repeated in a later group would silently replace the earlier entry. Text between two dollar
 * signs names a value that has to come from the caller when the event is tracked.
 */
import { rows } from './rows';

/**
 * `as const` keeps the exact text in the type. `PlaceholdersIn` in eventValues.ts can take the
 * name `nombreProfils` out of the literal '$nombreProfils$', but from a plain `string` it gets
 * `never`, and the compiler would no longer ask for the value.
 */
const shared = {
  page_category_1: '$emplacement$',
  page_category_2: 'multi-profil',
  page_field_1: '$nombreProfils$',
} as const;
/**
 * The `toaster_click` group spreads `shared` instead of this, so a `page_type` there comes from
 * the single row, and a change here doesn't reach it.
 */
const page = { ...shared, page_type: 'gestion-ecran' } as const;
/**
 * Kept apart from `shared` because only some events carry both values. Spreading it into a row
 * adds two placeholders to fill, `estDernierProfilUtilise` and `estEnroleOOB`.
 * POPIN_CONFIRM_DELETE_PROFILE writes out `page_field_3` alone, so a renamed placeholder has to be
 * changed there too.
 */
const lastUse = { page_field_2: '$estDernierProfilUtilise$', page_field_3: '$estEnroleOOB$' } as const;

/** Events for presses on the screens for the customer's profiles. */
export const multiProfileClickEvents = {
  ...rows(
    { ...page, event: 'navigation_click', page_name: 'liste-profils' },
    {
      AddNewProfile: { event_name: 'clic-sur-ajouter-un-profil' },
      ProfileTile: { event_name: 'clic-sur-profil', ...lastUse },
      RenameProfile: { event_name: 'clic-sur-renommer-un-profil' },
      ProfileToRename: { event_name: 'clic-sur-profil', page_category_3: 'modification-libelle-profil' },
      DeleteProfile: { event_name: 'clic-sur-supprimer-un-profil', page_category_3: '' },
      DeleteSelectedProfile: { event_name: 'clic-sur-supprimer', page_category_3: 'suppression-profil' },
      CancelDeleteProfile: { event_name: 'clic-sur-annuler', page_category_3: 'suppression-profil' },
    },
  ),
  ...rows(
    { ...page, event: 'navigation_click', page_name: 'saisie-libelle-profil' },
    {
      CancelRenameProfile: { event_name: 'clic-sur-annuler', page_category_3: 'modification-libelle-profil' },
      ConfirmRenameProfile: {
        event_name: 'clic-sur-valider',
        page_category_3: 'modification-libelle-profil',
      },
      ConfirmAddProfile: { event_name: 'clic-sur-ajouter', page_category_3: 'ajout-profil' },
      CancelAddProfile: { event_name: 'clic-sur-annuler', page_category_3: 'ajout-profil' },
    },
  ),
  ...rows(
    {
      ...shared,
      ...lastUse,
      event: 'toaster_click',
      page_category_3: 'suppression-profil',
      page_name: 'suppression-profil',
    },
    {
      UnableToDeleteProfile: {
        event_name: 'erreur-suppression-profil-avec-vigilo::clic-sur-annuler',
        page_type: 'gestion-ecran',
      },
      FinalConfirmDeleteProfile: {
        event_name: 'demande-confirmation-suppression::clic-sur-$buttonLabel$',
        page_type: 'gestion-ecran',
      },
      CrossCloseUnableToDeleteProfilePopin: {
        event_name: 'demande-confirmation-suppression::clic-sur-fermer',
      },
      CrossCloseDeletePopin: {
        event_name: 'demande-confirmation-suppression::clic-sur-fermer',
        page_type: 'gestion-ecran',
      },
    },
  ),
};

/** Events for the screens and pop-ins for the customer's profiles. */
export const multiProfileScreenEvents = {
  ...rows(
    { ...page, event: 'screen', page_name: 'liste-profils' },
    {
      PROFILE_LIST_BEFORE_GAUGE: {},
      DELETE_PROFILE: { page_category_3: 'suppression-profil' },
      RENAME_PROFILE: { page_category_3: 'modification-libelle-profil' },
    },
  ),
  ...rows(
    { ...page, event: 'screen', page_name: 'saisie-libelle-profil' },
    {
      ADD_PROFILE: { page_category_3: 'ajout-profil' },
      RENAME_PROFILE_EDITION: { page_category_3: 'modification-libelle-profil' },
    },
  ),
  ...rows(
    { ...page, event: 'toaster_page', page_category_3: 'suppression-profil', page_name: 'liste-profils' },
    {
      POPIN_UNABLE_TO_DELETE_PROFILE_OOB: { event_name: 'erreur-suppression-profil-avec-vigilo', ...lastUse },
      POPIN_CONFIRM_DELETE_PROFILE: {
        event_name: 'demande-confirmation-suppression',
        page_field_3: '$estEnroleOOB$',
      },
    },
  ),
  ...rows(
    {
      ...page,
      event: 'popin_page',
      event_name: 'erreur-saisie-libelle-profil',
      page_name: 'saisie-libelle-profil',
    },
    {
      POPIN_ADD_PROFILE_DUPLICATED_LABEL: { page_category_3: 'ajout-profil' },
      POPIN_RENAME_PROFILE_DUPLICATED_LABEL: { page_category_3: 'modification-libelle-profil' },
    },
  ),
};
