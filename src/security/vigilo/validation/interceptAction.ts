import {
  Base64,
  Either,
  FORM_CONTENT_TYPE,
  Fetcher,
  encodeParameters,
  isIOS,
  parseJson,
  useSDKContext,
} from '@zq/core';
import { getOwnerSeaID, getSeaTerminalInformation, type SeaTerminalInformation } from '@zq/oob-sdk';
import { crashlytics, toReport } from '@zq/platform';
import { useCallback, useMemo } from 'react';

/**
 * Answers of the out-of-band server to a secret code. The SDK uses some of these codes with another meaning.
 */
export const InterceptActionServiceReturnCode = {
  OK: '0',
  KO_PIN_INCORRECT: 'SEA_P_AUT_01',
  KO_PIN_MAX_TRY_REACHED: 'SEA_P_INT_01',
  KO_TIMEOUT: '93',
  KO_UNAVAILABLE_TRANSACTION: '97',
  KO_TECHNICAL_ERROR: '99',
} as const;

type Answer = { response?: { returnCode?: string } } | null;
type Fields = NonNullable<Awaited<ReturnType<typeof buildInterceptActionServiceParams>>>;

/**
 * Returns a function that sends the secret code for one operation to the server. It bypasses the transport,
 * because a refused code must neither open a sign-in nor show a second message.
 */
export const buildInterceptActionService =
  (baseUrl: string, userAgent: string, acceptLanguage: string) =>
  (fields: Fields): Promise<Answer> =>
    Fetcher.duringSession(async (signal) => {
      try {
        const response = await fetch(`${baseUrl}/eipengine/rest/oobDevice/interceptAction`, {
          method: 'POST',
          credentials: 'include',
          headers: {
            'User-Agent': userAgent,
            'Accept-Language': acceptLanguage,
            'Content-Type': FORM_CONTENT_TYPE,
          },
          body: encodeParameters(fields, 'comma'),
          signal,
        });
        return response.ok ? (parseJson(await response.text()) ?? null) : null;
      } catch (cause) {
        // If the session has ended, the code was dropped, not lost.
        if (!signal.aborted) {
          crashlytics.recordError(toReport('An approval got no answer', cause), 'interceptAction');
        }
        return null;
      }
    });

export const buildInterceptActionServiceParams = async (
  cryptocvcs: string,
  codsec: readonly string[],
  transactionId: string,
  suffix: string,
) => {
  // The owner can approve here even if somebody else has signed in. The bank checks that the code is theirs.
  const seaId = getOwnerSeaID();
  const terminal = seaId && (await getSeaTerminalInformation());
  if (!terminal) {
    return null;
  }
  const seaTerminalInformation = getSeaTerminalInformationWithLongAppName(terminal, suffix);
  return {
    codsec: codsec.join(','),
    cryptocvcs,
    vk_op: 'sign',
    n10_id_sse: seaId,
    n10_id_transaction: transactionId,
    b64_json: Base64.encode(
      JSON.stringify({ interceptAction: { seaId, transactionId, seaTerminalInformation } }),
    ),
  };
};

/**
 * Returns the phone's details with the name by which the server knows the application. It contains the SDK's
 * major version, the system and the end of the certificate's number.
 */
export const getSeaTerminalInformationWithLongAppName = (
  terminal: SeaTerminalInformation,
  suffix: string,
): SeaTerminalInformation => {
  const [majorVersion] = terminal.sdkVersion.split('.');
  const appName = [terminal.appName, majorVersion, isIOS ? 'IOS' : 'ANDROID', suffix].join('-');
  return { ...terminal, appName };
};

/**
 * Returns a function that signs an operation with the secret code. If the server refuses the
 * code, it returns the reason.
 */
export const useTransactionSignature = () => {
  const { oobSiteBaseUrl, userAgent, acceptLanguage, oobCertSnLastChar } = useSDKContext();
  const interceptAction = useMemo(
    () => buildInterceptActionService(oobSiteBaseUrl, userAgent, acceptLanguage),
    [oobSiteBaseUrl, userAgent, acceptLanguage],
  );
  return useCallback(
    async (
      crypto: string,
      codsec: readonly string[],
      transactionId: string,
    ): Promise<Either<string, true>> => {
      const fields = await buildInterceptActionServiceParams(
        crypto,
        codsec,
        transactionId,
        oobCertSnLastChar,
      ).catch(() => null);
      const code = fields && (await interceptAction(fields))?.response?.returnCode;
      return code === InterceptActionServiceReturnCode.OK
        ? Either.right(true)
        : Either.left(code || InterceptActionServiceReturnCode.KO_TECHNICAL_ERROR);
    },
    [interceptAction, oobCertSnLastChar],
  );
};
