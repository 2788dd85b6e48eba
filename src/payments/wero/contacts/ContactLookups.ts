import { Either, getDeviceUniqueId, withoutUnseen } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { observable, runInAction } from 'mobx';
import { weroCheckProxiesService, type ContactReachability } from '../services/services';
import type { WeroContact } from './contact';

type Outcome = Either<Error, unknown>;

/**
 * What Wero says of the contacts that come into view. Each is asked about once, unless no answer came or the customer
 * has changed their numbers since.
 */
export class ContactLookups {
  private readonly answers = observable.map<string, ContactReachability | null>({}, { deep: false });
  private readonly underWay = observable.map<string, Promise<Outcome>>({}, { deep: false });

  isUnderWay = (contact: WeroContact): boolean => this.underWay.has(keyOf(contact));

  /** Whom Wero itself has named needs no question. */
  isAnswered = (contact: WeroContact): boolean =>
    Boolean(contact.contactAttainable) || this.answers.has(keyOf(contact));

  /** The contact with what is known of it. */
  complete = (contact: WeroContact): WeroContact => {
    const answer = this.answers.get(keyOf(contact));
    return answer ? { ...contact, ...toKnown(contact, answer) } : contact;
  };

  /** Asks about those who are new in one question, and waits for all of them. */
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

/** An answer is about the numbers and addresses that were asked about, not about those of today. */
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
        emailAddresses: emailAddresses.map(({ email }) => withoutUnseen(email)),
        phoneNumbers: phoneNumbers.map(({ number }) => withoutUnseen(number)),
      })),
    ),
  });
  return Either.isRight(answer) ? Either.right(answer.right.donnees.proxies) : answer;
};

/**
 * Also here the bank can say that a number comes from Wero. Its contact is still one of the phone, whose id means
 * nothing to the bank: before money moves, the number is checked like any other. A number that the answer leaves out is
 * the one that was asked about in its place.
 */
const toKnown = (asked: WeroContact, answer: ContactReachability): Partial<WeroContact> => ({
  ...answer,
  phoneNumbers: (answer.phoneNumbers ?? []).flatMap((entry, place) => {
    const number = entry.number ?? asked.phoneNumbers[place]?.number;
    return number ? [{ ...entry, number, label: '', isContactFromWero: false }] : [];
  }),
  emailAddresses: (answer.emailAddresses ?? []).flatMap((entry, place) => {
    const email = entry.email ?? asked.emailAddresses[place]?.email;
    return email ? [{ ...entry, email, isContactFromWero: false }] : [];
  }),
});
