/*
 * Proves that checks and signature requests stay silent if they fail after an order has been sent.
 * Each row starts one service against a sandbox bank that fails, silences the reads already
 * started, and then expects that the common error handler was not called.
 */
import { buildCheckCsaService, buildSendCsaService } from '@zq/authentication-csa';
import { RequestServiceBase, serviceBuilder, type Service } from '@zq/core';
import { buildPostSignInfoService, buildSendOOB } from '@/security/signature/services';
import { connectToBank } from '../../sandbox/testing';
import { pelValiderVirementService } from './housing-savings/paymentServices';
import { checkBankDataService, checkPersonalsInfoService } from './transfers/services/beneficiaries';
import {
  cancellationCheckVupriService,
  checkVuPri,
  updatePermanentTransferCheckVupriService,
} from './transfers/services/services';
import { weroCheckPaymentService, weroGeneratingQrCodeService } from './wero/services/services';

// The services take different parameters. `never` lets them share one table, and the test passes
// an empty object to each.
test.each<[string, Service<never, unknown>]>([
  ['check of a transfer', checkVuPri],
  ['check of a changed transfer', updatePermanentTransferCheckVupriService],
  ['check of a cancellation', cancellationCheckVupriService],
  ['check of a new account', checkBankDataService],
  ['check of a new payee', checkPersonalsInfoService],
  ['check of a Wero payment', weroCheckPaymentService],
  ['check of a QR code that asks for money', weroGeneratingQrCodeService],
  ['check of a payment into a savings plan', pelValiderVirementService],
  ['start of a signature', buildPostSignInfoService(serviceBuilder, '')],
  ['request for an approval', buildSendOOB(serviceBuilder, '')],
  ['request for a code by SMS', buildSendCsaService(serviceBuilder)],
  ['check of a code by SMS', buildCheckCsaService(serviceBuilder)],
])('shows no message if the %s fails after an order was sent', async (_, check) => {
  const showMessage = jest.fn();
  RequestServiceBase.setErrorHandler(showMessage);
  const bank = connectToBank();
  bank.fail('', { status: 503 });
  // Not awaited here, because the request must still be running when the earlier reads are
  // silenced.
  const failure = check({} as never);
  RequestServiceBase.silenceEarlierReads();
  // The failure has to arrive before the expectation. Otherwise the test would pass without having
  // checked anything.
  await failure;
  expect(showMessage).not.toHaveBeenCalled();
});
