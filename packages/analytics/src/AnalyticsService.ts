import {
  fillPlaceholders,
  isComplete,
  type EventDescription,
  type EventTable,
  type EventValues,
} from './eventDescription';
import { TagManagerSdk } from './TagManagerSdk';
import { ENV_WORK } from './vocabulary';

export type EventTables = { clickBaseEventConfig: EventTable; screenBaseEventConfig: EventTable };

const WORKING_ENVIRONMENTS: Record<string, string | undefined> = {
  hf: ENV_WORK.HOMOLOGATION,
  hml: ENV_WORK.HOMOLOGATION,
  demo: ENV_WORK.RECETTE,
  vf: ENV_WORK.RECETTE,
  'vf-kli': ENV_WORK.RECETTE,
  prod: ENV_WORK.PRODUCTION,
  production: ENV_WORK.PRODUCTION,
  preproduction: ENV_WORK.PREPROD,
};

/** Builds one event for each screen view or tap, as described in its table, and sends it. */
export class AnalyticsService {
  clickEventConfig: EventTable = {};
  screenEventConfig: EventTable = {};
  /** Fields of every event. */
  baseEvent: EventDescription = {};

  private readonly loadTables: () => Promise<EventTables>;

  /** Creates the service. If `tables` is a function, the tables load only when there is an event to send. */
  constructor(
    readonly env: string,
    tables: EventTables | (() => Promise<EventTables>),
  ) {
    if (typeof tables === 'function') {
      this.loadTables = tables;
    } else {
      this.loadTables = async () => tables;
      this.useTables(tables);
    }
  }

  async trackScreen(screenKey: string, values?: EventValues): Promise<void> {
    if (screenKey) {
      await this.track(() => this.getScreenEventConfig(screenKey, values));
    }
  }

  /** `screenKey` names the screen on which the tap happened. */
  async trackClick(clickKey: string, screenKey?: string, values?: EventValues): Promise<void> {
    await this.track(() => this.getClickEventConfig(clickKey, screenKey, values));
  }

  async trackEvent({ event_name, ...event }: EventDescription): Promise<void> {
    await this.sendEvent({ ...event, event_label: event_name ?? '' });
  }

  async sendEvent(event: EventDescription): Promise<void> {
    await TagManagerSdk.sendEvent(event.event ?? 'missing_eventName', event);
  }

  /**
   * Returns the fields that every event has at this moment. An application can override this to add its own.
   */
  async getBaseEvent(): Promise<EventDescription> {
    return this.baseEvent;
  }

  updateBaseEvent(fields: EventDescription): void {
    this.baseEvent = { ...this.baseEvent, ...fields };
  }

  resetBaseEvent(): void {
    this.baseEvent = {};
  }

  setCurrentRoute(name: string): void {
    this.updateBaseEvent({ page_current_route: name });
  }

  setPreviousRoute(name: string): void {
    this.updateBaseEvent({ previous_route_name: name });
  }

  async getPreviousRoute(): Promise<string | null | undefined> {
    return this.baseEvent.previous_route_name;
  }

  isScreenInConfiguration(screenKey: string): boolean {
    return Object.hasOwn(this.screenEventConfig, screenKey);
  }

  /** Returns the event of a screen, or undefined if there is none to send. */
  async getScreenEventConfig(screenKey: string, values?: EventValues): Promise<EventDescription | undefined> {
    const [baseEvent] = await this.prepare();
    return this.isScreenInConfiguration(screenKey)
      ? this.compose(baseEvent, this.replaceValueInConfig(this.screenEventConfig[screenKey], values))
      : undefined;
  }

  /** Returns the event of a tap, or undefined if there is none to send. */
  async getClickEventConfig(
    clickKey: string,
    screenKey?: string,
    values?: EventValues,
  ): Promise<EventDescription | undefined> {
    const [baseEvent] = await this.prepare();
    return Object.hasOwn(this.clickEventConfig, clickKey)
      ? this.compose(
          baseEvent,
          this.getCurrentScreenConfigForClickEvent(screenKey, values),
          this.replaceValueInConfig(this.clickEventConfig[clickKey], values),
        )
      : undefined;
  }

  /** Returns the fields that describe the screen on which a tap happened. */
  getCurrentScreenConfigForClickEvent(screenKey?: string, values?: EventValues): EventDescription {
    if (!screenKey || !this.isScreenInConfiguration(screenKey)) {
      return {};
    }
    const screen = this.replaceValueInConfig(this.screenEventConfig[screenKey], values);
    return {
      page_name_concatenation: screen?.page_name_concatenation,
      page_page_section: screen?.page_section,
    };
  }

  replaceValueInConfig(description?: EventDescription, values?: EventValues): EventDescription | undefined {
    return description && fillPlaceholders(description, values);
  }

  ckeckIfEventDataIsComplete(event: EventDescription): boolean {
    return isComplete(event);
  }

  getEnvWork(): { env_work: string } {
    return { env_work: WORKING_ENVIRONMENTS[this.env] ?? ENV_WORK.LOCAL };
  }

  getLocalUniqueId = () => TagManagerSdk.getLocalUniqueId();
  getSdkId = () => TagManagerSdk.getTcSdkId();
  getOSVersion = () => TagManagerSdk.getOSVersion();
  getDeviceName = () => TagManagerSdk.getDeviceName();
  getDeviceBrand = () => TagManagerSdk.getDeviceBrand();
  getIsFirstVisit = () => TagManagerSdk.getIsFirstVisit();
  getAppVersion = () => TagManagerSdk.getAppVersion();
  getAppBuild = () => TagManagerSdk.getAppBuild();
  getAdDeviceId = () => TagManagerSdk.getAdDeviceId();

  /** Sends an event. Ignores a failure, because it must not disturb the customer. */
  private async track(build: () => Promise<EventDescription | undefined>): Promise<void> {
    try {
      const event = await build();
      if (event) {
        await this.trackEvent(event);
      }
    } catch {
      // This event is lost.
    }
  }

  /** Reads the base event now, even if the tables still have to load. */
  private prepare(): Promise<[EventDescription, void]> {
    return Promise.all([this.getBaseEvent(), this.loadTables().then((tables) => this.useTables(tables))]);
  }

  private useTables({ clickBaseEventConfig, screenBaseEventConfig }: EventTables): void {
    this.clickEventConfig = clickBaseEventConfig;
    this.screenEventConfig = screenBaseEventConfig;
  }

  /**
   * Joins the parts of an event. If two parts have the same field, the later one counts. Returns undefined if
   * a placeholder has no value.
   */
  private compose(...parts: (EventDescription | undefined)[]): EventDescription | undefined {
    const event = Object.assign({}, ...parts, this.getEnvWork()) as EventDescription;
    return this.ckeckIfEventDataIsComplete(event) ? event : undefined;
  }
}
