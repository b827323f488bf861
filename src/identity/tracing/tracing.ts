/*
 * Stands between the app and the crash reporter. Other code writes facts into `context`;
 * `traceException` and `supportRequest` turn them into a fresh scope for each report, and the
 * reporter hands the report to `beforeSend`, where it is redacted or dropped. `init` has to run
 * first, and `enabled` runs it again whenever the choice changes. Breadcrumbs take a shorter way
 * and are redacted as they are added.
 */
import { env } from '@/app/buildSettings';
import { CRASH_REPORTS } from '@/app/hosts';
import { createLogger } from '@/app/logging/logger';
import { BUILD_VALUES } from '@/platform/buildValues';
import type { ReportScope, SeverityLevel, Timing } from '@/platform/crashReport';
import { crashReporter } from '@/platform/crashReporter';
import { getDeviceId } from '@/platform/deviceInfo';
import { isScreenReaderOn } from '@/platform/screenReader';
import { getLocalSink } from '../localSink';
import { describeData, describeError, describeRequest } from './describeError';
import { prepareReport } from './prepareReport';
import { redact } from './redact';

/** Facts about this installation that every crash report carries; each owner writes its own fields. */
export type TracingContext = {
  apiEnv?: string;
  apiEndpoint?: string;
  appLanguage?: string | null;
  appCountry?: string | null;
  ecoID?: string | null;
  platformID?: string | null;
  unregistered?: boolean;
};

export type BreadcrumbCategory = 'auth' | 'connection' | 'notificare';
export type { SeverityLevel };

/** A running measurement. One that was stored and restored has no `end` any more. */
export type TracingTransaction = Partial<Timing>;

type Installation = { appInstanceID: string };
type Contexts = Map<string, Record<string, unknown>>;

const logger = createLogger('🩺  Tracing');

/** Crash reports and breadcrumbs. Whatever is reported before `init` is dropped. */
class TracingService {
  /**
   * Never goes back to false: after a refusal the calls still get through here, and `isEnabled` is
   * what stops the reports.
   */
  initialized = false;
  isEnabled = true;
  private ctx: TracingContext = {};
  private appInstanceID = '';
  private activeTransaction: Timing | undefined;

  /**
   * Merges instead of replacing, so that each owner can write its own fields. Leaving a field out
   * keeps its old value: at sign-out `ecoID` must be set to null.
   */
  set context(fields: TracingContext) {
    this.ctx = { ...this.ctx, ...fields };
  }

  get context(): TracingContext {
    return this.ctx;
  }

  async init({ appInstanceID }: Installation): Promise<void> {
    this.appInstanceID = appInstanceID;
    try {
      this.start();
      const { tags, context } = await this.getTracingScope();
      // A snapshot of the context at this moment, without the customer. Later changes reach it
      // only with the next `init`.
      crashReporter.setScope({
        tags: Object.fromEntries(tags),
        contexts: Object.fromEntries(context),
      });
    } catch (error) {
      logger.error('The scope could not be built:', error);
    }
    // Set even when the scope failed, since errors can be reported without it. During the first
    // start it stays false until the scope has been awaited, and calls made meanwhile are dropped.
    this.initialized = true;
  }

  /** Follows the customer's choice. What was reported before a refusal still leaves. */
  async enabled(isEnabled: boolean, installation: Installation): Promise<void> {
    // Changed before the flush, because `beforeSend` reads it for each report. A flush that fails
    // is ignored, so the reporter is started again with the new choice either way.
    this.isEnabled = isEnabled;
    if (!isEnabled) await crashReporter.flush().catch(() => {});
    await this.init(installation);
  }

  async getTracingScope() {
    const screenReaderEnabled = await isScreenReaderOn();
    const { appInstanceID } = this;
    const { apiEnv, apiEndpoint, appLanguage, appCountry, unregistered, ecoID, platformID } =
      this.ctx;
    const tags = new Map<string, string | boolean | undefined>([
      ['api_env', apiEnv],
      ['app_instance_id', appInstanceID],
      ['try_the_app', unregistered],
    ]);
    // While `unregistered` is undefined, the details say "registered".
    const context: Contexts = new Map([
      ['technical context', { deviceId: getDeviceId(), appInstanceID }],
      ['api', { apiEnv, apiEndpoint }],
      ['accessibility', { screenReaderEnabled }],
      [
        'app instance details',
        {
          appLanguage,
          appCountry,
          userRegistration: unregistered ? 'unregistered' : 'registered',
        },
      ],
    ]);
    /** Adds all of it to one report, and who the customer is. */
    const setTracingScope = (scope: ReportScope): ReportScope => ({
      ...scope,
      tags: { ...Object.fromEntries(tags), ...(ecoID ? { eco_id: ecoID } : {}), ...scope.tags },
      contexts: { ...Object.fromEntries(context), ...scope.contexts },
      ...(ecoID ? { user: { id: ecoID, platformID } } : {}),
    });
    // `init` uses the two maps, reports use the function. In it the report's own tags and contexts
    // win over those of the installation, while the user is added last and only with an `ecoID`:
    // "eco" gives both the tag `eco_id` and the user's id.
    return { tags, context, setTracingScope };
  }

