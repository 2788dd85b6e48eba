import type { SyntheseProduit } from '@/accounts/prestation';

/** How full the gauge is, from 0 to 1. */
export const computRatioGauge = (balance = Number.NaN, low = Number.NaN, high = Number.NaN): number => {
  // No comparison holds for what is no number.
  if (!(low < high) || !(balance >= low)) {
    return 0;
  }
  return Math.min((balance - low) / (high - low), 1);
};

/** Each account's balance, under the id that the services of the gauge know it by. */
export const mappedSoldeByPrestationId = (
  groups: readonly Partial<SyntheseProduit>[],
): Partial<Record<string, number>> =>
  Object.fromEntries(
    groups
      .flatMap(({ prestations }) => prestations ?? [])
      .flatMap(({ idTechniquePourMobile, soldes }) =>
        idTechniquePourMobile && soldes ? [[idTechniquePourMobile, soldes.soldeTotal ?? 0]] : [],
      ),
  );
