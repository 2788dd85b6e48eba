import { Either, type Service, type ServiceBuilder } from '@zq/core';
import { oobCheck, type OobCheckAnswer, type OobCheckQuery } from './services';

/** What the steps of an activation hand on to each other. Screens read it when they act, and need no news of it. */
export class OobEnrollmentStore {
  /** Where the bank sends the activation code, as the bank shows it. */
  phoneNumber?: string = '';
  /** The SDK's identifier of the profile that is being activated. */
  idSSE = '';
  /** The name by which the customer knows this device. */
  terminalName = '';
  /** Goes to the SDK with the activation code. */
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

  /** Whether the customer may activate this phone. */
  checkOobInfo = async (): Promise<Either<Error, OobCheckAnswer>> => {
    const answer = await this.checkOOB({ a50_moyen: 'oob' });
    if (Either.isRight(answer)) {
      this.phoneNumber = answer.right.donnees?.ts ?? undefined;
    }
    return answer;
  };
}
