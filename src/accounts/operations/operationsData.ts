/*
 * Turns the bank's answers about booked and future operations into the data for their lists. Both
 * selectors group records into day sections, whose models are created only when `data` is read,
 * and use euros if no currency is sent. Missing operations give no sections. Ticks are counted on
 * the raw records, so that counting creates no models.
 */
import {
  mapOperationDTOtoOperationModel,
  mapOperationFutureDTOtoOperationModel,
  mapOperationsSectionByDate,
} from './models';
import {
  SourceOperation,
  type Devise,
  type OperationsCourantesAnswer,
  type OperationsFuturesAnswer,
} from './records';

/** Used if the bank sends no currency. */
const EUROS: Devise = { nomDevise: 'EUR' };

/** Returns a function that selects the data for the list of booked operations. */
export const selectOperationsData =
  (groupeProduit?: string) =>
  ({ donnees }: OperationsCourantesAnswer) => ({
    groupeProduit,
    compteurOpeTagged: donnees.operations?.operations?.filter(({ tagged }) => tagged).length ?? 0,
    devise: donnees.devise ?? EUROS,
    operationType: donnees.operationType ?? SourceOperation.GTC,
    operationsSectionByDate: mapOperationsSectionByDate(
      donnees.operations?.operations,
      'dateOpe',
      mapOperationDTOtoOperationModel,
    ),
    soldePrestationAssociee: donnees.soldePrestationAssociee,
    prestationAssocieIsCavTempsReel: donnees.prestationAssocieIsCavTempsReel,
    recapitulatifCompte: donnees.recapitulatifCompte,
  });

/**
 * Derived from the inner function's result, so a field added to the selector appears here without
 * a second edit.
 */
export type OperationsData = ReturnType<ReturnType<typeof selectOperationsData>>;

/** Selects the data for the list of future operations. */
export const selectOperationFuturesData = ({ donnees }: OperationsFuturesAnswer) => ({
  devise: donnees.devise ?? EUROS,
  soldeTotalOperations: donnees.soldeTotalOperations,
  operationsFutureSectionByDate: mapOperationsSectionByDate(
    donnees.operations?.operations,
    'dateEcheance',
    mapOperationFutureDTOtoOperationModel,
  ),
});

export type OperationFuturesData = ReturnType<typeof selectOperationFuturesData>;
