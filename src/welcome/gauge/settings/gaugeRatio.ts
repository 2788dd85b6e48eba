import type { SyntheseProduit } from '@/accounts/prestation';

/** Returns how full the gauge is, from 0 to 1. */
export const computRatioGauge = (balance = Number.NaN, low = Number.NaN, high = Number.NaN): number => {
  // Negated comparisons also catch `NaN`, for which every comparison is false.
  if (!(low < high) || !(balance >= low)) {
    return 0;
  }
  return Math.min((balance - low) / (high - low), 1);
};

/**
 * Returns the balance of each account, by the id that the services of the gauge use. A balance without an
 * amount counts as 0.
 */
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
