/*
 * Checks both outcomes of `goToRestitutionId` with a mocked configuration: either the page opens
 * or the message shows, never both.
 */
import { Modal } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { remoteConfig } from '@/shared/remote-config';
import { goToRestitutionId } from './goToRestitutionId';

// The first address loses its trailing space. The second is only a space, so it counts as no page.
test.each([
  ['/forgotten.html ', '/forgotten.html'],
  [' ', undefined],
])('helps a customer who has forgotten their number, with the page set to "%s"', (written, url) => {
  // Switched on in both cases, so that the address alone decides.
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
  jest.spyOn(remoteConfig, 'getString').mockReturnValue(written);
  const open = jest.spyOn(ReactNavigationHelper, 'navigate').mockReset();
  const explain = jest.spyOn(Modal, 'show').mockReset();
  goToRestitutionId();
  expect(open.mock.calls).toEqual(url ? [['RestitutionIdentifiant', { url }]] : []);
  expect(explain).toHaveBeenCalledTimes(url ? 0 : 1);
});
