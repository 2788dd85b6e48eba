export { FBHttpMetrics } from './FBHttpMetrics';
export { PerformanceStore } from './PerformanceStore';
export { usePerfMonitoring } from './usePerfMonitoring';
