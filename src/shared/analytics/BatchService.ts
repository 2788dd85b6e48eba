import { engagement } from '@zq/platform';
import { activityEventConfig } from './activityEvents';

const ACTIVITY = 'azme_activity';

/** Tells the service that writes to customers which areas of the application they visit. */
export class BatchService {
  static isScreenInActivityConfig(route: string): boolean {
    return Object.hasOwn(activityEventConfig, route);
  }

  /** The event's name and its label. */
  static getEventActivityFromConfig(route: string): [name: string, label: string] | undefined {
    const label = BatchService.isScreenInActivityConfig(route) ? activityEventConfig[route] : undefined;
    return label ? [ACTIVITY, label] : undefined;
  }

  static trackActivity(route: string): void {
    const event = BatchService.getEventActivityFromConfig(route);
    if (event) {
      engagement.trackEvent(...event);
    }
  }
}
