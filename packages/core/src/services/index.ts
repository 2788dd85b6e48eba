export { encodeParameters } from './encodeParameters';
export { SDKContext, SDKProvider, useSDKContext, type SDKConfiguration } from './SDKContext';
export {
  FORM_CONTENT_TYPE,
  JSON_CONTENT_TYPE,
  ServiceBuilder,
  toTechnicalError,
  type CallOptions,
  type EndpointDescriptor,
  type ErrorMapper,
  type Service,
  type Written,
} from './ServiceBuilder';
export { serviceBuilder } from './bankServiceBuilder';
export { WITH_DATA, readLists, requireFields } from './readLists';
