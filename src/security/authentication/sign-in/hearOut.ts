import { dropGivenUpSignIns } from '@zq/authentication';

type Check = { answer: Promise<void>; isLeft: () => boolean };

/** Sign-ins that the bank is checking. */
const checks = new Set<Check>();

/** A sign-in that its customer leaves ends when the bank has answered, and the session of that answer is over. */
export const hearOut = async (answer: Promise<void>, isLeft: () => boolean): Promise<void> => {
  const check = { answer, isLeft };
  checks.add(check);
  try {
    await answer;
  } finally {
    checks.delete(check);
  }
};

const PATIENCE_MS = 10_000;

/**
 * Before the next sign-in is sent: a device has one session, and what a former customer has left may not take the place of
 * theirs. A line that is dead does not hold them up for long.
 */
export const untilHeardOut = async (): Promise<void> => {
  const left = [...checks].filter(({ isLeft }) => isLeft());
  const limit = setTimeout(dropGivenUpSignIns, PATIENCE_MS);
  await Promise.allSettled(left.map(({ answer }) => answer));
  clearTimeout(limit);
};
