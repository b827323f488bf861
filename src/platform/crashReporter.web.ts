/*
 * Builds reports with the browser's own means and hands them to a `Sink`. Exceptions, messages and
 * ended timings meet in `send`, which adds the common scope and lets `beforeSend` change or drop
 * the result. Uncaught errors and rejections arrive through listeners on the page. `start` has to
 * come first: until then nothing is sent and breadcrumbs are not kept.
 */
import { toHex } from './bytes';
import { openCrashService } from './crashEnvelope';
import type {
  Breadcrumb,
  CrashReporter,
  CrashReporterOptions,
  ReportScope,
  SeverityLevel,
} from './crashReport';
import { getApplicationId, getReadableVersion } from './deviceInfo';
import { Sink } from './sink';
import { readStackFrames } from './stackFrames';

const KEPT_BREADCRUMBS = 100;

let options: CrashReporterOptions | undefined;
let sink: Sink | undefined;
let common: ReportScope = {};
let breadcrumbs: Breadcrumb[] = [];

/** The little that a browser needs: the vendor's own package is heavier than the app's start. */
export const crashReporter: CrashReporter = {
  start(given) {
    // `options` is unset only before the first start, so later starts don't add the listeners
    // again and report each crash twice.
    if (!options) listenForCrashes();
    // The first start decides on the sink; later ones keep it and change only the options.
    sink ??= given.localAddress ? new Sink(given.localAddress) : openCrashService(given.dsn);
    options = given;
    if (given.isEnabled) return;
    sink?.forget();
    // Otherwise crumbs from before the switch-off would turn up in reports after a later
    // switch-on.
    breadcrumbs = [];
  },

  flush: async () => sink?.flush(),

  setScope({ tags, contexts }) {
    // Merged by name: a later call replaces only the tags and contexts that it names.
    common = {
      tags: { ...common.tags, ...tags },
      contexts: { ...common.contexts, ...contexts },
    };
  },

  setTags: (tags) => crashReporter.setScope({ tags }),

  addBreadcrumb(breadcrumb) {
    if (!options?.isEnabled) return;
    // The breadcrumb is spread last, so a timestamp of its own wins over the present one, which is
    // in seconds.
    const kept = options.beforeBreadcrumb({ timestamp: Date.now() / 1000, ...breadcrumb });
    // With 100 kept, the next one pushes out the oldest.
    breadcrumbs = [...breadcrumbs, kept].slice(-KEPT_BREADCRUMBS);
  },

  captureException(error, scope) {
    // `Math.random()` stays below 1, so a rate of 1 sends every error and a rate of 0 none.
    if (options && Math.random() < options.sampleRate)
      send({ exception: describe(error) }, scope, error);
  },

  captureMessage: (message, scope) => send({ message }, { level: 'info', ...scope }),

  startTiming(name) {
    const start_timestamp = new Date().toISOString();
    // Ending a timing twice sends one report at most.
    let isRunning = true;
    return {
      end(data) {
        if (!isRunning) return;
        isRunning = false;
        if (options && Math.random() < options.profilesSampleRate) {
          const trace = { trace_id: createId(16), span_id: createId(8), data };
          const scope = { transactionName: name, contexts: { trace } };
          send({ type: 'transaction', start_timestamp }, scope);
        }
      },
    };
  },

  setCurrentTiming() {},
  registerNavigationContainer() {},

  crash() {
    // Thrown from a timer, the error escapes the caller's `catch` and reaches the page's `error`
    // listener.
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
  // Made before the check, so that `captureMessage` has a number to give even when reports are
  // off.
  const event_id = createId(16);
  if (!options?.isEnabled) return event_id;
  const report = options.beforeSend(
    {
      ...content,
      event_id,
      timestamp: new Date().toISOString(),
      platform: 'javascript',
      release: `${getApplicationId()}@${getReadableVersion()}`,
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

const createId = (bytes: number) => toHex(crypto.getRandomValues(new Uint8Array(bytes)));

/** Anything can be thrown, not only errors. */
function describe(error: unknown) {
  // A thrown text "offline" is reported as "offline", a thrown object as "object" with its content
  // under `data`.
  if (!(error instanceof Error)) {
    const value = typeof error === 'string' ? error : typeof error;
    return { values: [{ type: 'Thrown', value, mechanism: { data: { error } } }] };
  }
  const { name: type, message: value, stack } = error;
  return { values: [{ type, value, stacktrace: { frames: readStackFrames(stack) } }] };
}

function listenForCrashes() {
  // Some error events carry no error object; their message then becomes one.
  addEventListener('error', ({ error, message, filename }) =>
    captureUncaught(error ?? new Error(message), 'fatal', filename),
  );
  addEventListener('unhandledrejection', ({ reason }) => captureUncaught(reason, 'error'));
}

function captureUncaught(error: unknown, level: SeverityLevel, file = '') {
  const isDenied = options?.denyUrls.some((pattern) => pattern.test(file));
  if (!isDenied) crashReporter.captureException(error, { level, tags: { handled: 'no' } });
}
