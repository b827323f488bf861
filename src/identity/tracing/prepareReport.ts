import { type ClientError, getFirstErrorExtensions, isClientError } from '@/app/server/clientError';
import type { CrashReport } from '@/platform/crashReport';
import { getEnvBrand } from '../analytics/envBrand';
import { redact } from './redact';
import { getRouteName } from './routingInstrumentation';

/** How phones and browsers say that there was no connection. Nobody can mend that in the app. */
const CONNECTION_FAILURES = [
  'Network request failed',
  'Failed to fetch',
  'Load failed',
  'NetworkError when attempting to fetch resource.',
];

/** Where a report can hold what the customer typed. The rest belongs to the reporter. */
const FREE_PARTS = ['message', 'exception', 'breadcrumbs', 'extra', 'contexts', 'request', 'spans'];

const isConnectionFailure = (error: unknown) =>
  error instanceof TypeError && CONNECTION_FAILURES.includes(error.message);

/** The last hand on every report, those of uncaught errors included. Null drops it. */
export function prepareReport<Report extends CrashReport>(
  report: Report,
  error: unknown,
): Report | null {
  if (isConnectionFailure(error)) return null;
  const routeName = report.tags?.['routing.route.name'] ?? getRouteName();
  const store = getEnvBrand(routeName as string | undefined);
  return {
    ...report,
    ...redactParts(report),
    tags: {
      ...report.tags,
      ...(routeName ? { 'routing.route.name': routeName, store: store ?? '' } : {}),
    },
    ...(isClientError(error) ? { fingerprint: describeGroup(error) } : {}),
  };
}

const redactParts = (report: object) =>
  Object.fromEntries(
    Object.entries(report)
      .filter(([part]) => FREE_PARTS.includes(part))
      .map(([part, value]) => [part, redact(value)]),
  );

/** The same operation that fails for the same reason is one problem. */
function describeGroup(error: ClientError): string[] {
  const code = getFirstErrorExtensions(error)?.type ?? error.response.status;
  return ['{{ default }}', error.request?.query ?? '', String(code)];
}
