import { storage } from '@zq/core';
import { isPBUser } from '@/accounts/privateBank';
import { getRemoteRecord } from '@/remote-config';
import { kwiboTabbarSettings } from './useKwiboTabbarSettings';

/** The banner that offers the assistant, after so many sign-ins of the customer. */
export const useKwiboBanner = () => ({ increaseKwiboSessionCount });

const noVisit = { sessionCount: 0, dismissedAtSession: 0 };

/** Counts a sign-in while the banner is on for the customer: who that is, only the sign-in has told. */
const increaseKwiboSessionCount = async (): Promise<void> => {
  const isOffered =
    getRemoteRecord('kwibo_banner_settings').enabled && kwiboTabbarSettings(await isPBUser()).enabled;
  if (isOffered) {
    const counters = readCounters();
    storage.User.setItem(
      'kwiboBannerConfig',
      JSON.stringify({ ...counters, sessionCount: counters.sessionCount + 1 }),
    );
  }
};

const readCounters = (): typeof noVisit => {
  try {
    return { ...noVisit, ...(JSON.parse(storage.User.getItem('kwiboBannerConfig') ?? '{}') as object) };
  } catch {
    return noVisit;
  }
};
