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

/** Turns a screen view or a tap into one event, as its table describes it, and sends it. */
export class AnalyticsService {
  clickEventConfig: EventTable = {};
  screenEventConfig: EventTable = {};
  /** Fields of every event. */
  baseEvent: EventDescription = {};

  private readonly loadTables: () => Promise<EventTables>;

  /** Tables that are given as a function are loaded with the first event. */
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

  /** The screen key names where the tap happened. */
  async trackClick(clickKey: string, screenKey?: string, values?: EventValues): Promise<void> {
    await this.track(() => this.getClickEventConfig(clickKey, screenKey, values));
  }

  async trackEvent({ event_name, ...event }: EventDescription): Promise<void> {
    await this.sendEvent({ ...event, event_label: event_name ?? '' });
  }

  async sendEvent(event: EventDescription): Promise<void> {
    await TagManagerSdk.sendEvent(event.event ?? 'missing_eventName', event);
  }

  /** What an application adds to every event; it is asked at the moment of the event. */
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

  /** The event of a screen; nothing when there is none to send. */
  async getScreenEventConfig(screenKey: string, values?: EventValues): Promise<EventDescription | undefined> {
    const [baseEvent] = await this.prepare();
    return this.isScreenInConfiguration(screenKey)
      ? this.compose(baseEvent, this.replaceValueInConfig(this.screenEventConfig[screenKey], values))
      : undefined;
  }

  /** The event of a tap; nothing when there is none to send. */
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

  /** What a tap tells of the screen that it happened on. */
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

  /** Nobody waits for an event, and one that fails disturbs nobody. */
  private async track(build: () => Promise<EventDescription | undefined>): Promise<void> {
    try {
      const event = await build();
      if (event) {
        await this.trackEvent(event);
      }
    } catch {
      // Not counted.
    }
  }

  /** The base event is the one of now, also when the tables are still to come. */
  private prepare(): Promise<[EventDescription, void]> {
    return Promise.all([this.getBaseEvent(), this.loadTables().then((tables) => this.useTables(tables))]);
  }

  private useTables({ clickBaseEventConfig, screenBaseEventConfig }: EventTables): void {
    this.clickEventConfig = clickBaseEventConfig;
    this.screenEventConfig = screenBaseEventConfig;
  }

  /** Later parts win. */
  private compose(...parts: (EventDescription | undefined)[]): EventDescription | undefined {
    const event = Object.assign({}, ...parts, this.getEnvWork()) as EventDescription;
    return this.ckeckIfEventDataIsComplete(event) ? event : undefined;
  }
}
