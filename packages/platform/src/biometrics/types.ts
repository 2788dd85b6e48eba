/**
 * Reason why a prompt returned no token. After "cancelled", "failure" and "other" the token is still stored.
 * After any other code it is lost.
 */
export type BiometricFailure = { code: string; message: string };

/** Recognises the owner of the device, and stores tokens that only the owner can read. */
export type Biometrics = {
  biometryAvailability: () => Promise<boolean>;
  /** True if the owner has registered a finger or a face. */
  biometryRegistred: () => Promise<boolean>;
  /** Returns "ANDROID_BIOMETRIC", "IOS_TOUCHID" or "IOS_FACEID", or null if the device has none of them. */
  biometricSupportedType: () => Promise<string | null>;
  /** Returns a text that changes if a finger or a face is added or removed. */
  getBioHashDatabase: () => Promise<string | null>;
  /** Shows the system's prompt and returns the token of the profile. Rejects with a `BiometricFailure`. */
  authenticateByProfileId: (profileId: string) => Promise<string>;
  saveTokenByProfileId: (token: string, profileId: string) => Promise<void>;
  deleteTokenByProfileId: (profileId: string) => Promise<void>;
};

/** Replaces a phone's sensor in a browser. */
export type BiometricSensor = {
  type: string;
  /** Result of the next prompts: "recognised" for the owner, or the code of a failure. */
  answer: 'recognised' | 'cancelled' | 'failure' | 'other' | (string & {});
};
