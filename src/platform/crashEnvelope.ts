import { post, Sink } from './sink';

/**
 * A way to the crash service for browsers, in the form that the vendor takes from everybody. `dsn` is the project's
 * address as the vendor writes it: "https://key@host/7".
 */
export const openCrashService = (dsn: string) => new Sink(toAddress(dsn), undefined, sendEach);

function toAddress(dsn: string): string {
  const { protocol, host, username, pathname } = new URL(dsn);
  const [project, ...folders] = pathname.split('/').filter(Boolean).toReversed();
  const path = [...folders.toReversed(), 'api', project, 'envelope'].join('/');
  return `${protocol}//${host}/${path}/?sentry_key=${username}&sentry_version=7`;
}

/** An envelope holds one report. One that arrives twice is known by its number. */
const sendEach = (address: string, reports: object[]) =>
  // As plain text: browsers would ask first whether they may send anything else.
  Promise.all(reports.map((report) => post(address, writeEnvelope(report), 'text/plain')));

function writeEnvelope(report: { event_id?: string; type?: string }): string {
  const { event_id, type = 'event' } = report;
  const lines = [{ event_id, sent_at: new Date().toISOString() }, { type }, report];
  return lines.map((line) => `${JSON.stringify(line)}\n`).join('');
}
