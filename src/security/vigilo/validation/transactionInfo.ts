/*
 * Loads one operation from the SDK and turns it into the data that a decision needs. `readContext`
 * fetches and decodes the SDK's answer, `useSdkAnswer` holds it for the screen, and
 * `toTransactionInfo` maps a loaded value. A failure keeps the SDK's whole answer, because
 * `useDecision` reads the return code and the label from it.
 */
import { Base64, Either, RemoteData } from '@zq/core';
import { OobSDKWrapper, OobSdkReturnCode, type OOBSDKResponse, type OobContext } from '@zq/oob-sdk';
import { useEffect, useMemo } from 'react';
import { textsOf } from '../textsOf';
import { useSdkAnswer } from '../useSdkAnswer';
import type { SeaTemplateId } from './SeaTemplateId';

/** Operation that waits for the customer's decision. */
export type TransactionInfo = {
  transactionId: string;
  /** "OOBA" for a sign-in. */
  transactionType: string;
  transactionDate: string;
  /** Identifier for an approval, a refusal and the report of a fraud. */
  contextId: string;
  /** Description of the operation, as an HTML document. */
  contextHtml?: string;
  transactionStatus?: string;
  transactionTitle?: string;
  seaTemplateId?: SeaTemplateId;
};

/**
 * `context` holds the description in Base64, and `html` is the same text decoded as UTF-8.
 */
type DecodedContext = OobContext & { html: string };

export const useTransactionContext = (transactionId: string) => {
  const { data, load } = useSdkAnswer<DecodedContext>();
  useEffect(() => {
    void load(() => readContext(transactionId));
  }, [transactionId, load]);
  return data;
};

export const useTransactionInfo = (transactionId: string) => {
  const context = useTransactionContext(transactionId);
  // `useDecision` runs an effect for each new result. Without the memo, a render could give it a
  // new object and report the same failure again.
  return useMemo(
    () => RemoteData.selectRemoteData(context, (value) => toTransactionInfo(transactionId, value)),
    [context, transactionId],
  );
};

const readContext = async (transactionId: string): Promise<Either<OOBSDKResponse, DecodedContext>> => {
  const answer = await OobSDKWrapper.getContexts([transactionId]);
  // An OK answer whose list is absent or empty also ends as a failure, so the error can carry the
  // return code OK.
  const context = answer.sdkReturnCode === OobSdkReturnCode.OK && answer.sdkContextList?.[0];
  return context
    ? Either.right({ ...context, html: Base64.decode(context.context, 'utf-8') })
    : Either.left(answer);
};

const toTransactionInfo = (transactionId: string, context: DecodedContext): TransactionInfo => {
  const { contextId, transactionType, transactionDate, html } = context;
  const texts = textsOf(context);
  return {
    transactionId,
    transactionType,
    transactionDate,
    contextId,
    contextHtml: toDocument(html),
    transactionStatus: texts.status,
    transactionTitle: texts.title,
    seaTemplateId: texts.sea_templateId as SeaTemplateId | undefined,
  };
};

const toDocument = (html: string): string | undefined => {
  // An empty description becomes undefined, and a complete document stays as it is, whatever the
  // case of its html tag. Only a fragment gets the frame below.
  if (!html || /<html/i.test(html)) {
    return html || undefined;
  }
  return `<html><head><meta name="viewport" content="width=device-width, initial-scale=1"><style media="screen" type="text/css">.transaction_details{border:none!important;padding:0!important}</style></head><body>${html}</body></html>`;
};
