/*
 * Checks which cards `listNotifications` keeps and in which order, comparing their keys instead of
 * whole objects.
 */
import { keyOf, listNotifications } from './notificationItems';

const alertes = [7, 8].map((idAlerte) => ({ idAlerte, descriptifCourtAlerte: 'Solde' }));
const ad = { format: '1', titleText: 'Livret Avenir', imageUrl: '/livret.png' };
/**
 * `keyOf` builds these from the numbers of the kinds, so renumbering `KindNotification` breaks
 * them.
 */
const [NEWS, AD] = ['kind 0', 'kind 2'];

test.each([
  ['puts an advert first if it arrives in time', {}, [AD, NEWS, '7', '8']],
  ['puts a late advert last', { isLate: true }, [NEWS, '7', '8', AD]],
  ['leaves out an advert that no card can show', { ad: { ...ad, format: '3' } }, [NEWS, '7', '8']],
  ['leaves out an advert without its picture', { ad: { ...ad, imageUrl: undefined } }, [NEWS, '7', '8']],
  [
    'shows only the advert if there are neither alerts nor news',
    { alertes: [], areNewFeaturesVisible: false },
    [AD],
  ],
])('%s', (_, content, expected) => {
  // `content` is spread last, so each case overrides just the defaults it names.
  const items = listNotifications({ alertes, areNewFeaturesVisible: true, ad, isLate: false, ...content });
  expect(items.map(keyOf)).toEqual(expected);
});
