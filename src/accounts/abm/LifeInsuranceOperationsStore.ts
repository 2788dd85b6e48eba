import { ProductOperationsStore } from './ProductOperationsStore';
import type { ProductOperations } from './records';
import {
  fetchABMCharacteristics,
  fetchLifeInsuranceOperations,
  fetchLifeInsuranceSynthesisRequest,
} from './services';

/** Life-insurance contracts. */
export class LifeInsuranceOperationsStore extends ProductOperationsStore {
  /** In the place of the characteristics. */
  fetchLifeInsuranceSynthesis = async (): Promise<void> => {
    const id = this.currentIdPrestationTechnique;
    if (id) {
      await this.loadCharacteristics(() => fetchLifeInsuranceSynthesisRequest(id));
    }
  };

  protected requestPage(id: string, loaded: number) {
    return fetchLifeInsuranceOperations(id, loaded);
  }

  protected requestCharacteristics({ caractURL }: ProductOperations) {
    return caractURL ? fetchABMCharacteristics(caractURL) : undefined;
  }
}
