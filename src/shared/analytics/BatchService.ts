import { engagement } from '@zq/platform';
import { activityEventConfig } from './activityEvents';

const ACTIVITY = 'azme_activity';

/** Reporting of the areas that customers visit, for the service that sends them messages. */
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
