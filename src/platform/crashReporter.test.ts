/*
 * Sends one error and one timing through the reporter with `fetch` replaced, then reads the posted
 * bodies back as lines of JSON.
 */
import { crashReporter } from './crashReporter';

test('a browser’s reports go to the address of the project, after a last look at them', async () => {
  const received: string[][] = [];
  globalThis.fetch = jest.fn(async (_address, { body }) => {
    received.push(body.split('\n'));
    return { ok: true, status: 200, json: async () => ({}) };
  }) as never;
  crashReporter.start({
    dsn: 'https://key@reports.example/folder/7',
    localAddress: undefined,
    isEnabled: true,
    environment: 'production',
    sampleRate: 1,
    profilesSampleRate: 1,
    denyUrls: [],
    normalizeDepth: 6,
    // This tag turns up below only if what `beforeSend` returns is what gets sent.
    beforeSend: (report) => ({ ...report, tags: { isSeen: true } }),
    beforeBreadcrumb: (breadcrumb) => breadcrumb,
  });
  crashReporter.captureException(new TypeError('x is not a function'));
  crashReporter.startTiming('draw').end({ rows: 3 });
  // Neither call above gives a promise, so `received` is read only after the flush.
  await crashReporter.flush();

  // The last part of the path, 7, is the project; `folder` stays in front of `api`.
  expect(jest.mocked(fetch).mock.calls.map(([address]) => address)).toEqual(
    received.map(
      () => 'https://reports.example/folder/api/7/envelope/?sentry_key=key&sentry_version=7',
    ),
  );
  const [crash, timing] = received.map((lines) =>
    lines.filter(Boolean).map((line) => JSON.parse(line)),
  );
  // The header must carry the same number as the report on the third line.
  expect(crash).toMatchObject([
    { event_id: crash![2].event_id },
    { type: 'event' },
    {
      exception: { values: [{ type: 'TypeError', value: 'x is not a function' }] },
      tags: { isSeen: true },
    },
  ]);
  expect(timing).toMatchObject([
    {},
    { type: 'transaction' },
    { transaction: 'draw', contexts: { trace: { data: { rows: 3 } } } },
  ]);
});
