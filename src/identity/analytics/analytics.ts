import { type BuildType, env } from '@/app/buildSettings';
import { createLogger } from '@/app/logging/logger';
import { getShownLanguage } from '@/i18n/engine';
import { TagManager, type TagManagerEvent, type TagManagerSettings } from '@/platform/tagManager';
import { getLocalSink } from '../localSink';
import { MBOX_CONTENT_NAMES } from './mboxNames';

/** What a feature reports: the event's name and further fields in snake case. */
export type AnalyticsEvent = { event_name: string; [field: string]: unknown };

const ENVIRONMENTS: Record<BuildType, TagManagerSettings['environment']> = {
  debug: 'dev',
  client: 'qa',
  release: 'qa',
  production: 'prod',
};

const logger = createLogger('📈 Analytics');

/** The one way out for analytics events. Events sent before `init` are lost. */
class AnalyticsService {
  initialized = false;
  private context: Record<string, unknown> = {};
  private eventIndex = 0;

  async init(): Promise<void> {
    try {
      await TagManager.start({
        account: 'harvelgroup',
        profile: 'yeltomxs.app',
        environment: ENVIRONMENTS[env.buildType],
        dispatchers: ['Collect', 'RemoteCommands', 'TagManagement'],
        collectors: ['AppData', 'DeviceData', 'Lifecycle', 'Connectivity'],
        isVisitorServiceOn: true,
        localAddress: getLocalSink('analytics'),
      });
      this.initialized = true;
    } catch (error) {
      logger.error('Failed to initialize analytics: ', error);
      throw error;
    }
  }

  setGlobalContext(fields: Record<string, unknown>): void {
    this.context = { ...this.context, ...fields };
  }

  resetGlobalContext(): void {
    this.context = {};
  }

  /** Adds the global context and the event's number; what the event says itself stands. */
  trackEvent(event: AnalyticsEvent): TagManagerEvent | undefined {
    const data = {
      ...this.context,
      eventIndex: this.eventIndex,
      eventUnixTimestamp: Date.now(),
      ...withoutGaps(event),
    };
    const sent = this.send({ name: 'udata event', dataLayer: { data } }, event.event_name);
    if (sent) this.eventIndex += 1;
    return sent;
  }

  /** Asks for targeted content. It comes through `fetchMboxes`. */
  prefetchAdobeTarget(mboxes: string[] = MBOX_CONTENT_NAMES): void {
    const { consent, user_id_eco } = this.context;
    this.send({
      name: 'adobe target fetch',
      dataLayer: { mboxes, consent, page_language: getShownLanguage(), user_id_eco },
    });
  }

  /** Asks for the identity tracking text. It comes through `fetchAdobeTarget`. */
  prefetchB2C(): void {
    this.send({ name: 'azure b2c fetch query', dataLayer: { consents: this.context.consent } });
  }

  /** The next targeted content that arrives. An earlier call that still waits goes without. */
  fetchMboxes = (): Promise<unknown> => nextContent('adobe_target_fetched_mboxes');

  /** The next identity tracking text that arrives, in spite of the name. */
  fetchAdobeTarget = (): Promise<unknown> => nextContent('azure_b2c_fetch_query_response');

  private send(event: TagManagerEvent, name = event.name): TagManagerEvent | undefined {
    if (!this.initialized) {
      logger.warn('Not started, lost:', name);
      return undefined;
    }
    TagManager.track(event);
    return event;
  }
}

const nextContent = (command: string): Promise<unknown> =>
  new Promise((resolve) => TagManager.onCommand(command, ({ content }) => resolve(content)));

/** Null says that there is nothing; a field without a value says nothing. */
const withoutGaps = (event: AnalyticsEvent) =>
  Object.fromEntries(Object.entries(event).filter(([, value]) => value !== undefined));

export const Analytics = new AnalyticsService();
