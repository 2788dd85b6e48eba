import { serviceBuilder, type CallOptions, type ServerAnswer } from '@zq/core';

export type NouvellesAlertes = {
  /** Number of alerts that are new to the customer. */
  compteur?: number | null;
  /** Place to which the bell leads. With the code "detail-alerte", this is a single alert. */
  message?: { code?: string | null; idAlerte?: number | null } | null;
};

export type Alerte = {
  idAlerte: number;
  descriptifCourtAlerte?: string | null;
  /** Name of the account or contract that the alert is about. */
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

/**
 * Marks an alert as read. A failure shows no message: the alert has already disappeared, so customers would
 * take the message for something else.
 */
const requestModifierAlerteALue = serviceBuilder.build<{ n15_id_alerte: number }, ServerAnswer>({
  method: 'POST',
  endpoint: `${DATA}/listalerts/modifieralertealue-authsec.json`,
  handleFetchUIErrors: false,
});

/** Fetches at most five alerts, because the home page has no room for more. */
export const fetchAlertesNonLues = (options?: CallOptions) =>
  requestAlertesNonLues({ n10_nombre_alertes: 5 }, options);

export const fetchModifierAlerteALue = (n15_id_alerte: number) =>
  requestModifierAlerteALue({ n15_id_alerte });
