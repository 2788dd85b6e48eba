import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { one, raw, token } from '../requests/forms';
import { partnerPage } from './partnerPage';

/** Status of an active service. Customers can't request any other. */
const ACTIVE = '2';
/** Carbon footprint of a customer who has just activated the service. */
const FIRST_FOOTPRINT_KG = 187.4;

/** Services for the widgets of the home page: those of the bank, and those of the cashback partner. */
export const homeRoutes = bankRoutes()
  .takes()
  .get('/icd/cbo/data/get-token-cashback-authsec.json', signedIn, (c) => {
    const { session, world } = c.var;
    return c.json(
      success(
        session.customer.kitty
          ? { affiche: true, cle: encodeURIComponent(world.cashbackPartner.giveKey(session.customer)) }
          : { affiche: false },
      ),
    );
  })
  .takes({ n10_nouveauStatus: one('2') })
  .post('/icd/cbo/data/update-campagne-carbo-authsec.json', signedIn, async (c) => {
    const { carbon } = c.var.session.customer;
    if ((await readForm(c.req)).get('n10_nouveauStatus') !== ACTIVE || carbon.status !== 'STATIQUE') {
      return c.json(failure('err_is'));
    }
    Object.assign(carbon, { status: 'DYNAMIQUE', kilograms: FIRST_FOOTPRINT_KG });
    return c.json(success(null));
  })
  .takes({ jpzqbad: raw(token) })
  .get('/cashback/ZQCagnotte_Rest/api/ZQcashback/', (c) => {
    const kitty = c.var.world.cashbackPartner.kittyOf(c.req.query('jpzqbad') ?? '');
    if (!kitty) {
      return c.json({ CodeRetour: 'KO' });
    }
    const { available, awaiting, leftOn = '' } = kitty;
    return c.json({
      CodeRetour: 'OK',
      CashBack: [
        { type: 'availableCashback', value: available },
        ...(awaiting === undefined ? [] : [{ type: 'waitingCashback', value: awaiting }]),
      ],
      ResiliatedDate: leftOn,
    });
  })
  .forPages()
  .get('/cashback/', (c) => partnerPage(c, 'Les offres Cashback'))
  .forPages()
  .get('/cashback/User/WF_MyCBAccount.aspx', (c) => partnerPage(c, 'Encaisser ma cagnotte'));
