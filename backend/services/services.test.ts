/** @jest-environment node */
import { changeControl, resetControl } from '../control/state.ts';
import { createHttpServer } from '../http/router.ts';
import { runForTests } from '../http/testServer.ts';
import { SEED_CUSTOMERS } from '../world/customers.ts';
import { nameCopy, pushes, pushInboxOf } from '../world/pushMessages.ts';
import { linkPushDevice } from '../world/pushDevices.ts';
import { routes } from './routes.ts';

/**
 * One server and one set of module state serve all tests here, and only the control state is reset
 * in between. Entries in the sinks and linked devices carry over, so the order of the tests
 * matters: the exact list of analytics expected below holds only while no earlier test posts
 * there.
 */
const running = runForTests(createHttpServer(routes));
afterEach(() => void resetControl());

/**
 * Sets no JSON content type, so the routes have to read the body as JSON without one.
 */
const post = (path: string, content: unknown) =>
  fetch(running.origin + path, { method: 'POST', body: JSON.stringify(content) });

const read = async (path: string) => (await fetch(running.origin + path)).json();

/** Reads one message after another from a live address. */
async function listen(path: string) {
  const response = await fetch(running.origin + path);
  const reader = response.body!.pipeThrough(new TextDecoderStream()).getReader();
  return {
    next: async () => {
      // Takes one chunk as one message, which holds as long as each message is read before the
      // next is sent.
      const { value } = await reader.read();
      // Removes the prefix of a server-sent event; the line breaks behind it do not trouble the
      // JSON parser.
      return JSON.parse(value!.replace(/^data: /, '')) as Record<string, unknown>;
    },
    stop: () => reader.cancel(),
  };
}

it('pushes changed remote values to the running app', async () => {
  const live = await listen('/remote-configuration/live');
  // Waiting for the first message also makes sure that the stream is connected before the values
  // change.
  expect(await live.next()).not.toHaveProperty('maintenanceMode');
  changeControl({ remoteValues: { maintenanceMode: true } });
  expect(await live.next()).toMatchObject({ maintenanceMode: true });
  await live.stop();
  expect(await read('/remote-configuration')).toMatchObject({
    maintenanceMode: true,
    privacyPolicyUrl_nl: `${running.origin}/pages/privacy?language=nl`,
  });
});

it('keeps what each measuring service received, one by one or in a batch', async () => {
  await post('/sinks/analytics', { event_name: 'page navigation' });
  await post('/sinks/crashes', [{ message: 'first' }, { message: 'second' }]);
  expect(await read('/sinks/analytics')).toEqual([{ event_name: 'page navigation' }]);
  expect(await read('/sinks/crashes')).toEqual([{ message: 'first' }, { message: 'second' }]);
  // "toString" exists on every plain object, so this fails if sinks are looked up without regard
  // to own keys.
  expect((await post('/sinks/toString', {})).status).toBe(404);
});

it('answers requests for targeted content like a tag manager', async () => {
  const request = { name: 'adobe target fetch', page_language: 'fr' };
  // Only the first name has content. "constructor" is there because a careless lookup would find
  // it on any object.
  const mboxes = ['qrcode_featurebanner', 'unknown', 'constructor'];
  // Both events count as received, but only the second one asks for something and yields a
  // command.
  const answer = await post('/sinks/analytics', [{ name: 'udata event' }, { ...request, mboxes }]);
  expect(await answer.json()).toEqual({
    received: 2,
    commands: [
      {
        name: 'adobe_target_fetched_mboxes',
        content: { qrcode_featurebanner: expect.objectContaining({ title: 'Recettes' }) },
      },
    ],
  });
});

it('shows a feedback form and keeps what the customer answers, once', async () => {
  expect((await post('/sinks/feedback/forms/unknown', {})).status).toBe(404);
  const variables = { appLanguage: 'en', firstName: 'Jan' };
  const opened = await post('/sinks/feedback/forms/5f3c9a1e7b2d4086c1e5a9d3', variables);
  const { url } = (await opened.json()) as { url: string };
  const page = await (await fetch(url)).text();
  expect(page).toContain('What do you think of the app?');
  // The variables stay on the server: neither the page nor its address may show them.
  expect(page + url).not.toContain('Jan');

  const send = () => fetch(url, { method: 'POST', body: new URLSearchParams({ rating: '4' }) });
  // The calls run one after the other: the first closes the form, so the second finds none.
  expect([(await send()).status, (await send()).status]).toEqual([200, 404]);
  expect(await read('/sinks/feedback')).toMatchObject([{ rating: 4, variables }]);
});

