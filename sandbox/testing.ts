import cookies from '@preeternal/react-native-cookie-manager';
import { FORM_CONTENT_TYPE, Fetcher, encodeParameters } from '@zq/core';
import { getUniqueId } from '@zq/platform';
import { SESSION_COOKIE, type Session } from './authentication/Sessions';
import { createBank } from './bank';
import { AT_ONCE, DROPPED } from './switches/Faults';

/** Address of the bank in the settings of the tests. */
const SITE = 'https://bank.test';

type Connection = {
  /** Maximum number of operations in one answer. */
  operationsPerBatch?: number;
};

/**
 * Connects the transport to a new bank, without a network. Nobody is signed in. Returns
 * the bank with its switches.
 */
export const connectToBank = ({ operationsPerBatch }: Connection = {}) => {
  const bank = createBank();
  if (operationsPerBatch) {
    bank.world.operationsPerBatch = operationsPerBatch;
  }
  let session: Session | undefined;
  let cookiesWritten: Promise<unknown> = cookies.clearByName(SITE, SESSION_COOKIE);

  Fetcher.setAcceptLanguage('fr-FR');
  Fetcher.overrideDefaultFetcher(async (request, options) => {
    await cookiesWritten;
    const sent = asApplication(request, options);
    const jar = await cookies.getAsArray(sent.url);
    sent.headers.set('Cookie', jar.map(({ name, value }) => `${name}=${value}`).join('; '));
    const repetition = sent.clone();
    let response = await bank.fetch(sent);
    if (response.headers.get(DROPPED) === AT_ONCE) {
      response = await bank.fetch(repetition);
    }
    // If the request was aborted meanwhile, the bank has still acted, but neither the
    // answer nor its cookies arrive.
    options?.signal?.throwIfAborted();
    if (response.headers.has(DROPPED)) {
      throw new TypeError('Network request failed');
    }
    await Promise.all(response.headers.getSetCookie().map((line) => keepCookie(sent.url, line)));
    return response;
  });

  // The authenticator of the web version uses the global `fetch`, with addresses on the site of the page.
  globalThis.fetch = async (request, options) =>
    bank.fetch(asApplication(typeof request === 'string' ? new URL(request, SITE) : request, options));

  return {
    bank,
    /** Signs a customer in at once, without the keypad. */
    signIn: (customerNumber: string) => {
      const customer = bank.world.customer(customerNumber);
      if (!customer) {
        throw new Error(`The bank has no customer ${customerNumber}`);
      }
      session = bank.world.sessions.signIn(customer, session);
      cookiesWritten = Promise.all([
        cookies.set(SITE, { name: SESSION_COOKIE, value: session.id }),
        nameDevice(session),
      ]);
      return customer;
    },
    signOut: () => {
      cookiesWritten = cookies.clearByName(SITE, SESSION_COOKIE);
    },
    ...bank.switches,
  };
};

/**
 * Sends a request in the same form as the application: a POST if there are fields, otherwise a GET. Returns the
 * bank's answer.
 */
export const ask = async (path: string, fields?: Record<string, string>) => {
  const body = fields && encodeParameters(fields, 'comma');
  const answer = await Fetcher.fetch(`${SITE}${path}`, {
    method: body === undefined ? 'GET' : 'POST',
    headers: { 'Content-Type': FORM_CONTENT_TYPE },
    body,
  });
  return answer.json();
};

/** Marks a request as one of the application, as browsers do. */
const asApplication = (...request: ConstructorParameters<typeof Request>) => {
  const sent = new Request(...request);
  sent.headers.set('Sec-Fetch-Mode', 'cors');
  return sent;
};

const nameDevice = async (session: Session) => {
  session.device = await getUniqueId();
};

const keepCookie = (url: string, line: string) => {
  const [pair, ...attributes] = line.split('; ');
  const [name, value] = pair.split('=', 2);
  return attributes.includes('Max-Age=0')
    ? cookies.clearByName(url, name)
    : cookies.set(url, { name, value });
};
