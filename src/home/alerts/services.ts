import { serviceBuilder, type CallOptions, type ServerAnswer } from '@zq/core';

export type NouvellesAlertes = {
  /** How many the customer has not seen announced yet. */
  compteur?: number | null;
  /** Where they lead: with the code "detail-alerte", to a single one. */
  message?: { code?: string | null; idAlerte?: number | null } | null;
};

export type Alerte = {
  idAlerte: number;
  descriptifCourtAlerte: string;
  /** The account or contract that it is about. */
  libellePrestation?: string | null;
  libelleCategTypeAlerte?: string | null;
  /** In milliseconds. */
  timestampDateEffetAlerte?: number | null;
  /** "PT_…" */
  pictoTypeAlerte?: string | null;
  /** "PC_…" */
  pictoCategTypeAlerte?: string | null;
};

export type AlertesNonLues = { listeAlertes: Alerte[] };

const DATA = '/icd/alerting/data';

export const fetchNouvellesAlertes = serviceBuilder.build<void, ServerAnswer<NouvellesAlertes>>({
  method: 'GET',
  endpoint: `${DATA}/ident-nouvellesalertes.json`,
});

const requestAlertesNonLues = serviceBuilder.build<
  { n10_nombre_alertes: number },
  ServerAnswer<AlertesNonLues>
>({
  method: 'GET',
  endpoint: `${DATA}/listalerts/alertesnonlues-authsec.json`,
  lists: { donnees: { listeAlertes: [] } },
});

/** Marks an alert as read. It has left the screen by then, so a message would read as being about something else. */
const requestModifierAlerteALue = serviceBuilder.build<{ n15_id_alerte: number }, ServerAnswer>({
  method: 'POST',
  endpoint: `${DATA}/listalerts/modifieralertealue-authsec.json`,
  handleFetchUIErrors: false,
});

/** The home screen has room for a few. */
export const fetchAlertesNonLues = (options?: CallOptions) =>
  requestAlertesNonLues({ n10_nombre_alertes: 5 }, options);

export const fetchModifierAlerteALue = (n15_id_alerte: number) =>
  requestModifierAlerteALue({ n15_id_alerte });
