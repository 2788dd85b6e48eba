import { AnalyticsService, type EventDescription, type EventTables } from '@zq/analytics';
import { ENV, storage } from '@zq/core';
import { isSomebodyHere } from '@/shared/session/session';
import type { ClickValues, KnownClick, KnownScreen, ScreenValues } from './eventValues';
import { isUserHasAcceptedAnalyticsPrivacy, isUserHasAcceptedPrivacyCategory } from './privacyConsent';

/** Loads the tables with the first event. They are big, and nobody waits for an event. */
const loadTables = async () => {
  const [{ clickEvents }, { screenEvents }] = await Promise.all([
    import('./clickEvents'),
    import('./screenEvents'),
  ]);
  return { clickBaseEventConfig: clickEvents, screenBaseEventConfig: screenEvents };
};

/**
 * Service that adds to every event whether the customer is signed in. It also adds who they are, if they have
 * agreed to that.
 */
export class PriAnalyticsService extends AnalyticsService {
  constructor(tables: EventTables | (() => Promise<EventTables>) = loadTables) {
    super(ENV.ENV, tables);
  }

  override trackScreen<Key extends string>(
    screenKey: Key & KnownScreen<Key>,
    ...[values]: ScreenValues<Key>
  ): Promise<void> {
    return super.trackScreen(screenKey, values);
  }

  override trackClick<Key extends string>(
    clickKey: Key & KnownClick<Key>,
    ...[screenKey, values]: ClickValues<Key>
  ): Promise<void> {
    return super.trackClick(clickKey, screenKey, values);
  }

  override async getBaseEvent(): Promise<EventDescription> {
    const { baseEvent } = this;
    // Read before the wait. Otherwise, a press on "Se déconnecter" would count as that of a signed-out
    // customer.
    const isSignedIn = String(isSomebodyHere());
    const [isAnalyticsAccepted, isExemptionAccepted] = await Promise.all([
      isUserHasAcceptedAnalyticsPrivacy(),
      isUserHasAcceptedPrivacyCategory('PRIVACY_CAT_4A'),
    ]);
    return {
      ...baseEvent,
      optout_exempt_analytics: String(!isExemptionAccepted),
      user_is_logged: isSignedIn,
      env_is_private: isSignedIn,
      ...(isAnalyticsAccepted && {
        profil_tiers: storage.User.getProfilTiersFormatted(),
        user_id: storage.User.getItem('idStat') ?? '',
      }),
    };
  }
}
