/*
 * Leads a customer through adding a beneficiary: account check, personal data, token, signature.
 * Each step hands out a reference or token that the next one must send back, and the state between
 * requests is kept in world.newBeneficiaries. The beneficiary joins the customer's list only in
 * the last step, once the token and the signature are accepted.
 */
import { createMiddleware } from 'hono/factory';
import { bankRoutes, signedIn, type BankContext } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { anything, flag, optional, text, token } from '../requests/forms';
import { inOrder } from '../requests/rules';
import { refusalOfSignature } from '../signature/judge';
import { checkBankDetail, checkPersonalData } from './checkNewBeneficiary';
import { countries } from './countries';

const MANAGEMENT = '/icd/vupri/data/gestion-beneficiaires';

/** Refusal of an unknown reference. Adding the beneficiary uses the reference up. */
const EXPIRED = failure('err_funct_23506', { action: 'Votre demande a expiré. Veuillez la renouveler.' });

/** Refuses customers without "GRI", the right to add beneficiaries. */
const allowed = createMiddleware(async (c, next) => {
  // This middleware has no context type of its own, hence the cast. It reads the session, so
  // signedIn stands before it in each route. Without a session it refuses just as it does without
  // the right.
  const { session } = (c as unknown as BankContext).var;
  return session?.customer.rights.includes('GRI')
    ? next()
    : c.json(
        failure('err_funct_220', {
          action:
            "Vous n'avez pas la possibilité d'accéder à cette fonction. Veuillez prendre contact avec votre Conseiller.",
        }),
      );
});

/** Services that add a beneficiary, from the account number to the signature. */
export const newBeneficiaryRoutes = bankRoutes()
  .takes()
  .get(`${MANAGEMENT}/get-countries-authsec.json`, signedIn, (c) =>
    c.json(success({ vopDisabled: false, countries })),
  )
  .takes({ cl200_accountNumber: text, cl200_bic: optional(anything) })
  .post(`${MANAGEMENT}/check-bank-detail-authsec.json`, signedIn, allowed, async (c) =>
    c.json(checkBankDetail(c.var.world, c.var.session.customer, await readForm(c.req))),
  )
  .takes(
    {
      cl200_beneficiaryName: text,
      cl200_refSiCheckDetailBank: text,
      cl200_adressCountryCode: optional(anything),
      cl500_adressLine: optional(anything),
      cl200_buildingNumber: optional(anything),
      cl200_countrySubDivision: optional(anything),
      cl200_postalCode: optional(anything),
      cl200_beneficiaryWording: optional(anything),
      cl200_city: optional(anything),
      cl200_foreignCurrency: optional(flag),
    },
    inOrder,
  )
  .post(`${MANAGEMENT}/check-personal-data-authsec.json`, signedIn, allowed, async (c) =>
    c.json(checkPersonalData(c.var.world, c.var.session.customer, await readForm(c.req))),
  )
  .takes({ an200_idAccount: text })
  .get(`${MANAGEMENT}/generate-token-authsec.json`, signedIn, allowed, (c) => {
    const { world, session } = c.var;
    // Despite its name, the field holds the reference that checkPersonalData returned.
    const draft = world.newBeneficiaries.find(session.customer, c.req.query('an200_idAccount'));
    if (!draft) {
      return c.json(EXPIRED);
    }
    const { name, iban } = draft.beneficiary;
    // The token is written on the stored draft itself, where the last step compares it. Asking
    // again overwrites it, so only the latest one counts. The IBAN is grouped by four, "FR7630002"
    // becoming "FR76 3000 2", and the lookahead prevents a space at the end.
    draft.token = world.signatures.prepare(session.customer, {
      type: 'AJOUT_BENEFICIAIRE',
      title: 'Ajout d’un bénéficiaire',
      template: 'SEA_T_AB_IBAN',
      details: { Bénéficiaire: name ?? '', IBAN: iban.replaceAll(/.{4}(?=.)/g, '$& ') },
    });
    return c.json(success({ jetonAcquisition: draft.token }));
  })
  .takesSigned({ an200_idAccount: text, cl1000_jtn: token })
  .post(`${MANAGEMENT}/save-account-authsec.json`, signedIn, allowed, async (c) => {
    const { world, session } = c.var;
    const form = await readForm(c.req);
    const reference = form.get('an200_idAccount') ?? '';
    const draft = world.newBeneficiaries.find(session.customer, reference);
    // Refuses an unknown reference, a draft for which no token was requested, and a token that
    // belongs to another draft.
    if (!draft?.token || draft.token !== form.get('cl1000_jtn')) {
      return c.json(EXPIRED);
    }
    // A refusal returns before the draft is used up, so the customer can sign again with the same
    // reference.
    const refusal = refusalOfSignature(world, session.customer, form, { token: draft.token, level: 200 });
    if (refusal) {
      return c.json(refusal);
    }
    // Nothing is awaited between finding the draft and deleting it, so two requests with the same
    // reference can't both add the beneficiary. The later one gets EXPIRED.
    world.newBeneficiaries.useUp(reference);
    world.beneficiaries.add(session.customer, draft.beneficiary);
    return c.json(success({}));
  });
