/*
 * Passes the app's reports to Sentry's React Native package. `start` hands over the options and
 * the app's callbacks, and a local address swaps in a transport that gives bare reports to a
 * `Sink`. Timings are spans that aren't active by themselves. The one set as current is made
 * active just while an exception is captured, which ties the error to it.
 */
import * as Sentry from '@sentry/react-native';
import type { CrashReporter, ReportScope, Timing } from './crashReport';
import { Sink } from './sink';

const navigation = Sentry.reactNavigationIntegration();

/**
 * Leads from a timing to its span without showing the span in the `Timing` type. Being weak, it
 * doesn't keep dropped timings in memory.
 */
const spans = new WeakMap<Timing, Sentry.Span>();
let currentTiming: Timing | undefined;

type Transport = NonNullable<Parameters<typeof Sentry.init>[0]['transport']>;

export const crashReporter: CrashReporter = {
  start({ localAddress, isEnabled, beforeSend, beforeBreadcrumb, ...options }) {
    // With a local address the native side stays off, so that reports take the transport given
    // here.
    Sentry.init({
      ...options,
      enabled: isEnabled,
      debug: false,
      enableAppHangTracking: false,
      maxValueLength: 0,
      tracesSampleRate: options.profilesSampleRate,
      integrations: [Sentry.reactNativeTracingIntegration(), navigation],
      beforeSend: (event, hint) => beforeSend(event, hint.originalException),
      // Timings pass the same last look as errors, but nothing was thrown.
      beforeSendTransaction: (event) => beforeSend(event, undefined),
      beforeBreadcrumb: (breadcrumb) => beforeBreadcrumb(breadcrumb),
      ...(localAddress ? { enableNative: false, transport: sendTo(localAddress) } : {}),
    });
  },

  flush: async () => void (await Sentry.flush()),

  setScope: ({ tags = {}, contexts = {} }) => {
    Sentry.setTags(tags);
    for (const [name, context] of Object.entries(contexts)) Sentry.setContext(name, context);
  },

  setTags: (tags) => Sentry.setTags(tags),
  addBreadcrumb: (breadcrumb) => Sentry.addBreadcrumb(breadcrumb),

  captureException: (error, scope) =>
    duringCurrentTiming(() => void Sentry.captureException(error, write(scope))),

  captureMessage: (message, scope) => Sentry.captureMessage(message, write(scope)),

  startTiming(name) {
    const span = Sentry.startInactiveSpan({ name, forceTransaction: true });
    const timing: Timing = {
      end(details = {}) {
        span.setAttributes(details);
        span.end();
      },
    };
    spans.set(timing, span);
    return timing;
  },

  setCurrentTiming(timing) {
    currentTiming = timing;
  },

  registerNavigationContainer: (container) => navigation.registerNavigationContainer(container),
  crash: () => Sentry.nativeCrash(),
  wrap: (root) => Sentry.wrap(root),
};

/**
 * A function instead of a plain object, because the transaction's name is set through a method of
 * the scope.
 */
const write =
  ({ transactionName, ...context }: ReportScope = {}) =>
  (scope: Sentry.Scope) => {
    scope.update(context);
    if (transactionName) scope.setTransactionName(transactionName);
    return scope;
  };

/**
 * Without a current timing the capture still runs, just tied to none.
 */
function duringCurrentTiming(capture: () => void) {
  const span = currentTiming && spans.get(currentTiming);
  if (span) Sentry.withActiveSpan(span, capture);
  else capture();
}

/** An envelope holds the report among other items; the local back end wants to read it as plain JSON. */
function sendTo(address: string): Transport {
  const sink = new Sink(address);
  return () => ({
    async send([, items]) {
      for (const [{ type }, content] of items) {
        // Items of other kinds, such as sessions, are dropped.
        if (type === 'event' || type === 'transaction') sink.send(content as object);
      }
      // Answers without waiting for the sink; `flush` is what waits.
      return {};
    },
    flush: () => sink.flush().then(() => true),
  });
}
