export type HttpMetric = {
  start: () => Promise<void>;
  setHttpResponseCode: (status: number) => void;
  setResponsePayloadSize: (size: number) => void;
  setResponseContentType: (contentType: string | null) => void;
  stop: () => Promise<void>;
};

export type Trace = {
  start: () => Promise<void>;
  putAttribute: (name: string, value: string) => void;
  stop: () => Promise<void>;
};

export type PerformanceService = {
  newHttpMetric: (url: string, method: string) => HttpMetric;
  newTrace: (id: string) => Trace;
  setPerformanceCollectionEnabled: (isEnabled: boolean) => Promise<void>;
};
