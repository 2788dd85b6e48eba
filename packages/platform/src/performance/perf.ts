import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { PerformanceService } from './types';

type ResponseFacts = { status?: number; size?: number; contentType?: string | null };

/** Native module for measurements. A number identifies each one that is running. */
type NativePerformance = {
  startTrace: (handle: number, id: string) => Promise<void>;
  stopTrace: (handle: number, attributes: Record<string, string>) => Promise<void>;
  startHttpMetric: (handle: number, url: string, method: string) => Promise<void>;
  stopHttpMetric: (handle: number, response: ResponseFacts) => Promise<void>;
  setCollectionEnabled: (isEnabled: boolean) => Promise<void>;
};

const service = () => TurboModuleRegistry.get<NativePerformance & TurboModule>('ZQPerformance');

let lastHandle = 0;

export const perf: PerformanceService = {
  newTrace: (id) => {
    const handle = ++lastHandle;
    const attributes: Record<string, string> = {};
    return {
      start: async () => service()?.startTrace(handle, id),
      putAttribute: (name, value) => {
        attributes[name] = value;
      },
      stop: async () => service()?.stopTrace(handle, attributes),
    };
  },
  newHttpMetric: (url, method) => {
    const handle = ++lastHandle;
    const response: ResponseFacts = {};
    return {
      start: async () => service()?.startHttpMetric(handle, url, method),
      setHttpResponseCode: (status) => {
        response.status = status;
      },
      setResponsePayloadSize: (size) => {
        response.size = size;
      },
      setResponseContentType: (contentType) => {
        response.contentType = contentType;
      },
      stop: async () => service()?.stopHttpMetric(handle, response),
    };
  },
  setPerformanceCollectionEnabled: async (isEnabled) => service()?.setCollectionEnabled(isEnabled),
};
