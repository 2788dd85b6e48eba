export const MAX_CSA_CODE_LENGTH = 6;

/** Six letters and digits with at least one letter: "123456" is no code of the bank. */
export const isCsaCodeValid = (code?: string | null): boolean => /^(?=.*[a-z])[a-z\d]{6}$/i.test(code ?? '');
