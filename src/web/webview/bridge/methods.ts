import { authenticationMethods } from './authenticationMethods';
import { customerMethods } from './customerMethods';
import { deviceMethods } from './deviceMethods';
import { fileMethods } from './fileMethods';
import type { BridgeMethods } from './methodNames';
import { navigationMethods } from './navigationMethods';
import { overlayMethods } from './overlayMethods';
import { popinMethods } from './popinMethods';
import { signatureMethods } from './signatureMethods';
import { trackingMethods } from './trackingMethods';

/** All methods by their names. Import them only through `onDemand.ts`, which is loaded later. */
export const methods: Required<BridgeMethods> = {
  ...navigationMethods,
  ...popinMethods,
  ...overlayMethods,
  ...fileMethods,
  ...customerMethods,
  ...deviceMethods,
  ...trackingMethods,
  ...authenticationMethods,
  ...signatureMethods,
};
