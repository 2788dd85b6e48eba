const OTHERWISE = 1000;

/** Returns the ceiling in euros, or 1000 if the bank sends no readable number. */
export const readCeiling = (ceiling?: number | string | null): number => {
  const euros = Number.parseFloat(String(ceiling));
  return Number.isNaN(euros) ? OTHERWISE : euros;
};
