/*
 * Turns a customer's connections to other banks into the nested answer that lists accounts by
 * bank. The way a bank is reached decides which fields carry its sign-in state, and balances go
 * from cents to euros.
 */
import { toFrenchDay } from '../world/days';
import type { OtherBank } from './OtherBank';

/** Returns the customer's accounts at other banks, by bank. */
export const toOtherAccounts = (banks: readonly OtherBank[]) => ({
  comptesExternesByBanqueDto: {
    banqueDtoList: banks.map(({ code, name, retrieverId, reachedBy, needsSignIn, accounts }) => {
      // At most one of the two status fields below is set, since one needs this flag and the other
      // its opposite.
      const isDsp2 = reachedBy === 'dsp2';
      // Accounts that are null stay null here, which differs from an empty list.
      return {
        codeBanque: code,
        libelleBanque: name,
        retrieverId,
        transactionWebscrapingStatus: needsSignIn && !isDsp2 ? 'LOGIN_FAILED' : null,
        transactionDsp2Status: needsSignIn && isDsp2 ? 'DSP2_CHECK_ACCOUNT' : null,
        dsp2ActionNeeded: needsSignIn && isDsp2,
        dsp2Available: isDsp2,
        webScrappingAvailable: !isDsp2,
        compteExterneDtos:
          accounts?.map(({ id, label, number, balance, day, operations }) => ({
            id,
            labelToDisplay: label,
            numeroCompte: number,
            montant: balance / 100,
            devise: 'EUR',
            lastBalanceDate: toFrenchDay(day),
            detail: operations.length > 0,
          })) ?? null,
      };
    }),
  },
});
