import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import type { RequestAccount, WeroMessage, WeroPerson } from '../services/records';
import { SingleRun } from './SingleRun';
import { toAmountText, toWeroMessage, type Tunnel } from './tunnelValues';

type Items = {
  amount?: string | null;
  transmitter?: WeroPerson | null;
  beneficiary?: RequestAccount | null;
  weroMessage?: WeroMessage | null;
  generateQrCode?: boolean;
};

/** What the customer asks for, and of whom. */
export class WeroRequestStore implements Tunnel {
  readonly sending = new SingleRun();
  /** Who is to pay. */
  transmitter: WeroPerson | null = null;
  beneficiary: RequestAccount | null = null;
  /** In euros, with a point before the cents. */
  amount: string | null = null;
  weroMessage: WeroMessage | null = null;
  /** Whoever pays stands beside the customer, and scans a code. */
  generateQrCode = false;

  constructor() {
    makeObservable(this, {
      transmitter: observableRef,
      beneficiary: observableRef,
      amount: observable,
      weroMessage: observableRef,
      person: computed,
      generateQrCode: observable,
      nextTransferScreen: computed,
      setTransmitter: action,
      setBeneficiary: action,
      setAmount: action,
      setWeroMessage: action,
      setItems: action,
      clear: action,
    });
  }

  get person(): WeroPerson | null {
    return this.transmitter;
  }

  /** The first choice that is missing; the message is no step. */
  get nextTransferScreen(): RouteName {
    if (this.amount === null) {
      return Routes.WeroAmountRequest;
    }
    if (this.transmitter === null && !this.generateQrCode) {
      return Routes.WeroTransmitterContact;
    }
    return this.beneficiary === null ? Routes.WeroBeneficiaryAccount : Routes.WeroSummaryRequest;
  }

  setTransmitter = (transmitter: WeroPerson | null): void => {
    this.transmitter = transmitter;
  };

  setBeneficiary = (beneficiary: RequestAccount | null): void => {
    this.beneficiary = beneficiary;
  };

  setAmount = (amount: string): void => {
    this.amount = toAmountText(amount);
  };

  setWeroMessage = (message?: WeroMessage | null): void => {
    this.weroMessage = toWeroMessage(message);
  };

  /** A person takes the place of the code, and the code that of the person: given both, it wins. */
  setItems = (items: Items, navigate: (route: RouteName) => void): void => {
    if (items.transmitter !== undefined) {
      this.setTransmitter(items.transmitter);
      this.generateQrCode = false;
    }
    if (items.amount != null) {
      this.setAmount(items.amount);
    }
    if (items.beneficiary !== undefined) {
      this.setBeneficiary(items.beneficiary);
    }
    if (items.weroMessage !== undefined) {
      this.setWeroMessage(items.weroMessage);
    }
    if (items.generateQrCode !== undefined) {
      this.generateQrCode = items.generateQrCode;
      this.transmitter = null;
    }
    navigate(this.nextTransferScreen);
  };

  clear = (): void => {
    this.transmitter = null;
    this.beneficiary = null;
    this.amount = null;
    this.weroMessage = null;
    this.generateQrCode = false;
  };
}
