import { ReactNavigationHelper } from '@zq/core';
import type { Profile } from '@zq/multi-profile';
import { beginArrival } from '@/links/arrival';
import type { RedirectPayload } from '@/links/redirectPayload';
import { Routes } from '@/shared/navigation/routes';

/** The entry screen brings the customer's data into use, with nothing of the former one in sight, then opens the place. */
export const enterAs = async (profile: Profile, debranchement: RedirectPayload): Promise<void> => {
  await beginArrival();
  ReactNavigationHelper.navigate(Routes.SessionAwareRedirect, {
    redirectRoute: Routes.AppEntryLoading,
    redirectParams: { profile, debranchement },
  });
};
