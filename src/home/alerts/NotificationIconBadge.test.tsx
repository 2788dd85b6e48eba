/*
 * Renders the bell on a store filled from a simulated answer, then checks the number it shows, the
 * screen that a press opens and that the number is gone afterwards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { makeRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../sandbox/testing';
import { NotificationIconBadge } from './NotificationIconBadge';

test.each([
  [7, Routes.NotificationsDetail, 1],
  [null, Routes.Notifications, null],
])('if the only new alert has the id %s, the bell opens %s', async (idAlerte, place, compteur) => {
  const bank = connectToBank();
  bank.signIn('10000001');
  const donnees = { compteur, message: { code: 'detail-alerte', idAlerte } };
  // The body has the status "OK", so the store takes it as a normal answer with the counter and id
  // of the row.
  bank.fail('ident-nouvellesalertes.json', { body: JSON.stringify({ commun: { statut: 'OK' }, donnees }) });
  const root = makeRootStore();
  // The bell only reads the store and loads nothing, so the alerts must be there before it is
  // rendered.
  await act(() => root.alerteStore.fetchNouvellesAlertes());
  const navigate = jest.spyOn(ReactNavigationHelper, 'navigate').mockReset();
  render(
    themeWrapper(
      <StoresContext.Provider value={root}>
        <NotificationIconBadge kind="light" analyticClickName="AccueilNavbarIconNotification" />
      </StoresContext.Provider>,
    ),
  );
  // The counter doubles as the expected number of matches, which works for the values 1 and null
  // only.
  expect(screen.queryAllByText('1')).toHaveLength(compteur ?? 0);
  fireEvent.press(screen.getByRole('button', { name: 'Centre de notifications' }));
  expect(screen.queryByText('1')).toBeNull();
  expect(navigate.mock.calls).toEqual([
    [Routes.MainAppSection, { screen: Routes.Accueil, params: expect.objectContaining({ screen: place }) }],
  ]);
});
