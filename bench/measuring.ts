/** How much slower than here a phone's processor is. */
export const SLOWDOWN = 4;
export const RUNS = 5;

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
