/** Dialog of the system that asks for a rating. The system decides whether it appears. */
export type InAppReview = {
  isAvailable: () => boolean;
  show: () => Promise<void>;
};
