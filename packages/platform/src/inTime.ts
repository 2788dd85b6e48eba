/**
 * Returns the answer of a service, or rejects once the time limit has passed. For services that the customer
 * can do without.
 */
export const inTime = async <Answer>(
  answer: Promise<Answer>,
  limitInMs: number,
  service: string,
): Promise<Answer> => {
  let limit: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    limit = setTimeout(() => reject(new Error(`${service} did not answer in time`)), limitInMs);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(limit));
};
