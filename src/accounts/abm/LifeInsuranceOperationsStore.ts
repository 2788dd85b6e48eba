/*
 * Plugs the life-insurance requests into the base store, which does the paging and decryption. The
 * summary goes into the same field as the characteristics, so a reader of that field must accept
 * both shapes.
 */
import { ProductOperationsStore } from './ProductOperationsStore';
import type { ProductOperations } from './records';
import {
  fetchABMCharacteristics,
  fetchLifeInsuranceOperations,
  fetchLifeInsuranceSynthesisRequest,
} from './services';

/** Store for life-insurance contracts. */
export class LifeInsuranceOperationsStore extends ProductOperationsStore {
  /** Loads the summary of the contract into `decryptedCharacteristics`. */
  fetchLifeInsuranceSynthesis = async (): Promise<void> => {
    // Needs an earlier `setActivePrestation`. Without an id, nothing is requested.
    const id = this.currentIdPrestationTechnique;
    if (id) {
      await this.loadCharacteristics(() => fetchLifeInsuranceSynthesisRequest(id));
    }
  };

  protected requestPage(id: string, loaded: number) {
    return fetchLifeInsuranceOperations(id, loaded);
  }

  /**
   * Reads `caractURL` alone, not `caractUrlWP`. Without it, `loadCharacteristics` turns the
   * undefined into a TechnicalError.
   */
  protected requestCharacteristics({ caractURL }: ProductOperations) {
    return caractURL ? fetchABMCharacteristics(caractURL) : undefined;
  }
}
