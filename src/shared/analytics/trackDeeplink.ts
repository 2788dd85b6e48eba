import { ENV, decodeQuery } from '@zq/core';
import type { ScreenKey } from './keys';
import { AnalyticsService } from './service';

/**
 * Fields of a campaign, by their names in an address. There, "cl500_" or "cl500_src_" stands before each
 * name.
 */
const CAMPAIGN_FIELDS = {
  medium: 'src_medium',
  campaign: 'src_campaign',
  platform: 'src_platform',
  creation: 'src_creation',
  variant: 'src_variant',
  network: 'src_network',
  term: 'src_term',
  emailtype: 'src_emailtype',
  send_date: 'src_send_date',
  link: 'src_link',
  recipient_id: 'src_recipient_id',
  recipient_list: 'src_recipient_list',
  format: 'src_format',
  channel: 'src_channel',
  support: 'src_support',
  general_placement: 'src_general_placement',
  detail_placement: 'src_detail_placement',
  type: 'src_type',
  identifier: 'src_identifier',
  cpsupport: 'src_custom1',
  cpformat: 'src_custom2',
  cpcreation: 'src_custom3',
  page_field_1: 'page_field_1',
  page_field_2: 'page_field_2',
  page_field_3: 'page_field_3',
  id_interaction: 'src_id_interaction',
} as const;

type CampaignField = (typeof CAMPAIGN_FIELDS)[keyof typeof CAMPAIGN_FIELDS];
export type Campaign = { [Field in CampaignField]?: string };

const ABSENT = '_';

/**
 * Reports the campaign that brought the customer. If `campaign` is a record, it is reported instead of the
 * address.
 */
export const trackDeeplink = (url?: string, campaign?: unknown): void => {
  if (typeof campaign === 'object' && campaign !== null) {
    const given = campaign as Campaign;
    track(
      'DeeplinkXtor' satisfies ScreenKey,
      toCampaign((_name, field) => given[field] ?? ''),
    );
    return;
  }
  if (!url) {
    return;
  }
  try {
    // Links to the bank's own pages contain only their path.
    trackAddress(new URL(url.startsWith('/') ? `${ENV.zqSiteBaseUrl}${url}` : url));
  } catch {
    track('DeeplinkXtorError' satisfies ScreenKey, {
      page_error_code: 'probleme-tracking-lien',
      page_error_label: url,
    });
  }
};

const trackAddress = (url: URL) => {
  const parameters = parseUrlParams(url.href);
  const campaign = campaignOf(parameters);
  const { xtor } = parameters;
  if (Object.values(campaign).some((value) => value !== ABSENT)) {
    track('DeeplinkXtor' satisfies ScreenKey, { ...campaign, xtor: xtor ?? ABSENT });
  } else if (xtor) {
    track('DeepLinkLegacyXtor' satisfies ScreenKey, { xtor });
  }
};

export const getTrackingParamsFromUrl = (url: Pick<URL, 'href'>): Campaign =>
  campaignOf(parseUrlParams(url.href));

const campaignOf = (parameters: UrlParameters): Campaign =>
  toCampaign((name) => {
    const olderName = name === 'send_date' ? 'date' : name;
    return parameters[`cl500_${name}`] ?? parameters[`cl500_src_${olderName}`] ?? ABSENT;
  });

type UrlParameters = Record<string, string>;

/**
 * Returns the parameters of an address, of its fragment and of the addresses inside it. The outer ones win.
 */
export const parseUrlParams = (address: string): UrlParameters => {
  try {
    return readParameters(address, { left: MOST_INNER_ADDRESSES });
  } catch {
    return {};
  }
};

/** Thousands of addresses inside a link would keep the program busy for minutes. */
const MOST_INNER_ADDRESSES = 9;

const readParameters = (address: string, inner: { left: number }): UrlParameters => {
  const { search, hash } = new URL(address);
  const [, fragmentQuery] = hash.split('?');
  const own = decodeQuery([search.slice(1), fragmentQuery].filter(Boolean).join('&')) as UrlParameters;
  let parameters = own;
  for (const value of Object.values(own)) {
    if (inner.left > 0 && typeof value === 'string' && value.startsWith('http')) {
      inner.left -= 1;
      parameters = { ...readParameters(decodeURIComponent(value), inner), ...parameters };
    }
  }
  return parameters;
};

const toCampaign = (read: (name: string, field: CampaignField) => string): Campaign =>
  Object.fromEntries(Object.entries(CAMPAIGN_FIELDS).map(([name, field]) => [field, read(name, field)]));

const track = (screen: string, values: Record<string, string>) =>
  void AnalyticsService.trackScreen(screen, values);
