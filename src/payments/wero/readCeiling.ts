const OTHERWISE = 1000;

/** In euros. The bank may send a text, or nothing that can be read. */
export const readCeiling = (ceiling?: number | string | null): number => {
  const euros = Number.parseFloat(String(ceiling));
  return Number.isNaN(euros) ? OTHERWISE : euros;
};
