import { deleteCookie } from 'hono/cookie';
import { bankRoutes } from '../bankRoutes';
import { success } from '../envelope';
import { readForm } from '../readForm';
import {
  anything,
  bit,
  customerNumber,
  flag,
  keypadCodes,
  number,
  one,
  optional,
  optionalAll,
  raw,
  repeated,
  secret,
  text,
  token,
} from '../requests/forms';
import { inOrder, together } from '../requests/rules';
import type { Customer } from '../world/Customer';
import { SAS, refuse, signIn } from './answers';
import { consentRoutes } from './consentRoutes';
import { drawKeypad } from './keypadPicture';
import { COLUMNS, ROWS } from './Keypads';
import { speakKeypad } from './keypadSound';
import { REFUSED_NUMBERS, type Refusal } from './refusals';
import { refusalOfDigits } from './secretCode';
import { LEVELS, SESSION_COOKIE } from './Sessions';
import { SPACER } from './spacer';
import { stepUpDemand } from './stepUpDemand';
import { strongSignInRoutes } from './strongRoutes';

/** Services of the sign-in server. A demand for a sign-in can name a prefix for their paths. */
export const signInRoutes = bankRoutes()
  .route('/', strongSignInRoutes)
  .route('/', consentRoutes)
  .takes({ niv_authent: number })
  .get('/sec/auth_info.json', (c) => {
    const { world, session } = c.var;
    const target = Number(c.req.query('niv_authent') ?? 300);
    return c.json(
      session && session.level >= target
        ? success({ niv_authent: String(session.level) }, SAS)
        : stepUpDemand(world, session, target),
    );
  })
  .takes()
  .get('/sec/vk/gen_crypto.json', (c) => {
    const { cryptogram, grid } = c.var.world.keypads.draw();
    return c.json(success({ crypto: cryptogram, grid, nbrows: ROWS, nbcols: COLUMNS }, SAS));
  })
  .takesDirectly(
    { modeClavier: one('0', '2'), cryptogramme: raw(token), vk_visuel: one('mobv4_ws') },
    inOrder,
  )
  .get('/sec/vk/gen_ui', (c) => {
    const keypad = c.var.world.keypads.find(c.req.query('cryptogramme') ?? '');
    if (!keypad) {
      return c.notFound();
    }
    const isSpoken = c.req.query('modeClavier') === '2';
    return c.body(new Uint8Array(isSpoken ? speakKeypad(keypad) : drawKeypad(keypad)), 200, {
      'Content-Type': isSpoken ? 'audio/mpeg' : 'image/png',
      'Cache-Control': 'no-store',
    });
  })
  .takes(
    {
      vk_op: one('auth'),
      cible: number,
      cryptocvcs: token,
      codsec: keypadCodes,
      dpe: text,
      user_id: optional(customerNumber),
      jeton: optional(token),
      top_code_etoile: bit,
      top_ident: one('1'),
      ktoken_pdc: optional(token),
      bio_hash_database: optional(secret(anything)),
      profil_id: optional(text),
    },
    inOrder,
  )
  .post('/sec/vk/authent.json', async (c) => {
    const { world } = c.var;
    const form = await readForm(c.req);
    const number = form.get('user_id') ?? '';
    const code = world.keypads.read(form.get('cryptocvcs') ?? '', (form.get('codsec') ?? '').split(','));
    const known = world.deviceTokens.get(form.get('jeton') ?? '');
    const customer = number ? world.customer(number) : known?.customer;
    const refusal =
      world.refusals.shift() ?? REFUSED_NUMBERS.get(number) ?? refusalOf(customer, code, number);
    return refusal
      ? refuse(c, refusal)
      : signIn(c, customer as Customer, form.get('dpe') ?? '', {
          by: 'authniv2',
          consentProof: form.get('ktoken_pdc') ?? undefined,
        });
  })
  .takes({ cible: number, jeton: secret(anything) }, inOrder)
  .post('/sec/jeton/authent.json', async (c) => {
    const { world } = c.var;
    const form = await readForm(c.req);
    const known = world.deviceTokens.get(form.get('jeton') ?? '');
    const level = Math.min(Number(form.get('cible') ?? LEVELS.full), world.tokenLevel);
    const refusal = level > LEVELS.device ? world.refusals.shift() : undefined;
    return known && !refusal
      ? signIn(c, known.customer, known.device, { by: 'authniv1', level })
      : refuse(c, refusal ?? { raison: 'jeton_expire' });
  });

const refusalOf = (
  customer: Customer | undefined,
  code: string | undefined,
  number: string,
): Refusal | undefined => {
  if (code === undefined) {
    return { raison: 'err_timeout_cv' };
  }
  if (!customer) {
    return { raison: number ? 'echec_authent' : 'err_jeton' };
  }
  const raison = refusalOfDigits(customer, code);
  return raison && { raison };
};

/** Description of a device in a report. */
const DEVICE = {
  ect_env: anything,
  ect_archs: anything,
  ect_uid: anything,
  ect_deviceId: anything,
  ect_mfr: anything,
  ect_model: anything,
  ect_brand: anything,
  ect_osName: anything,
  ect_osVer: anything,
  ect_buildNbr: anything,
  ect_appVer: anything,
  ect_deviceName: anything,
  ect_isTablet: flag,
  ect_isPinFpSet: flag,
};

export const sessionRoutes = bankRoutes()
  .takes()
  .get('/logout.json', (c) => {
    const { world, session } = c.var;
    if (session) {
      world.sessions.forget(session);
    }
    deleteCookie(c, SESSION_COOKIE, { path: '/' });
    return c.json(success(null, SAS));
  })
  .takes({ log: anything, level: one('info', 'notice', 'error', 'warning') }, inOrder)
  .get('/sec/log.json', (c) => c.json(success(null)))
  .takes(
    {
      ect_appName: one('APP.PRI'),
      ...optionalAll(DEVICE),
      ect_message: text,
      ect_level: one('debug', 'info', 'warn', 'error'),
      'ect_p_*': repeated(anything),
    },
    inOrder,
    together(...Object.keys(DEVICE)),
  )
  .get('/sec/spacer.png', (c) => c.body(SPACER, 200, { 'Content-Type': 'image/png' }));
