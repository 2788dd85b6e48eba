/*
 * Queues the calls to a native module and records them. A proxy turns each method into a function
 * that waits for its turn, logs start and end, and passes the answer on unchanged. Refusals,
 * recognised by the shape of the answer, go to both logs.
 */
import { RemoteLogger } from '@zq/authentication';
import { createTurns } from '@zq/core';
import { crashlytics, type OOBSDKResponse } from '@zq/platform';
import { OobSdkReturnCode } from './returnCodes';

export const isOOBSDKResponse = (value: unknown): value is OOBSDKResponse =>
  typeof value === 'object' &&
  value !== null &&
  Object.hasOwn(value, 'sdkReturnCode') &&
  Object.hasOwn(value, 'sdkReturnLabel');

/** Wraps a native module so that it runs one call at a time, in their order. Refusals are logged. */
export const sequentializeMethodCalls = <Module extends object>(module: Module): Module => {
  // Shared by all methods of the module. Wrapping the same module twice would give two independent
  // queues.
  const inTurn = createTurns();
  const callInTurn = (name: string, call: () => unknown) =>
    inTurn(async () => {
      crashlytics.log(`OOBSDK CALL ${name}`);
      try {
        const answer = await call();
        reportRefusal(name, answer);
        return answer;
      } finally {
        crashlytics.log(`OOBSDK CALL END ${name}`);
      }
    });

  return new Proxy(module, {
    get: (target, name) => {
      const member = Reflect.get(target, name) as unknown;
      // The method runs on the target, so its calls to sibling methods bypass the queue. Through
      // the proxy, they could wait for the turn that it holds itself.
      return typeof member === 'function'
        ? (...values: unknown[]) =>
            callInTurn(String(name), () => Reflect.apply(member, target, values) as unknown)
        : member;
    },
  });
};

const reportRefusal = (name: string, answer: unknown) => {
  if (!isOOBSDKResponse(answer) || answer.sdkReturnCode === OobSdkReturnCode.OK) {
    return;
  }
  const { sdkReturnCode: code, sdkReturnLabel: label } = answer;
  void RemoteLogger.warn(`SDK SEA ${name}: error code=${code} label=${label}`);
  crashlytics.log(`OOB SDK error - ${name}: code=${code} label=${label}`);
};
