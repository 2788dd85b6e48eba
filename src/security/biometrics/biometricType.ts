import type { IconName } from '@zq/components';

export type BiometricIcon = 'biometric' | 'touch_id' | 'face_id';

/** How the application calls and draws what recognises the customer on their device. */
export type BiometricConfig = {
  icon: BiometricIcon;
  type: string;
  /** Only while nobody knows what the device has, or when it has nothing that the application knows. */
  firstTimeRendering?: true;
};

export type LabelForm = {
  /** As it stands inside a sentence. */
  inSentence?: boolean;
  /** As the entry that leads to its settings. */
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
