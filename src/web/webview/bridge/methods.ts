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

/** Every method, behind its name. It comes with `onDemand.ts`: import it from nowhere else. */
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
