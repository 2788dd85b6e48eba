/** The system's own question for a rating. It decides by itself whether it shows. */
export type InAppReview = {
  isAvailable: () => boolean;
  show: () => Promise<void>;
};
