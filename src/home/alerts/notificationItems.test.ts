import { keyOf, listNotifications } from './notificationItems';

const alertes = [7, 8].map((idAlerte) => ({ idAlerte, descriptifCourtAlerte: 'Solde' }));
const ad = { format: '1', titleText: 'Livret Avenir', imageUrl: '/livret.png' };
const [NEWS, AD] = ['kind 0', 'kind 2'];

test.each([
  ['an advert in time comes first', {}, [AD, NEWS, '7', '8']],
  ['a late one comes last', { isLate: true }, [NEWS, '7', '8', AD]],
  ['one that no card can show leaves no gap', { ad: { ...ad, format: '3' } }, [NEWS, '7', '8']],
  ['nor does one without its picture', { ad: { ...ad, imageUrl: undefined } }, [NEWS, '7', '8']],
  ['without alerts and news the advert is alone', { alertes: [], areNewFeaturesVisible: false }, [AD]],
])('%s', (_, content, expected) => {
  const items = listNotifications({ alertes, areNewFeaturesVisible: true, ad, isLate: false, ...content });
  expect(items.map(keyOf)).toEqual(expected);
});
