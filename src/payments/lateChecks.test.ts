import { RequestServiceBase, type Service } from '@zq/core';
import { connectToBank } from '../../sandbox/testing';
import { pelValiderVirementService } from './housing-savings/paymentServices';
import { checkBankDataService, checkPersonalsInfoService } from './transfers/services/beneficiaries';
import {
  cancellationCheckVupriService,
  checkVuPri,
  updatePermanentTransferCheckVupriService,
} from './transfers/services/services';
import { weroCheckPaymentService, weroGeneratingQrCodeService } from './wero/services/services';

test.each<[string, Service<never, unknown>]>([
  ['transfer', checkVuPri],
  ['changed transfer', updatePermanentTransferCheckVupriService],
  ['cancellation', cancellationCheckVupriService],
  ['new account', checkBankDataService],
  ['new payee', checkPersonalsInfoService],
  ['Wero payment', weroCheckPaymentService],
  ['QR code that asks for money', weroGeneratingQrCodeService],
  ['payment into a savings plan', pelValiderVirementService],
])('shows no message if the check of a %s fails after an order was sent', async (_, check) => {
  const showMessage = jest.fn();
  RequestServiceBase.setErrorHandler(showMessage);
  const bank = connectToBank();
  bank.fail('', { status: 503 });
  const failure = check({} as never);
  RequestServiceBase.silenceEarlierReads();
  await failure;
  expect(showMessage).not.toHaveBeenCalled();
});
