/**
 * Returns an error for the crash reports: a message of ours, with the kind and the place of the cause. The
 * message of the cause is left out, because it can quote an answer or name a customer. Even the engine's own
 * messages quote the key that was read.
 */
export const toReport = (message: string, cause: unknown): Error => {
  const code = codeOf(cause);
  const report = new Error(code ? `${message}: ${code}` : message);
  if (cause instanceof Error) {
    const places = cause.stack?.split('\n').filter((line) => /^ +at /.test(line)) ?? [];
    report.name = cause.name;
    report.stack = [String(report), ...places].join('\n');
  }
  return report;
};

/**
 * Returns the constant by which a native module names its failure, such as "ERR_NO_ACCESS". The stack of its
 * errors names no line of ours, so only this constant tells them apart. Other codes are left out, because they
 * can be the customer's.
 */
const codeOf = (cause: unknown): string | undefined => {
  const { code } = (cause ?? {}) as { code?: unknown };
  return typeof code === 'string' && /^[A-Z]+(_[A-Z]+)+$/.test(code) ? code : undefined;
};
