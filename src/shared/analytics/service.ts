/*
 * Creates the analytics service instance that the tracking functions here share.
 */
import { PriAnalyticsService } from './PriAnalyticsService';

export const AnalyticsService = new PriAnalyticsService();
