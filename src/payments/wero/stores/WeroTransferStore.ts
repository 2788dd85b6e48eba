/*
 * Derives the next step of a payment from the choices that the shared tunnel store holds. The
 * customer's account is the transmitter here and the person paid is the beneficiary, the reverse
 * of a request.
 */
import { computed, makeObservable } from 'mobx';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import type { DebitAccount, WeroPerson } from '../services/records';
import { TunnelStore } from './TunnelStore';

/** Choices for a payment. */
export class WeroTransferStore extends TunnelStore<DebitAccount, WeroPerson> {
  constructor() {
    super();
    // The base constructor has already made the fields observable, so this adds only the getters
    // declared here.
    makeObservable(this, { person: computed, nextTransferScreen: computed });
  }

  get person(): WeroPerson | null {
    return this.beneficiary;
  }

  get nextTransferScreen(): RouteName {
    if (this.amount === null) {
      return Routes.WeroAmount;
    }
    if (this.transmitter === null) {
      return Routes.WeroEmetteur;
    }
    return this.beneficiary === null ? Routes.WeroBeneficiaryContact : Routes.WeroSummary;
  }

  /** Chooses the account for a customer who has only one. */
  setDefaultTransmitter = (transmitter: DebitAccount): void => this.setTransmitter(transmitter);
}
