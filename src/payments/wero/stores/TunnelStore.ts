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

/** What sending money and asking for it have in common: who pays, who is paid, how much, and with which words. */
export abstract class TunnelStore<Transmitter, Beneficiary> {
  readonly sending = new SingleRun();
  transmitter: Transmitter | null = null;
  beneficiary: Beneficiary | null = null;
  /** In euros, with a point before the cents. */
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

  /** Whom the customer pays or asks. */
  abstract get person(): WeroPerson | null;
  /** The first choice that is missing; the message is no step. */
  abstract get nextTransferScreen(): RouteName;

  setTransmitter = (transmitter: Transmitter | null): void => {
    this.transmitter = transmitter;
  };

  setBeneficiary = (beneficiary: Beneficiary | null): void => {
    this.beneficiary = beneficiary;
  };

  /** "12.50" is "12.5"; what follows a number does not count. */
  setAmount = (amount: string): void => {
    this.amount = String(Number.parseFloat(amount));
  };

  setWeroMessage = (message?: WeroMessage | null): void => {
    this.weroMessage = message?.motif || message?.reaction ? message : null;
  };

  /** A missing amount leaves the one that there is; a person or an account can be taken away. */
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

  /** Tells later whether these are the customer's choices still, or once more. */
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
