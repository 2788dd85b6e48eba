/** Why a prompt gave no token. "cancelled", "failure" and "other" leave the token as it was; else it is lost. */
export type BiometricFailure = { code: string; message: string };

/** Recognises the device's owner, and keeps tokens that only they can take out again. */
export type Biometrics = {
  biometryAvailability: () => Promise<boolean>;
  /** The owner has enrolled a finger or a face. */
  biometryRegistred: () => Promise<boolean>;
  /** "ANDROID_BIOMETRIC", "IOS_TOUCHID" or "IOS_FACEID"; nothing on a device that has none of them. */
  biometricSupportedType: () => Promise<string | null>;
  /** Changes with the fingers and faces that are enrolled. */
  getBioHashDatabase: () => Promise<string | null>;
  /** Shows the system's prompt and gives the token of that profile; rejects with a `BiometricFailure`. */
  authenticateByProfileId: (profileId: string) => Promise<string>;
  saveTokenByProfileId: (token: string, profileId: string) => Promise<void>;
  deleteTokenByProfileId: (profileId: string) => Promise<void>;
};

/** Stands for a phone's sensor where there is none. */
export type BiometricSensor = {
  type: string;
  /** What comes of the next prompts: the owner is recognised, or the code of a failure. */
  answer: 'recognised' | 'cancelled' | 'failure' | 'other' | (string & {});
};
