export const MAX_CSA_CODE_LENGTH = 6;

/**
 * Returns true for six letters and digits with at least one letter, because the bank sends no other codes.
 */
export const isCsaCodeValid = (code?: string | null): boolean => /^(?=.*[a-z])[a-z\d]{6}$/i.test(code ?? '');
