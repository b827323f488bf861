/*
 * Collects in memory what the app reports to its measuring services, and shows it live. Reports
 * come in through keep, called by the POST route here and by the feedback form; it numbers them,
 * trims the list and passes the new ones on to the open streams. The list can be read whole, per
 * sink or as a stream that starts with what is there. Analytics events may also be answered with
 * commands, which go back in the same response.
 */
import { HttpError, type Route } from '../http/router.ts';
import { sendPage } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { EventStream } from './eventStream.ts';
import { answerEvent } from './tagManager.ts';

/** The measuring services that the app reports to, each with what the page calls it. */
const SINKS = {
  analytics: 'Analytics',
  crashes: 'Crashes',
  attribution: 'Attribution',
  feedback: 'Feedback',
} as const;

type Sink = keyof typeof SINKS;
/**
 * The number runs on across all sinks and is not reset when the list is emptied, so it tells
 * entries apart even within one batch, where the time is the same.
 */
type Entry = { number: number; sink: Sink; time: string; content: unknown };

/**
 * Shared by all sinks: a busy one pushes out the entries of the others.
 */
const KEPT = 1000;
const entries: Entry[] = [];
const readers = new EventStream();
let count = 0;

const isSink = (name: string): name is Sink => Object.hasOwn(SINKS, name);

function readSink(name: string | undefined): Sink {
  if (name && isSink(name)) return name;
  throw new HttpError(404, `There is no sink "${name}", but: ${Object.keys(SINKS).join(', ')}.`);
}

/** Keeps what a service has received, and shows it to whoever is looking. */
export function keep(sink: Sink, contents: readonly unknown[]): void {
  const time = new Date().toISOString();
  const added = contents.map((content) => ({ number: ++count, sink, time, content }));
  entries.push(...added);
  // Drops the oldest: 1003 entries lose the first 3. Below the limit the count is negative, which
  // splice takes as 0, so nothing goes.
  entries.splice(0, entries.length - KEPT);
  readers.send({ entries: added });
}

const ofSink = (sink: Sink) => entries.filter((entry) => entry.sink === sink);

export const sinkRoutes: Route[] = [
  {
    method: 'GET',
    path: '/sinks',
    // A browser asks for HTML and gets the page; a request without that header gets the entries as
    // JSON.
    handle: ({ headers }) =>
      headers.accept?.includes('text/html') ? sendSinksPage() : { body: entries },
  },
  { method: 'GET', path: '/sinks/live', handle: () => readers.open(() => ({ entries })) },
  {
    method: 'GET',
    path: '/sinks/:sink',
    handle: ({ parameters }) => ({
      body: ofSink(readSink(parameters.sink)).map((entry) => entry.content),
    }),
  },
  {
    method: 'POST',
    path: '/sinks/:sink',
    handle: async (request) => {
      const sink = readSink(request.parameters.sink);
      // Wrapping and flattening makes a single event and a batch alike: an object becomes a list
      // of one, a list stays as it is.
      const contents = [await request.readJson()].flat();
      keep(sink, contents);
      const commands = sink === 'analytics' ? contents.flatMap(answerEvent) : [];
      return { status: 202, body: { received: contents.length, commands } };
    },
  },
  {
    method: 'DELETE',
    path: '/sinks',
    handle: () => {
      // Emptied in place, because the routes and the streams all refer to this one array.
      entries.length = 0;
      readers.send({ isEmptied: true });
      return { body: [] };
    },
  },
];

/** The entries come live: the page itself is only the frame. */
const sendSinksPage = () =>
  sendPage({
    title: 'What the app reports',
    styles: ['tools.css', 'sinks.css'],
    scripts: ['sinks.js'],
    body: html`<main>
      <header>
        <div>
          <h1>What the app reports</h1>
          <p id="state" role="status">Connecting…</p>
        </div>
        <button id="empty" type="button">Empty</button>
      </header>
      <form id="filter" role="search">
        <label class="visually-hidden" for="search">Search</label>
        <input id="search" type="search" placeholder="Search in names and values" />
        <fieldset>
          <legend class="visually-hidden">Services</legend>
          ${Object.entries(SINKS).map(
            ([sink, name]) =>
              html`<label class="chip ${sink}">
                <input type="checkbox" name="${sink}" checked />${name}
                <b data-count="${sink}">0</b>
              </label>`,
          )}
        </fieldset>
      </form>
      <ol id="entries"></ol>
      <p id="nothing">
        Nothing has arrived yet. Use the app: what it measures appears here as it happens. What
        stays silent is worth a look too: without consent to “Performance” only analytics may
        report.
      </p>
    </main>`,
  });
