/**
 * Returns an error for the crash reports: a message of ours, with the kind and the place of the cause. The
 * message of the cause is left out, because it can quote an answer or name a customer. Even the engine's own
 * messages quote the key that was read.
 */
export const toReport = (message: string, cause: unknown): Error => {
  const report = new Error(message);
  if (cause instanceof Error) {
    const places = cause.stack?.split('\n').filter((line) => /^ +at /.test(line)) ?? [];
    report.name = cause.name;
    report.stack = [String(report), ...places].join('\n');
  }
  return report;
};
