import { engagement } from '@zq/platform';
import { activityEventConfig } from './activityEvents';

const ACTIVITY = 'azme_activity';

/** Reports of the areas that customers visit. They go to the service that sends messages to customers. */
export class BatchService {
  static isScreenInActivityConfig(route: string): boolean {
    return Object.hasOwn(activityEventConfig, route);
  }

  /** Returns the name and the label of the event. */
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
