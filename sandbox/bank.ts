import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { productRoutes } from './abm/routes';
import { accountRoutes } from './accounts/routes';
import { advertRoutes } from './adverts/routes';
import { alertRoutes } from './alerts/routes';
import { codeChangeRoutes } from './authentication/codeChange';
import { sessionRoutes, signInRoutes } from './authentication/routes';
import { SESSION_COOKIE } from './authentication/Sessions';
import type { BankEnv } from './bankRoutes';
import { cardRoutes } from './cards/routes';
import { contactRoutes } from './contact/routes';
import { otherBankRoutes } from './external/routes';
import { gaugeRoutes } from './gauge/routes';
import { homeRoutes } from './home/routes';
import { housingSavingsRoutes } from './housing-savings/routes';
import { operationDetailRoutes } from './operations/detailRoutes';
import { operationRoutes } from './operations/routes';
import { pageRoutes } from './pages/routes';
import { testRoutes } from './pages/testRoutes';
import { pushRoutes } from './push/routes';
import { remoteConfigRoutes } from './remoteConfig';
import { refuseUnknown } from './requests/refuseWrong';
import { WrongRequests } from './requests/WrongRequests';
import { signatureRoutes } from './signature/routes';
import { changeFields } from './switches/changeFields';
import { Faults } from './switches/Faults';
import { RequestLog } from './switches/RequestLog';
import { switchRoutes } from './switches/routes';
import { createSwitches } from './switches/switches';
import { beneficiaryRoutes } from './transfers/beneficiaryRoutes';
import { newBeneficiaryRoutes } from './transfers/newBeneficiaryRoutes';
import { orderRoutes } from './transfers/orderRoutes';
import { permanentRoutes } from './transfers/permanentRoutes';
import { transferRoutes } from './transfers/routes';
import { deviceRoutes } from './vigilo/deviceRoutes';
import { enrolmentRoutes } from './vigilo/enrolmentRoutes';
import { weroRoutes } from './wero/routes';
import { World } from './world/World';

/**
 * Routes of every feature. Add those of a new feature here. The pages, which answer all other
 * addresses, come after them.
 */
const FEATURES = [
  signatureRoutes,
  signInRoutes,
  sessionRoutes,
  codeChangeRoutes,
  contactRoutes,
  accountRoutes,
  homeRoutes,
  gaugeRoutes,
  alertRoutes,
  otherBankRoutes,
  productRoutes,
  housingSavingsRoutes,
  operationRoutes,
  operationDetailRoutes,
  enrolmentRoutes,
  deviceRoutes,
  advertRoutes,
  pushRoutes,
  remoteConfigRoutes,
  cardRoutes,
  transferRoutes,
  weroRoutes,
  orderRoutes,
  permanentRoutes,
  newBeneficiaryRoutes,
  beneficiaryRoutes,
  testRoutes,
];

/** Prefix under which the sign-in also has its addresses. A demand to sign in can name it. */
const SIGN_IN_PREFIX = '/acces';

export type BankOptions = {
  /** Date that the bank takes for today. Its history ends on that day. */
  now?: Date;
  /** Runs with a sentence for each request of the application that the bank refuses for its form. */
  report?: (sentence: string) => void;
};

export type Bank = ReturnType<typeof createBank>;

/** Creates a bank with its own customers and data. Requests reach it through `fetch`, without a network. */
export const createBank = ({ now, report = console.warn }: BankOptions = {}) => {
  const faults = new Faults();
  const log = new RequestLog();
  const wrongRequests = new WrongRequests(report);
  const bank = {
    world: new World(now),
    faults,
    log,
    wrongRequests,
    reset: () => {
      bank.world = new World(now);
      faults.clear();
      log.clear();
      wrongRequests.clear();
    },
  };
  const switches = createSwitches(bank);

  const services = new Hono<BankEnv>().use(async (c, next) => {
    const { path } = c.req;
    const session = bank.world.sessions.find(getCookie(c, SESSION_COOKIE));
    c.set('world', bank.world);
    c.set('session', session);
    c.set('wrongRequests', wrongRequests);
    const entry = await log.write(c.req, session?.number ?? null);
    const fault = faults.take(path);
    if (fault) {
      c.res = fault;
    } else {
      await next();
      const changes = faults.takeChanges(path);
      if (changes.length > 0) {
        c.res = await changeFields(c.res, changes, bank.world.productKeys, session);
      }
      c.res = faults.takeLoss(path) ?? c.res;
    }
    await faults.wait(path);
    entry.status = c.res.status;
  });
  FEATURES.forEach(({ router }) => services.route('/', router));
  services
    .route(SIGN_IN_PREFIX, signatureRoutes.router)
    .route(SIGN_IN_PREFIX, signInRoutes.router)
    .use(refuseUnknown(services.routes))
    .route('/', pageRoutes);

  const app = new Hono().route('/sandbox', switchRoutes(switches)).route('/', services);
  return Object.assign(bank, {
    switches,
    fetch: async (request: string | URL | Request, init?: RequestInit): Promise<Response> =>
      app.fetch(new Request(request, init)),
  });
};
