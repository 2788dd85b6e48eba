/*
 * Gives pages the context that their own analytics need, and forwards the events of partners to
 * the application's analytics. The context is gathered anew for each request from the device, the
 * storage and the analytics service. Partner clicks and screens share one path, which checks the
 * partner against the remote configuration before it sends.
 */
import { mappedEvent } from '@zq/analytics';
import { ENV, storage } from '@zq/core';
import { Platform } from 'react-native';
import { AnalyticsService, Clicks, Screens, adjustData, commonPartnerValues } from '@/shared/analytics';
import { getRemoteRecord } from '@/shared/remote-config';
import type { BridgeMethod } from './BridgeCall';
import { callPage } from './callPage';
import type { BridgeMethods } from './methodNames';

/** Methods for the analytics of pages and of partners. */
export const trackingMethods = {
  getTrackingContextData: async ({ webview }) => {
    // The page gets either the whole context or the error callback, because one failed read
    // rejects `readContext`.
    try {
      callPage(webview, 'getTrackingContextDataSuccess', await readContext());
    } catch (error) {
      callPage(webview, 'getTrackingContextDataError', error);
    }
  },

  // This method and the next one differ only in the warning and in the function that sends the
  // event.
  partnerTrackClick: (call) =>
    trackForPartner(call, 'partnerTrackClick invalid click event config', (values) =>
      AnalyticsService.trackClick(Clicks.WebViewTracking, Screens.WebViewTracking, values),
    ),
  partnerTrackScreen: (call) =>
    trackForPartner(call, 'partnerTrackScreen invalid screen event config', (values) =>
      AnalyticsService.trackScreen(Screens.WebViewTracking, values),
    ),

  /** Does nothing, but older pages still call it. */
  tagMesureAudience: () => {},
} satisfies BridgeMethods;

const readContext = async () => {
  // The reads run side by side, and the names on the left must keep the order of the calls on the
  // right. A swap would compile if the types agree, and would mix up the values.
  const [visitor, brand, version, build, system, previousRoute] = await Promise.all([
    AnalyticsService.getSdkId(),
    AnalyticsService.getDeviceBrand(),
    AnalyticsService.getAppVersion(),
    AnalyticsService.getAppBuild(),
    AnalyticsService.getOSVersion(),
    AnalyticsService.getPreviousRoute(),
  ]);
  // The values of `adjustData` are spread last, so they replace any field above that has the same
  // name.
  return {
    env_work: environments[ENV.ENV],
    user_id: storage.User.getItem('idStat'),
    user_profil_tiers: storage.User.getProfilTiers(),
    app_visitor_id: visitor,
    env_market: 'particuliers',
    app_os_group: Platform.OS,
    app_device_brand: brand,
    app_version: version,
    app_build: build,
    app_os_version: system,
    page_previous_at: previousRoute,
    ...(await adjustData()),
  };
};

/**
 * Several environments share a name for the analytics: 'vf-kli', 'vf' and 'local' all give
 * 'validation'. An environment that isn't listed gives undefined.
 */
const environments: Partial<Record<string, string>> = {
  'vf-kli': 'validation',
  vf: 'validation',
  local: 'validation',
  dev: 'developpement',
  hf: 'homologation',
  preproduction: 'preproduction',
  production: 'production',
};

/**
 * The keys of the common partner values are declared as texts that are always there, which is what
 * the functions that send the event accept.
 */
type PartnerValues = ReturnType<typeof mappedEvent> & Record<keyof typeof commonPartnerValues, string>;

/** Sends an event for a partner, if the remote configuration lists this partner. */
const trackForPartner = async (
  { parameters, webview }: Parameters<BridgeMethod>[0],
  warning: string,
  track: (values: PartnerValues) => Promise<void>,
): Promise<void> => {
  // The entries are typed as unknown, so a partner of any type can be looked up. The comparison is
  // strict: a number doesn't match the same digits in a text.
  const allowed: unknown[] = getRemoteRecord('allowed_tracking_partner_list');
  if (allowed.includes(parameters.partner)) {
    const sent = parameters as Parameters<typeof mappedEvent>[1];
    // Merges what the page sent with the common partner values. A common field that the partner
    // leaves out can arrive empty, as `page_name` does in the tests.
    await track(mappedEvent(commonPartnerValues, sent) as PartnerValues);
  } else {
    // No event is sent. The warning goes to the console of the page, where the partner's
    // developers can see it.
    callPage(webview, 'console.warn', warning);
  }
};
