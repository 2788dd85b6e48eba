/*
 * Answers requests about the beneficiaries a customer already has, in pages, singly, or to change
 * or remove one. Each handler takes the customer from the session and looks only among that
 * customer's entries, so an id found nowhere there gives the same refusal in every service. A
 * change passes the signature first, then is built as a new object, checked and stored in place of
 * the old one. The constants and helpers stand below the routes, which works because handlers read
 * them only when a request arrives, after the module has loaded.
 */
import { bankRoutes, signedIn } from '../bankRoutes';
import { failure, success } from '../envelope';
import { readForm } from '../readForm';
import { anything, matching, optional, text } from '../requests/forms';
import { refusalOfSignature } from '../signature/judge';
import type { Address, Beneficiary } from './Beneficiary';
import { countries } from './countries';

const MANAGEMENT = '/icd/vupri/data/gestion-beneficiaires';
const PER_PAGE = 10;

/** Services that list, show, change and delete a customer's beneficiaries. */
export const beneficiaryRoutes = bankRoutes()
  .takes({ an200_page: matching(/^[1-9]\d*$/, 'a page from 1 on') })
  .get(`${MANAGEMENT}/liste-beneficiaires-authsec.json`, signedIn, (c) => {
    const all = c.var.world.beneficiaries.of(c.var.session.customer);
    // Without a page in the query, the first one is returned. With 23 beneficiaries, page 3 takes
    // slice(20, 30), which holds the last 3, and lastPage is "3". A page past the end gives an
    // empty list, and a customer without beneficiaries still gets "1" as the last page.
    const page = Number(c.req.query('an200_page') ?? 1);
    return c.json(
      success({
        beneficiaries: all.slice((page - 1) * PER_PAGE, page * PER_PAGE).map(toRow),
        lastPage: String(Math.max(1, Math.ceil(all.length / PER_PAGE))),
        vopDisabled: false,
      }),
    );
  })
  .takes({ an200_codeAccount: text })
  .get(`${MANAGEMENT}/detail-beneficiaires-authsec.json`, signedIn, (c) => {
    const { world, session } = c.var;
    const known = world.beneficiaries.find(session.customer, c.req.query('an200_codeAccount'));
    return c.json(known ? success({ beneficiary: toDetail(known) }) : UNKNOWN);
  })
  .takes({ an200_idAccount: text })
  .get(`${MANAGEMENT}/detail-modification-authsec.json`, signedIn, (c) => {
    const { world, session } = c.var;
    const known = world.beneficiaries.find(session.customer, c.req.query('an200_idAccount'));
    return c.json(known ? success({ beneficiary: toDetail(known), countries }) : UNKNOWN);
  })
  .takesSigned({
    an200_idAccount: text,
    an200_addressOfBeneficiary: optional(anything),
    an200_cityOfBeneficiary: optional(anything),
    an200_countryOfBeneficiary: optional(anything),
    an200_nameOfBeneficiary: optional(anything),
    an200_label: optional(anything),
    cl200_buildingNumber: optional(anything),
    cl200_countrySubDivision: optional(anything),
    cl200_postalCode: optional(anything),
  })
  .post(`${MANAGEMENT}/modifier-beneficiaires-authsec.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    const form = await readForm(c.req);
    // The signature is judged before anything is looked up or changed, so a refused request leaves
    // the beneficiary as it was.
    const refusal = refusalOfSignature(world, session.customer, form);
    if (refusal) {
      return c.json(refusal);
    }
    const known = world.beneficiaries.find(session.customer, form.get('an200_idAccount'));
    if (!known) {
      return c.json(UNKNOWN);
    }
    // The change is a copy, so the stored beneficiary stays intact if the result turns out to be
    // incomplete. Clearing the name, for example, ends in INCOMPLETE and not in a nameless entry.
    const changed = change(known, form);
    if (!isComplete(changed)) {
      return c.json(INCOMPLETE);
    }
    world.beneficiaries.replace(session.customer, changed);
    return c.json(success({ beneficiary: toDetail(changed) }));
  })
  .takes({ an200_codeAccount: text })
  .post(`${MANAGEMENT}/supprimer-beneficiaires-authsec.json`, signedIn, async (c) => {
    const { world, session } = c.var;
    const form = await readForm(c.req);
    const known = world.beneficiaries.find(session.customer, form.get('an200_codeAccount'));
    if (!known) {
      return c.json(UNKNOWN);
    }
    world.beneficiaries.remove(session.customer, known.id);
    return c.json(success({}));
  });

const UNKNOWN = failure('err_funct_404', { action: 'Ce bénéficiaire n’existe plus.' });
const INCOMPLETE = failure('err_funct_227', {
  action: 'Le nom ou l’adresse de votre bénéficiaire est <b>incomplet</b>.',
});

/**
 * Both the list and the detail contain these fields. The customer's own label is displayed first,
 * then the name, and the IBAN only if both are null.
 */
const toRow = ({ id, iban, bank, name, label, bic }: Beneficiary) => ({
  encryptedId: id,
  codeAccount: iban,
  codeRib: bank.code,
  labelToDisplay: label ?? name ?? iban,
  nameOfBeneficiary: name,
  label,
  bic,
});

/**
 * Missing address parts become null because JSON would leave out undefined fields. Two countries
 * can differ here: nomPays comes from the first two letters of the IBAN, countryOfBeneficiary from
 * the postal address.
 */
const toDetail = (beneficiary: Beneficiary) => {
  const { building, street, postalCode, city, subdivision, country } = beneficiary.address;
  return {
    ...toRow(beneficiary),
    accountFormat: beneficiary.format,
    nomBanque: beneficiary.bank.name,
    nomPays: labelOf(beneficiary.iban.slice(0, 2)),
    benefBuildingNumber: building ?? null,
    addressOfBeneficiary: street ?? null,
    benefPostalCode: postalCode ?? null,
    cityOfBeneficiary: city ?? null,
    benefCountrySubDivision: subdivision ?? null,
    countryOfBeneficiary: country ?? null,
    countryLabelOfBeneficiary: labelOf(country),
  };
};

const labelOf = (country?: string) => countries.find(({ code }) => code === country)?.label ?? null;

/**
 * Maps each part of an address to its form field. The satisfies clause makes the compiler reject
 * this table if Address gains a part that has no field here.
 */
const ADDRESS_FIELDS = {
  building: 'cl200_buildingNumber',
  street: 'an200_addressOfBeneficiary',
  postalCode: 'cl200_postalCode',
  city: 'an200_cityOfBeneficiary',
  subdivision: 'cl200_countrySubDivision',
  country: 'an200_countryOfBeneficiary',
} satisfies Record<keyof Address, string>;

/**
 * Returns the beneficiary with the form's changes. A missing field stays as it was, an empty one is cleared.
 */
const change = (known: Beneficiary, form: URLSearchParams): Beneficiary => {
  // Presence decides, not the value: "an200_label=" gives undefined and clears the label, while a
  // form without that field keeps the former one.
  const read = (field: string, former?: string | null) =>
    form.has(field) ? form.get(field) || undefined : (former ?? undefined);
  // Id, IBAN, bank and format come from the known beneficiary, so a form can change only the name,
  // the label and the address.
  return {
    ...known,
    name: read('an200_nameOfBeneficiary', known.name) ?? null,
    label: read('an200_label', known.label) ?? null,
    address: Object.fromEntries(
      Object.entries(ADDRESS_FIELDS).map(([part, field]) => [
        part,
        read(field, known.address[part as keyof Address]),
      ]),
    ),
  };
};

/** True if the beneficiary has a name and, outside the SEPA zone ("H"), an address too. */
const isComplete = ({ name, format, address: { street, city, country } }: Beneficiary) =>
  !!name && (format !== 'H' || !!(street && city && country));
