import { Either, getDeviceUniqueId, removeInvisibleCharacters } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { observable, runInAction } from 'mobx';
import { weroCheckProxiesService, type ContactReachability } from '../services/services';
import type { WeroContact } from './contact';

type Outcome = Either<Error, unknown>;

/**
 * Answers of Wero about the contacts that come into view. Each contact is looked up once, and again only if
 * the request failed or the contact's numbers have changed.
 */
export class ContactLookups {
  private readonly answers = observable.map<string, ContactReachability | null>({}, { deep: false });
  private readonly underWay = observable.map<string, Promise<Outcome>>({}, { deep: false });

  isUnderWay = (contact: WeroContact): boolean => this.underWay.has(keyOf(contact));

  /** True if Wero has answered about the contact, or if the contact was found in Wero. */
  isAnswered = (contact: WeroContact): boolean =>
    Boolean(contact.contactAttainable) || this.answers.has(keyOf(contact));

  /** Returns the contact with Wero's answer, if there is one. */
  complete = (contact: WeroContact): WeroContact => {
    const answer = this.answers.get(keyOf(contact));
    return answer ? { ...contact, ...toKnown(contact, answer) } : contact;
  };

  /** Looks up the contacts that are new, in one request. Waits for the answers about all contacts given. */
  lookUp = async (contacts: readonly WeroContact[]): Promise<Outcome> => {
    const unknown = contacts.filter((contact) => !this.isAnswered(contact) && !this.isUnderWay(contact));
    if (unknown.length > 0) {
      const question = this.ask(unknown);
      runInAction(() => unknown.forEach((contact) => this.underWay.set(keyOf(contact), question)));
    }
    const outcomes = await Promise.all(
      contacts.flatMap((contact) => this.underWay.get(keyOf(contact)) ?? []),
    );
    return outcomes.find(Either.isLeft) ?? Either.right(null);
  };

  private async ask(contacts: readonly WeroContact[]): Promise<Outcome> {
    const outcome = await fetchReachability(contacts);
    runInAction(() =>
      contacts.forEach((contact) => {
        this.underWay.delete(keyOf(contact));
        if (Either.isRight(outcome)) {
          const answer = outcome.right.find(({ recordID }) => recordID === contact.recordID);
          this.answers.set(keyOf(contact), answer ?? null);
        }
      }),
    );
    return outcome;
  }
}

/**
 * Returns a key with all numbers and addresses, so that an answer doesn't count for a contact that has
 * changed.
 */
const keyOf = ({ recordID, phoneNumbers, emailAddresses }: WeroContact): string =>
  [recordID, ...phoneNumbers.map(({ number }) => number), ...emailAddresses.map(({ email }) => email)].join(
    '\n',
  );

const fetchReachability = async (
  contacts: readonly WeroContact[],
): Promise<Either<Error, ContactReachability[]>> => {
  const answer = await weroCheckProxiesService({
    an200_deviceID: await getDeviceUniqueId(),
    an200_appID: ZQDeviceInfo.APP_ID,
    an200_proxies: JSON.stringify(
      contacts.map(({ recordID, emailAddresses, phoneNumbers }) => ({
        recordID,
        emailAddresses: emailAddresses.map(({ email }) => removeInvisibleCharacters(email)),
        phoneNumbers: phoneNumbers.map(({ number }) => removeInvisibleCharacters(number)),
      })),
    ),
  });
  return Either.isRight(answer) ? Either.right(answer.right.donnees.proxies) : answer;
};

/**
 * Returns the fields of a contact that the answer fills in. `isContactFromWero` is always false here,
 * whatever the bank says: the id of a contact of the phone means nothing to the bank, so the number must be
 * checked before money moves. If the answer leaves a number out, the contact keeps its own. If it leaves out
 * a whole list, each number in it is as reachable as the contact.
 */
const toKnown = (asked: WeroContact, answer: ContactReachability): Partial<WeroContact> => {
  const ofContact = { attainable: answer.contactAttainable, canBePayer: answer.contactCanBePayer };
  return {
    ...answer,
    phoneNumbers:
      answer.phoneNumbers?.flatMap((entry, place) => {
        const number = entry.number ?? asked.phoneNumbers[place]?.number;
        return number ? [{ ...entry, number, label: '', isContactFromWero: false }] : [];
      }) ?? asked.phoneNumbers.map((entry) => ({ ...entry, ...ofContact })),
    emailAddresses:
      answer.emailAddresses?.flatMap((entry, place) => {
        const email = entry.email ?? asked.emailAddresses[place]?.email;
        return email ? [{ ...entry, email, isContactFromWero: false }] : [];
      }) ?? asked.emailAddresses.map((entry) => ({ ...entry, ...ofContact })),
  };
};
