/** Returns an error for the reports, even if something else was thrown. Native modules throw any value. */
export const toError = (thrown: unknown): Error => {
  if (thrown instanceof Error) {
    return thrown;
  }
  try {
    return new Error(typeof thrown === 'string' ? thrown : (JSON.stringify(thrown) ?? 'Unknown error'));
  } catch {
    return new Error('Unknown error');
  }
};
