export { useVkAuthentication, type VkCredentials } from './form/useVkAuthentication';
export { VirtualKeyboardForm, type VirtualKeyboardFormHandle } from './form/VirtualKeyboardForm';
export { VirtualKeyboardSignature, signaturePanelProps } from './form/VirtualKeyboardSignature';
export { VirtualKeyboard } from './keyboard/VirtualKeyboard';
export { EchecAuthentErrorModal } from './service/EchecAuthentErrorModal';
export {
  AbonnementEnOppositionError,
  AbonnementResilieError,
  AccesEnOppositionError,
  AuthentAutresError,
  AutreClientJetonError,
  AutreClientProfilError,
  EchecAuthentError,
  ExpiredPasswordError,
  ExpiredProvisionalPasswordError,
  InscriptionObligatoireError,
  KeyboardError,
  MaxTryReachedError,
  VkTechnicalError,
  isAutreClientJetonError,
  isEchecAuthentError,
} from './service/errors';
export { isPortalAction } from './service/portals';
export { VkAuthentService, type VkAuthRequest } from './service/VkAuthentService';
