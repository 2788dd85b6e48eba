import { action, compareStructural, makeObservable, observable, observableRef } from 'mobx';
import type { RouteName } from '@/shared/navigation/routes';
import type { WeroMessage, WeroPerson } from '../services/records';
import { SingleRun } from './SingleRun';

export type Choices<Transmitter, Beneficiary> = {
  amount?: string | null;
  transmitter?: Transmitter | null;
  beneficiary?: Beneficiary | null;
  weroMessage?: WeroMessage | null;
};

export type Tunnel = Pick<
  TunnelStore<unknown, unknown>,
  'person' | 'amount' | 'weroMessage' | 'sending' | 'rememberChoices' | 'clear'
>;

/** Choices of a tunnel: the steps in which a customer sends money, or asks for it. */
export abstract class TunnelStore<Transmitter, Beneficiary> {
  readonly sending = new SingleRun();
  transmitter: Transmitter | null = null;
  beneficiary: Beneficiary | null = null;
  /** In euros, for example "12.5". */
  amount: string | null = null;
  weroMessage: WeroMessage | null = null;

  constructor() {
    makeObservable(this, {
      transmitter: observableRef,
      beneficiary: observableRef,
      amount: observable,
      weroMessage: observableRef,
      setTransmitter: action,
      setBeneficiary: action,
      setAmount: action,
      setWeroMessage: action,
      setItems: action,
      clear: action,
    });
  }

  /** Person whom the customer pays, or asks for money. */
  abstract get person(): WeroPerson | null;
  /**
   * Step of the first missing choice, or the recap if none is missing. The customer can leave the message
   * out.
   */
  abstract get nextTransferScreen(): RouteName;

  setTransmitter = (transmitter: Transmitter | null): void => {
    this.transmitter = transmitter;
  };

  setBeneficiary = (beneficiary: Beneficiary | null): void => {
    this.beneficiary = beneficiary;
  };

  /** Stores "12.50" as "12.5", and "7,50" as "7": text after the number is ignored. */
  setAmount = (amount: string): void => {
    this.amount = String(Number.parseFloat(amount));
  };

  setWeroMessage = (message?: WeroMessage | null): void => {
    this.weroMessage = message?.motif || message?.reaction ? message : null;
  };

  /** Stores choices and opens the next step. Null removes a choice, but never the amount. */
  setItems(items: Choices<Transmitter, Beneficiary>, navigate: (route: RouteName) => void): void {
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
  }

  /** Returns a function for later. It returns true if the choices are the same as now. */
  rememberChoices(): () => boolean {
    const read = () => [this.transmitter, this.beneficiary, this.amount, this.weroMessage];
    const remembered = read();
    return () => compareStructural(read(), remembered);
  }

  clear(): void {
    this.transmitter = null;
    this.beneficiary = null;
    this.amount = null;
    this.weroMessage = null;
  }
}
