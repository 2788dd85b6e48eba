/** True for the format of accounts outside the SEPA zone. They only allow international transfers. */
export const isOutsideSepa = (format?: string | null): boolean => format === 'H';
