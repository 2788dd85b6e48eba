import { Either, type Service, type ServiceBuilder } from '@zq/core';
import { oobCheck, type OobCheckAnswer, type OobCheckQuery } from './services';

/**
 * Data that the steps of an activation share. It isn't observable, because screens only read it after a
 * press.
 */
export class OobEnrollmentStore {
  /** Phone number to which the bank sends the activation code, partly hidden. */
  phoneNumber?: string = '';
  /** Identifier of the SDK's profile that is being activated. */
  idSSE = '';
  /** Name that the customer has given this device. */
  terminalName = '';
  /** Token that the SDK needs in addition to the activation code. */
  jetonCA = '';

  readonly checkOOB: Service<OobCheckQuery, OobCheckAnswer>;

  constructor(serviceBuilder: ServiceBuilder) {
    this.checkOOB = oobCheck(serviceBuilder);
  }

  setPhoneNumber = (phoneNumber: string): void => {
    this.phoneNumber = phoneNumber;
  };
  setSeaId = (seaId: string): void => {
    this.idSSE = seaId;
  };
  setTerminalName = (name: string): void => {
    this.terminalName = name;
  };
  setJetonCA = (jetonCA: string): void => {
    this.jetonCA = jetonCA;
  };

  clear = (): void => {
    this.phoneNumber = '';
    this.idSSE = '';
    this.terminalName = '';
    this.jetonCA = '';
  };

  /** Asks the bank whether the customer may activate this phone. */
  checkOobInfo = async (): Promise<Either<Error, OobCheckAnswer>> => {
    const answer = await this.checkOOB({ a50_moyen: 'oob' });
    if (Either.isRight(answer)) {
      this.phoneNumber = answer.right.donnees?.ts ?? undefined;
    }
    return answer;
  };
}
