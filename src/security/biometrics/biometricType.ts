import type { IconName } from '@zq/components';

export type BiometricIcon = 'biometric' | 'touch_id' | 'face_id';

/** Icon and name of the recognition that this device has. */
export type BiometricConfig = {
  icon: BiometricIcon;
  type: string;
  /** True until the device has answered, or if the application doesn't know this kind of recognition. */
  firstTimeRendering?: true;
};

export type LabelForm = {
  /** True for the name within a sentence. */
  inSentence?: boolean;
  /** True for the label of the link to its settings. */
  forSettings?: boolean;
};

type Labels = { icon: BiometricIcon; inSentence?: string; forSettings?: string; plain: string };

const known: { readonly [deviceType: string]: Labels } = {
  ANDROID_BIOMETRIC: {
    icon: 'biometric',
    inSentence: 'la biométrie',
    forSettings: 'Paramétrer la Biométrie',
    plain: 'Biométrie',
  },
  IOS_TOUCHID: { icon: 'touch_id', forSettings: 'Paramétrer Touch ID', plain: 'Touch ID' },
  IOS_FACEID: { icon: 'face_id', forSettings: 'Paramétrer Face ID', plain: 'Face ID' },
};

const unknown: Labels = { icon: 'biometric', inSentence: 'la biométrie', plain: 'Biométrie' };

export const getBiometricConfigByType = (
  deviceType: string,
  { inSentence = false, forSettings = false }: LabelForm = {},
): BiometricConfig => {
  const labels = known[deviceType] ?? unknown;
  return {
    icon: labels.icon,
    type: (inSentence && labels.inSentence) || (forSettings && labels.forSettings) || labels.plain,
    ...(labels === unknown && { firstTimeRendering: true }),
  };
};

const icons: { readonly [icon: string]: IconName } = {
  touch_id: 'ico_touch_id',
  face_id: 'ico_face_id',
};

export const getIconByBiometricType = (icon: string): IconName => icons[icon] ?? 'ico_biometric';
