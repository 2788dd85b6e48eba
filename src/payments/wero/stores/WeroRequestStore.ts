import { computed, makeObservable, observable } from 'mobx';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import type { RequestAccount, WeroPerson } from '../services/records';
import { TunnelStore, type Choices } from './TunnelStore';

type Items = Choices<WeroPerson, RequestAccount> & { generateQrCode?: boolean };

/** Choices for a request of money. */
export class WeroRequestStore extends TunnelStore<WeroPerson, RequestAccount> {
  /** True if the payer isn't named, but scans a QR code on the customer's phone. */
  generateQrCode = false;

  constructor() {
    super();
    makeObservable(this, { person: computed, generateQrCode: observable, nextTransferScreen: computed });
  }

  get person(): WeroPerson | null {
    return this.transmitter;
  }

  get nextTransferScreen(): RouteName {
    if (this.amount === null) {
      return Routes.WeroAmountRequest;
    }
    if (this.transmitter === null && !this.generateQrCode) {
      return Routes.WeroTransmitterContact;
    }
    return this.beneficiary === null ? Routes.WeroBeneficiaryAccount : Routes.WeroSummaryRequest;
  }

  /**
   * Stores choices and opens the next step. A request has either a payer or a QR code. If both are given, the
   * QR code wins.
   */
  override setItems({ generateQrCode, ...items }: Items, navigate: (route: RouteName) => void): void {
    if (generateQrCode !== undefined) {
      this.generateQrCode = generateQrCode;
      items.transmitter = null;
    } else if (items.transmitter !== undefined) {
      this.generateQrCode = false;
    }
    super.setItems(items, navigate);
  }

  override clear(): void {
    super.clear();
    this.generateQrCode = false;
  }
}
