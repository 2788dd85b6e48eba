/*
 * Runs the sign-in procedures that a demand offers, one after the other. A run sorts them by
 * `priorite`, asks all their tasks at once whether they are available, then starts the available
 * ones singly. A cancelled procedure hands over to the next, while a success or an error ends the
 * run and passes through an interceptor before the caller gets it. Tasks, listeners and
 * interceptors are static, so the whole program shares them, and a task must be registered before
 * a demand that offers it.
 */
import { noteSignIn, type StepUpDemand, type StepUpProcedure } from '@zq/core';
import { crashlytics, inTime } from '@zq/platform';
import { countAct } from './acts';
import {
  AuthenticationTaskCancelResult,
  CanceledAuthentError,
  NoProcedureError,
  isSuccessfulAuthentication,
  type AuthenticationResult,
  type AuthenticationTask,
} from './task';

type StartingListener = (cible: string) => void;
export type AuthenticationEndHandler = (
  type_proc: string,
  cible: string,
  result: AuthenticationResult,
) => void | Promise<void>;

type AuthenticationRequest = {
  chgtnivauth: StepUpDemand;
  chgtnivauthReason?: string | null;
  /** Aborts when the sign-in is given up. No further sign-in screen opens then. */
  signal?: AbortSignal;
  /** False if only procedures without a screen may run. See `Run` in AuthenticationQueueManager.ts. */
  mayOpenScreen?: boolean;
  /** True if procedures without a screen must be skipped, because they haven't reached the level. */
  needsCustomer?: boolean;
};

/**
 * Sign-in procedures of the application. `startAuthenticationProcess` runs those that the bank offers, in its
 * order, until one isn't cancelled.
 */
export class AuthenticationTaskManager {
  private static readonly tasks = new Map<string, AuthenticationTask>();
  private static readonly startingListeners: StartingListener[] = [];
  private static onSuccess: AuthenticationEndHandler | undefined;
  private static onFailure: AuthenticationEndHandler | undefined;

  static registerAuthenticationTask(type_proc: string, task: AuthenticationTask) {
    // A second registration under the same name replaces the first.
    AuthenticationTaskManager.tasks.set(type_proc, task);
  }

  static setAuthenticationTaskSuccessInterceptor(handler: AuthenticationEndHandler) {
    AuthenticationTaskManager.onSuccess = handler;
  }

  static setAuthenticationTaskFailureInterceptor(handler: AuthenticationEndHandler) {
    AuthenticationTaskManager.onFailure = handler;
  }

  static addAuthenticationStartingListener(listener: StartingListener) {
    AuthenticationTaskManager.startingListeners.push(listener);
  }

  static async startAuthenticationProcess({
    chgtnivauth,
    chgtnivauthReason,
    signal,
    mayOpenScreen = true,
    needsCustomer = false,
  }: AuthenticationRequest): Promise<AuthenticationResult> {
    const { cible, list_proc } = chgtnivauth;
    const sorted = AuthenticationTaskManager.sortAuthProcList(list_proc);
    const available = await AuthenticationTaskManager.findAvailableAuthenticationProcedures(sorted);
    const hasScreen = ({ type_proc }: StepUpProcedure) =>
      !AuthenticationTaskManager.tasks.get(type_proc)?.isSilent;
    const procedures = needsCustomer ? available.filter(hasScreen) : available;
    if (procedures.length === 0) {
      // Differs from a cancelled run: the promise rejects, no listener is called and no
      // interceptor hears of it.
      throw new NoProcedureError(`No authentication procedure available : ${JSON.stringify(sorted)}`);
    }
    if (chgtnivauthReason === 'niv_auth_insuff' && !signal?.aborted) {
      AuthenticationTaskManager.startingListeners.forEach((listener) => listener(cible));
    }

    let lastCanceledProcedureType = '';
    for (const [index, procedure] of procedures.entries()) {
      // `isAvailable` returned false for procedures without a task, so each one left here has one.
      const task = AuthenticationTaskManager.tasks.get(procedure.type_proc)!;
      // Ends the run instead of skipping the procedure. With `mayOpenScreen` false, a silent
      // procedure behind one with a screen doesn't start either.
      if (signal?.aborted || !(mayOpenScreen || task.isSilent)) {
        break;
      }
      const result = await task.start({
        chgtnivauth: { ...chgtnivauth, prefix: chgtnivauth.prefix ?? undefined },
        procedure,
        lastCanceledProcedureType,
        hasNext: procedures.slice(index + 1).some(hasScreen),
        signal,
      });
      if (result !== AuthenticationTaskCancelResult) {
        // A silent success must not count as an act. Otherwise `isRepeatedInVain` would start from
        // 0 after each one, and a request whose token never reaches the level would be repeated
        // without end.
        if (isSuccessfulAuthentication(result) && !task.isSilent) {
          countAct();
          noteSignIn();
        }
        const onEnd = isSuccessfulAuthentication(result)
          ? AuthenticationTaskManager.onSuccess
          : AuthenticationTaskManager.onFailure;
        // The caller goes on only after the interceptor has finished. If the interceptor rejects,
        // so does the run.
        await onEnd?.(procedure.type_proc, cible, result);
        return result;
      }
      lastCanceledProcedureType = procedure.type_proc;
    }

    // Empty if the loop ended before a procedure was cancelled, and then nothing is reported. If
    // "code" and then "sms" were cancelled, the interceptor is called once, with "sms".
    if (lastCanceledProcedureType) {
      await AuthenticationTaskManager.onFailure?.(
        lastCanceledProcedureType,
        cible,
        new CanceledAuthentError(),
      );
    }
    return AuthenticationTaskCancelResult;
  }

  static sortAuthProcList(procedures: readonly StepUpProcedure[]): StepUpProcedure[] {
    // `sort` works in place, so the copy keeps the demand's own list as it was. Equal priorities
    // stay in the order of the demand.
    const sorted = [...procedures];
    sorted.sort((one, other) => one.priorite - other.priorite);
    return sorted;
  }

  static async findAvailableAuthenticationProcedures(
    sorted: readonly StepUpProcedure[],
  ): Promise<StepUpProcedure[]> {
    // The answers keep the order of `sorted`, which the filter by index below relies on.
    const areAvailable = await Promise.all(
      sorted.map((procedure) =>
        isAvailable(AuthenticationTaskManager.tasks.get(procedure.type_proc), {
          procedure,
          procListSize: sorted.length,
        }),
      ),
    );
    return sorted.filter((_, index) => areAvailable[index]);
  }
}

/**
 * Returns false if the application doesn't know the procedure. Also returns false if its module fails or stays
 * silent, so that the customer can sign in another way.
 */
const isAvailable = async (
  task: AuthenticationTask | undefined,
  query: Parameters<AuthenticationTask['isAvailable']>[0],
): Promise<boolean> => {
  if (!task) {
    return false;
  }
  const { module } = task;
  try {
    const answer = task.isAvailable(query);
    // The `await` is needed for the `catch` to see a late rejection. A task without `module` has
    // no time limit.
    return await (module ? inTime(answer, module.limitInMs, module.name) : answer);
  } catch (error) {
    crashlytics.recordError(error, 'AuthenticationTaskManager#isAvailable');
    return false;
  }
};
