/*
 * Checks the events that `PriAnalyticsService` hands to `TagManagerSdk`, built from the real
 * tables of clicks and screens. The tests set the privacy answers, track a click or a screen, and
 * read the event back from a spy. They share one service, so a route set in one test is still set
 * in the next.
 */
import { TagManagerSdk, type EventDescription } from '@zq/analytics';
import { RequestServiceBase, storage } from '@zq/core';
import { tagManager } from '@zq/platform';
import { noteCustomer } from '@/shared/session/session';
import { clickEvents } from './clickEvents';
import { Clicks, Screens } from './keys';
import { PriAnalyticsService } from './PriAnalyticsService';
import { screenEvents } from './screenEvents';

/**
 * With the tables passed in, the service doesn't need its default loader, which imports them with
 * the first event.
 */
const service = new PriAnalyticsService({
  clickBaseEventConfig: clickEvents,
  screenBaseEventConfig: screenEvents,
});
const sendEvent = jest.spyOn(TagManagerSdk, 'sendEvent');
const lastEvent = () => sendEvent.mock.lastCall?.[1] as EventDescription | undefined;

/**
 * A name without an answer gives null, as if the customer had never been asked. A later call
 * replaces all earlier answers.
 */
const consent = (answers: Record<string, string>) =>
  jest.spyOn(tagManager, 'retrieveInfo').mockImplementation(async (name) => answers[name] ?? null);

beforeEach(() => {
  // Without this, `lastEvent` could return an event of an earlier test, and the check that nothing
  // was sent would fail.
  sendEvent.mockClear();
  noteCustomer();
  consent({});
});

test('only these keys send no event, because they have no row', () => {
  // The lists below are exact and follow the order of the keys. A new key without a row fails the
  // test, and so does a new row for a listed key.
  const withoutRow = (keys: object, table: object) => Object.values(keys).filter((key) => !(key in table));
  expect(withoutRow(Clicks, clickEvents)).toEqual([
    'Accueil',
    'Autres',
    'Cartes',
    'Contact',
    'Virements',
    'ModalBiometryActivate',
    'ModalBiometrySkip',
    'ModalBiometryNeverAsk',
    'AccueilAllNotificationsCard',
    'ShareTransfer',
    'ContactTabPress',
    'ParametrerJaugeClickOui',
    'ParametrerJaugeClickNon',
    'BioAccueilBack',
    'UpdateAmountPermanentTransfert',
    'UpdateNextDatePermanentTransfert',
    'UpdatePeriodicityPermanentTransfert',
    'UpdateEndDatePermanentTransfert',
    'UpdateEndDateCalendarPermanentTransfert',
    'UpdateReasonPermanentTransfert',
  ]);
  expect(withoutRow(Screens, screenEvents)).toEqual([
    'DeferredCard',
    'ModalRefundOperations',
    'Onboarding',
    'OobDeactivationScreen',
    'FormulaireP2P',
    'VupriPermanentTransferSelectFinalOptionUpdating',
    'VupriPermanentTransferSelectFinalOptionCreation',
    'PageJaugeConfiguration',
    'Background',
    'PelTransferSuccess',
  ]);
});

test('an event identifies the customer only if they have agreed to that', async () => {
  storage.User.setItem('idStat', 'S1');
  service.setCurrentRoute('Accueil');
  service.setPreviousRoute('AppEntryLoading');
  // The promise is awaited only after the sign-out. The event must still say 'true' for
  // `user_is_logged`, because `getBaseEvent` reads the session before it waits for the privacy
  // answers.
  const event = service.trackClick(Clicks.AccueilLogout, 'Accueil');
  // The press signs the customer out, before the event is sent.
  RequestServiceBase.abortAll();
  await event;
  // `toEqual` fails on additional fields, so this also proves that `user_id` and `profil_tiers`
  // are absent, although `idStat` is stored.
  expect(lastEvent()).toEqual({
    page_current_route: 'Accueil',
    previous_route_name: 'AppEntryLoading',
    optout_exempt_analytics: 'false',
    user_is_logged: 'true',
    env_is_private: 'true',
    env_channel: 'reactNatif',
    env_version: expect.any(String),
    env_market: 'particuliers',
    event: 'menu_click',
    event_label: 'header::clic-sur-deconnexion',
    page_category_1: 'accueil',
    page_name: 'comptes',
    env_work: 'production',
  });

  // The identity depends on the consent and not on the session: the event carries S1 although the
  // customer is signed out. The answer '0' for PRIVACY_CAT_4A turns `optout_exempt_analytics` to
  // 'true', while no answer gave 'false' above.
  consent({ PRIVACY_CAT_4: '1', PRIVACY_CAT_4A: '0' });
  await service.trackClick(Clicks.AccueilLogout);
  expect(lastEvent()).toMatchObject({
    optout_exempt_analytics: 'true',
    user_is_logged: 'false',
    profil_tiers: '',
    user_id: 'S1',
  });
});

test('fills in the values of an event', async () => {
  await service.trackClick(Clicks.GaugeParameterFromCarousel);
  expect(lastEvent()).toMatchObject({ user_is_logged: 'false', env_is_private: 'false' });

  await service.trackClick(Clicks.TransferHubLinkPress, 'TabVirements', { click_name_concatenation: 'rib' });
  expect(lastEvent()).toMatchObject({
    page_name_concatenation: 'comptes-budget::virements::accueil_virements',
  });

  // The short values differ from each other, so each one found in the event shows which value
  // filled the field: 's' is the sender's account and 't' the type of alert.
  const transfer = {
    periodicity: 'p',
    optionEndDate: 'o',
    amountCategory: 'a',
    action: 'valider',
    typeAlerte: 't',
  };
  const accounts = { senderAcountType: 's', beneficiaryAcountType: 'b', transferType: 'permanent' };
  // The undefined stands in for the screen key, because the values must be the third argument.
  await service.trackClick(Clicks.VupriSuccessConfirmationAction, undefined, { ...transfer, ...accounts });
  expect(lastEvent()).toMatchObject({
    page_field_1: 'virement-permanent',
    page_field_5: 's',
    page_field_7: 't',
  });

  // For this screen, the name of the page comes from `step`.
  await service.trackScreen(Screens.VKAuthenticationStep, { step: 'code-secret' });
  expect(lastEvent()).toMatchObject({ event: 'screen', page_name: 'code-secret', event_label: '' });
});

test('sends nothing on arrival at a route whose screen sends its own values', async () => {
  const arrive = (route: string) => service.trackScreen(route, { xtor: '' });
  await arrive('GaugeSettings');
  await arrive('OperationsDetail');
  expect(sendEvent).not.toHaveBeenCalled();
  // This arrival does send an event, which proves that the silence above comes from the two routes
  // and not from the way they are tracked.
  await arrive('TransfersHub');
  expect(lastEvent()).toMatchObject({ page_category_1: 'virements', page_name: 'accueil' });
});
