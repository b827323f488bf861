import { toHex } from './bytes';
import type {
  Breadcrumb,
  CrashReporter,
  CrashReporterOptions,
  ReportScope,
  SeverityLevel,
} from './crashReport';
import { Sink } from './sink';

const KEPT_BREADCRUMBS = 100;

let options: CrashReporterOptions | undefined;
let sink: Sink | undefined;
let common: ReportScope = {};
let breadcrumbs: Breadcrumb[] = [];

/**
 * The little that a browser needs: the vendor's own package is heavier than the app's start. Reports reach
 * the local back end only, as does everything from the browser build.
 */
export const crashReporter: CrashReporter = {
  start(given) {
    if (!options) listenForCrashes();
    if (given.localAddress !== options?.localAddress) {
      sink = given.localAddress ? new Sink(given.localAddress) : undefined;
    }
    options = given;
    if (given.isEnabled) return;
    sink?.forget();
    breadcrumbs = [];
  },

  flush: async () => sink?.flush(),

  setScope({ tags, contexts }) {
    common = {
      tags: { ...common.tags, ...tags },
      contexts: { ...common.contexts, ...contexts },
    };
  },

  setTags: (tags) => crashReporter.setScope({ tags }),

  addBreadcrumb(breadcrumb) {
    if (!options?.isEnabled) return;
    const kept = options.beforeBreadcrumb({ timestamp: Date.now() / 1000, ...breadcrumb });
    breadcrumbs = [...breadcrumbs, kept].slice(-KEPT_BREADCRUMBS);
  },

  captureException(error, scope) {
    if (options && Math.random() < options.sampleRate) send(describe(error), scope, error);
  },

  captureMessage: (message, scope) => send({ message }, { level: 'info', ...scope }),

  startTiming(name) {
    const startedAt = performance.now();
    let isRunning = true;
    return {
      end(details) {
        if (!isRunning) return;
        isRunning = false;
        const milliseconds = Math.round(performance.now() - startedAt);
        if (options && Math.random() < options.profilesSampleRate) {
          send({ type: 'transaction', name, milliseconds, ...details });
        }
      },
    };
  },

  setCurrentTiming() {},
  registerNavigationContainer() {},

  crash() {
    setTimeout(() => {
      throw new Error('A crash outside the app was asked for');
    });
  },

  wrap: (root) => root,
};

function send(
  content: Record<string, unknown>,
  { level = 'error', transactionName, ...scope }: ReportScope = {},
  error?: unknown,
): string {
  const event_id = toHex(crypto.getRandomValues(new Uint8Array(16)));
  if (!options?.isEnabled) return event_id;
  const report = options.beforeSend(
    {
      ...content,
      event_id,
      timestamp: new Date().toISOString(),
      platform: 'javascript',
      environment: options.environment,
      ...(content.type === 'transaction' ? {} : { level, breadcrumbs }),
      ...(transactionName ? { transaction: transactionName } : {}),
      ...scope,
      tags: { ...common.tags, ...scope.tags },
      contexts: { ...common.contexts, ...scope.contexts },
    },
    error,
  );
  if (report) sink?.send(report);
  return event_id;
}

/** Anything can be thrown, not only errors. */
const describe = (error: unknown) =>
  error instanceof Error
    ? { message: `${error.name}: ${error.message}`, stack: error.stack }
    : { message: `Thrown: ${typeof error === 'string' ? error : typeof error}`, thrown: error };

function listenForCrashes() {
  addEventListener('error', ({ error, message, filename }) =>
    captureUncaught(error ?? new Error(message), 'fatal', filename),
  );
  addEventListener('unhandledrejection', ({ reason }) => captureUncaught(reason, 'error'));
}

function captureUncaught(error: unknown, level: SeverityLevel, file = '') {
  const isDenied = options?.denyUrls.some((pattern) => pattern.test(file));
  if (!isDenied) crashReporter.captureException(error, { level, tags: { handled: 'no' } });
}
