/*
 * Defines groups of event fields that several events have in common. Plain texts are fixed values,
 * while a name between dollar signs marks a value that differs from event to event. The groups are
 * constants built once on loading, and the Wero groups extend a shared base by spreading it.
 */
import { ENV_CHANNEL } from '@zq/analytics';
import { ZQDeviceInfo } from '@zq/platform';

/** Fields of every event. */
export const commonValues = {
  env_channel: ENV_CHANNEL.REACT_NATIF,
  env_version: ZQDeviceInfo.APP_VERSION,
  env_market: 'particuliers',
} as const;

/** Fields of an event that a partner's page sends through the application. The page sets all values. */
export const commonPartnerValues = {
  partner: '$partner$',
  event_name: '$event_name$',
  form_field_1: '$form_field_1$',
  form_field_2: '$form_field_2$',
  form_field_3: '$form_field_3$',
  page_array_1: '$page_array_1$',
  page_category_1: '$page_category_1$',
  page_category_2: '$page_category_2$',
  page_category_3: '$page_category_3$',
  page_field_1: '$page_field_1$',
  page_field_2: '$page_field_2$',
  page_field_3: '$page_field_3$',
  page_name: '$page_name$',
  page_noload: '$page_noload$',
  page_type: '$page_type$',
  product_category_1: '$product_category_1$',
  product_category_2: '$product_category_2$',
  product_category_3: '$product_category_3$',
  product_name_trade: '$product_name_trade$',
  page_error_code: '$page_error_code$',
  page_error_label: '$page_error_label$',
} as const;

export const defaultWeroValues = {
  page_category_1: 'wero',
  product_category_1: 'banque',
  product_category_2: 'banque-au-quotidien',
  product_category_3: 'service-bancaire',
  page_type: 'gestion-ecran',
  product_name_trade: 'wero',
} as const;

/**
 * None of the fields added here is in the base, so the spread loses nothing. A field added to both
 * would take its value from this group, because it comes after the spread.
 */
export const commonWeroValues = {
  ...defaultWeroValues,
  page_category_2: '$pageCategory2$',
  page_category_3: '$pageCategory3$',
  page_field_4: '$pageField4$',
  page_field_5: '$pageField5$',
  page_name: '$pageName$',
} as const;

/**
 * Here both categories are fixed. The third is empty rather than left out, so the field is still
 * part of the group.
 */
export const commonQRCodeWeroValues = {
  ...defaultWeroValues,
  page_category_2: 'qr-code',
  page_category_3: '',
  page_name: '$pageName$',
  page_field_5: '$pageField5$',
} as const;

/**
 * `page_field_5` holds an account type here but `$pageField5$` in the Wero groups, so the field's
 * meaning depends on the group. The placeholders of fields 5 and 6 are spelled the same in
 * `commonVopValues`.
 */
export const commonCeilingIncreaseValues = {
  product_category_1: 'banque',
  product_category_2: 'banque-au-quotidien',
  product_category_3: 'service-bancaire',
  page_field_5: '$senderAcountType$',
  page_field_6: '$beneficiaryAcountType$',
} as const;

/** Fields of events about the verification of payee (VOP). */
export const commonVopValues = {
  page_field_5: '$senderAcountType$',
  page_field_6: '$beneficiaryAcountType$',
  page_field_7: '$typeAlerte$',
} as const;