  breadcrumb(message: string, category?: BreadcrumbCategory, data?: Record<string, unknown>): void {
    if (!this.initialized) return logger.log('Not started, breadcrumb lost:', message);
    crashReporter.addBreadcrumb({ message, category: category ?? 'generic', data });
  }

  async traceException(
    error: unknown,
    additionalData?: Record<string, unknown>,
    level?: SeverityLevel,
  ): Promise<void> {
    if (!this.initialized) return logger.warn('Not started, error lost:', error);
    try {
      const { setTracingScope } = await this.getTracingScope();
      const scope = setTracingScope({
        ...describeData(additionalData),
        ...describeRequest(error),
        ...(level ? { level } : {}),
      });
      // The scope was read from the original error; the reporter gets the reworded copy, which is
      // still a `ClientError` and so is grouped by operation and reason.
      crashReporter.captureException(describeError(error), scope);
    } catch (failure) {
      // If building the scope or the description throws, that failure is reported instead, with
      // the original error redacted beside it.
      crashReporter.captureException(failure, { extra: { hint: redact(error) } });
    }
  }

  /** Gives the number that a customer's mail to us can quote. */
  async supportRequest(contexts: Contexts = new Map()): Promise<string | undefined> {
    if (!this.initialized) {
      logger.warn('Not started, no support reference');
      return undefined;
    }
    const { setTracingScope } = await this.getTracingScope();
    // A context given by the caller replaces one of the same name, such as "api", as a whole.
    const scope = setTracingScope({ contexts: Object.fromEntries(contexts) });
    return crashReporter.captureMessage('Customer support identification', scope);
  }

  /** Measures until the caller ends it. */
  startTransaction({ name }: { name: string }): TracingTransaction | null {
    if (!this.initialized) {
      logger.log('Not started, not measured:', name);
      return null;
    }
    const timing = crashReporter.startTiming(name);
    const transaction: Timing = {
      end: (details) => {
        timing.end(details);
        // Only the latest measurement is the active one. If A starts and then B, ending A leaves B
        // active; ending B leaves none, even if A still runs.
        if (this.activeTransaction === transaction) this.setActiveTransaction(undefined);
      },
    };
    this.setActiveTransaction(transaction, timing);
    return transaction;
  }

  getActiveTransaction(): TracingTransaction | undefined {
    return this.activeTransaction;
  }

  private setActiveTransaction(transaction: Timing | undefined, timing?: Timing) {
    this.activeTransaction = transaction;
    crashReporter.setCurrentTiming(timing);
  }

  private start() {
    // One rate for both settings below: everything where debugging is possible, otherwise 0.2,
    // about one in five.
    const rate = env.canDebug ? 1 : 0.2;
    crashReporter.start({
      dsn: BUILD_VALUES.crashReports ?? CRASH_REPORTS,
      localAddress: getLocalSink('crashes'),
      isEnabled: !env.isDebugBuild && this.isEnabled,
      environment: env.buildType,
      sampleRate: rate,
      profilesSampleRate: rate,
      denyUrls: [/^https?:\/\/localhost:8081\//],
      normalizeDepth: 6,
      beforeSend: (report, error) => {
        // Asked for each report and not just at the start, so a refusal works before the reporter
        // has been started again.
        const prepared = this.isEnabled ? prepareReport(report, error) : null;
        if (env.isDebugBuild) logger.debug(prepared);
        return prepared;
      },
      // Native crashes are reported without `beforeSend`, but with these.
      beforeBreadcrumb: (breadcrumb) => redact(breadcrumb) as typeof breadcrumb,
    });
  }
}

export const Tracing = new TracingService();
