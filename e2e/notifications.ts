/*
 * Hands notifications to the page through its `__platform` object and reads the user's stored
 * values, one of which a tapped approval must carry as its `seaId`.
 */
import type { Page } from '@playwright/test';

export type Notification = Parameters<NonNullable<NonNullable<typeof __platform>['receiveNotification']>>[0];

export const receive = (page: Page, notification: Notification) =>
  page.evaluate((value) => globalThis.__platform!.receiveNotification!(value), notification);

/**
 * A key that isn't stored gives null, as `JSON.parse` then reads 'null'.
 */
export const userValue = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem(`@UserStore-storage/${name}`) ?? 'null'), key);

/** Taps the notification of an operation that waits for the customer's approval. */
export const tapApproval = async (page: Page, transactionRequesterId: string) =>
  receive(page, {
    userInfo: { transactionRequesterId, seaId: await userValue(page, 'seaId') },
    userInteraction: true,
  });
