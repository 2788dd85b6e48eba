import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import type { DebitAccount, WeroMessage, WeroPerson } from '../services/records';
import { SingleRun } from './SingleRun';
import { toAmountText, toWeroMessage, type Tunnel } from './tunnelValues';

type Items = {
  amount?: string | null;
  transmitter?: DebitAccount | null;
  beneficiary?: WeroPerson | null;
  weroMessage?: WeroMessage | null;
};

/** What the customer has chosen to send. */
export class WeroTransferStore implements Tunnel {
  readonly sending = new SingleRun();
  transmitter: DebitAccount | null = null;
  beneficiary: WeroPerson | null = null;
  /** In euros, with a point before the cents. */
  amount: string | null = null;
  weroMessage: WeroMessage | null = null;

  constructor() {
    makeObservable(this, {
      transmitter: observableRef,
      beneficiary: observableRef,
      amount: observable,
      weroMessage: observableRef,
      person: computed,
      nextTransferScreen: computed,
      setTransmitter: action,
      setDefaultTransmitter: action,
      setBeneficiary: action,
      setAmount: action,
      setWeroMessage: action,
      setItems: action,
      clear: action,
    });
  }

  get person(): WeroPerson | null {
    return this.beneficiary;
  }

  /** The first choice that is missing; the message is no step. */
  get nextTransferScreen(): RouteName {
    if (this.amount === null) {
      return Routes.WeroAmount;
    }
    if (this.transmitter === null) {
      return Routes.WeroEmetteur;
    }
    return this.beneficiary === null ? Routes.WeroBeneficiaryContact : Routes.WeroSummary;
  }

  setTransmitter = (transmitter: DebitAccount | null): void => {
    this.transmitter = transmitter;
  };

  /** The only account that there is. */
  setDefaultTransmitter = (transmitter: DebitAccount): void => this.setTransmitter(transmitter);

  setBeneficiary = (beneficiary: WeroPerson | null): void => {
    this.beneficiary = beneficiary;
  };

  setAmount = (amount: string): void => {
    this.amount = toAmountText(amount);
  };

  setWeroMessage = (message?: WeroMessage | null): void => {
    this.weroMessage = toWeroMessage(message);
  };

  /** A missing amount leaves the one that there is; a person or an account can be taken away. */
  setItems = (items: Items, navigate: (route: RouteName) => void): void => {
    if (items.amount != null) {
      this.setAmount(items.amount);
    }
    if (items.transmitter !== undefined) {
      this.setTransmitter(items.transmitter);
    }
    if (items.beneficiary !== undefined) {
      this.setBeneficiary(items.beneficiary);
    }
    if (items.weroMessage !== undefined) {
      this.setWeroMessage(items.weroMessage);
    }
    navigate(this.nextTransferScreen);
  };

  clear = (): void => {
    this.transmitter = null;
    this.beneficiary = null;
    this.amount = null;
    this.weroMessage = null;
  };
}
