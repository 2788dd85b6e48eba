import {
  DataStore,
  RequestService,
  decodeText,
  type EndpointDescriptor,
  type ServiceBuilder,
} from '@zq/core';
import type { CardDetailAnswer, CardListAnswer, CeilingsAnswer, NamedCard } from './model';
import { readCard, readCards, readCeilings } from './readCard';

/** Parameters that identify a card for a service. */
export type CardQuery = {
  b64e200_idPMTechnique?: string;
  b64e200_aliasCarte?: string;
  /** Passes of this card that the customer still has to validate in the phone's wallet. */
  an200_token?: string[];
  b64e200_numeroCarteTechnique?: string;
};

/** Pass in the phone's wallet that the customer still has to validate. */
export type PendingPass = { deviceAccountIdentifier: string; deviceName: string; passSerialNumber: string };

const HUB = '/icd/gkb/data/hub';
const get = (service: string) => ({ method: 'GET', endpoint: `${HUB}/${service}-authsec.json` }) as const;

/** Transport of the services for professionals, whatever the default of the builder is. */
const pro: Pick<EndpointDescriptor, 'fetch'> = { fetch: (request) => RequestService.fetch(request) };

export const buildCardHubService = (builder: ServiceBuilder) =>
  builder.build<void, CardListAnswer, CardListAnswer>(
    { ...get('getListeCartes'), lists: { donnees: [] } },
    undefined,
    readCards,
  );
export const buildCardDetailService = (builder: ServiceBuilder) =>
  builder.build<CardQuery, CardDetailAnswer, CardDetailAnswer>(
    { ...get('getDetailCarte'), lists: { donnees: {} } },
    undefined,
    readCard,
  );
export const buildPlafondCardService = (builder: ServiceBuilder) =>
  builder.build<CardQuery, CeilingsAnswer, CeilingsAnswer>(
    { ...get('getCapacitesCarte'), lists: { donnees: {} } },
    undefined,
    readCeilings,
  );
export const buildCardHubProService = (builder: ServiceBuilder) =>
  builder.build<void, CardListAnswer>({ ...get('getListeCartes'), ...pro });
export const buildCardDetailProService = (builder: ServiceBuilder) =>
  builder.build<CardQuery, CardDetailAnswer>({ ...get('getDetailCarte'), ...pro });

export const buildCardHubDataStore = (builder: ServiceBuilder) => new DataStore(buildCardHubService(builder));
export const buildCardDetailDataStore = (builder: ServiceBuilder) =>
  new DataStore(buildCardDetailService(builder));
export const buildPlafondCardDataStore = (builder: ServiceBuilder) =>
  new DataStore(buildPlafondCardService(builder));

/**
 * Returns the query for a card. A number in `caracURL` counts before the alias. A text that can't be decoded
 * is sent as it is.
 */
export const getServiceDetailParams = (
  card?: NamedCard,
  pendingPasses: readonly PendingPass[] = [],
): CardQuery => {
  if (!card) {
    return {};
  }
  const { caracURL, aliasCarte, numeroCarteTechnique = '' } = card;
  if (caracURL) {
    const [, number = ''] = /[?&]b64_numeroCarte=([^&]*)/.exec(caracURL) ?? [];
    return { b64e200_numeroCarteTechnique: decodeText(number) };
  }
  return aliasCarte
    ? {
        b64e200_aliasCarte: aliasCarte,
        an200_token: pendingPasses.map(({ deviceAccountIdentifier }) => deviceAccountIdentifier),
      }
    : { b64e200_numeroCarteTechnique: decodeText(numeroCarteTechnique) };
};

export const getServiceDetailParamsPro = (card?: NamedCard): CardQuery => {
  if (!card) {
    return {};
  }
  const { idPMTechnique = '', aliasCarte, numeroCarteTechnique } = card;
  return {
    b64e200_idPMTechnique: idPMTechnique,
    ...(aliasCarte
      ? { b64e200_aliasCarte: aliasCarte }
      : { b64e200_numeroCarteTechnique: numeroCarteTechnique }),
  };
};