it('opens a message of an inbox, which counts as read from then on', async () => {
  const [customer] = SEED_CUSTOMERS;
  // The name of a copy is encoded so that it remains a single part of the path.
  const open = (push: string) =>
    post(`/push/inbox/${encodeURIComponent(nameCopy(push, customer!.sub, 'fr'))}`, {});
  expect(await (await open('push-tips')).json()).toMatchObject({
    type: 're.notifica.notification.WebView',
    content: expect.stringContaining('<h1>Plus vite en magasin</h1>'),
  });
  expect(pushes.get(customer!.sub).opened).toEqual(['push-tips']);
  expect((await open('unknown')).status).toBe(404);
});

it('delivers a notification to the devices of its customer, at once or when they are back', async () => {
  const sent = { title: 'Hello', message: 'there', url: 'yeltomxs://home', to: 'jan' };
  // The recipient is not part of what a device is sent.
  const { to: _, ...shown } = sent;
  linkPushDevice('phone', 'jan');
  linkPushDevice('laptop', 'mia');
  const device = await listen('/push/live/phone');
  const other = await listen('/push/live/laptop');
  // Both streams have to be open before anything is posted, or the notifications would wait
  // instead of arriving live.
  expect([await device.next(), await other.next()]).toEqual(Array(2).fill({ notifications: [] }));
  await post('/push/notifications', sent);
  expect(await device.next()).toMatchObject({ notifications: [shown] });
  await post('/push/notifications', { ...sent, to: '', title: 'For all' });
  // As messages arrive in order, this also proves that the laptop was not sent the first one,
  // which was for jan.
  expect(await other.next()).toMatchObject({ notifications: [{ title: 'For all' }] });
  await other.stop();

  await device.stop();
  // Gives the server time to notice that the phone is gone. Until then its stream still counts a
  // listener, and the notification would be sent there instead of being kept.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await post('/push/notifications', { ...sent, title: 'Later' });
  const again = await listen('/push/live/phone');
  // Exactly one is expected: "For all" already went to the phone live, so it did not wait.
  expect(await again.next()).toMatchObject({ notifications: [{ title: 'Later' }] });
  await again.stop();
});

it('puts a notification into the inbox once, unread until one of its devices opens it', async () => {
  linkPushDevice('phone', 'eva');
  linkPushDevice('laptop', 'eva');
  // Only the phone listens; for the laptop of the same customer the notification waits.
  const device = await listen('/push/live/phone');
  await device.next();
  await post('/push/notifications', { title: '<b>Now</b>', message: 'A & B' });
  const { notifications } = await device.next();
  await device.stop();
  const sent = expect.objectContaining({ title: expect.objectContaining({ nl: '<b>Now</b>' }) });
  expect(pushInboxOf('eva').filter(({ isOpened }) => !isOpened)).toContainEqual(sent);
  // Two devices, yet one message in the inbox.
  expect(pushInboxOf('eva').filter(({ title }) => title.nl === '<b>Now</b>')).toHaveLength(1);

  const [{ id }] = notifications as [{ id: string }];
  // The title was sent as plain text, so its tags must come out escaped. Only "<" and "&" are
  // replaced here; ">" stays.
  expect(await (await post(`/push/inbox/${encodeURIComponent(id)}`, {})).json()).toMatchObject({
    content: '<h1>&lt;b>Now&lt;/b></h1><p>A &amp; B</p>',
  });
  expect(pushInboxOf('eva')[0]).toMatchObject({ isOpened: true });
});

// The phone is offline when jan's notification arrives, so it waits there. Linking the phone to
// mia has to drop it, or she would receive it on connecting.
it('keeps what waits for one customer from the next', async () => {
  linkPushDevice('phone', 'jan');
  await post('/push/notifications', { title: 'For Jan', message: 'only' });
  linkPushDevice('phone', 'mia');
  const device = await listen('/push/live/phone');
  expect(await device.next()).toEqual({ notifications: [] });
  await device.stop();
});
