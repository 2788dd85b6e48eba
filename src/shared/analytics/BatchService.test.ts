/*
 * Checks that a visit sends exactly one labelled event, or none if the route has no label.
 */
import { engagement } from '@zq/platform';
import { BatchService } from './BatchService';

// Plain objects inherit `toString`, so a lookup without `Object.hasOwn` would find a function for
// that route.
test.each([
  ['CardsHub', 'accueil_cartes'],
  ['Cartes', 'accueil_cartes'],
  ['OOBSDK/ENTRY', 'mon_vigilo'],
  ['PointageRecapError', undefined],
  ['toString', undefined],
  ['', undefined],
])('reports a visit to "%s" as %s', (route, label) => {
  const trackEvent = jest.spyOn(engagement, 'trackEvent').mockReset();
  BatchService.trackActivity(route);
  expect(trackEvent.mock.calls).toEqual(label ? [['azme_activity', label]] : []);
});
