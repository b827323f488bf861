import { randomUUID } from 'node:crypto';
import { HttpError, type Route } from '../http/router.ts';
import { sendPage } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { EventStream } from './eventStream.ts';

/** What a device shows; `url` is where the app goes when the customer opens it. */
type Notification = {
  id: string;
  title: string;
  message: string;
  url: string | null;
  time: string;
};

const KEPT = 20;
type Device = { stream: EventStream; waiting: Notification[]; language: string; country: string };
const devices = new Map<string, Device>();

function deviceOf(id: string) {
  const device: Device = devices.get(id) ?? {
    stream: new EventStream(),
    waiting: [],
    language: '',
    country: '',
  };
  devices.set(id, device);
  return device;
}

/** Every device that has been here gets it: at once, or as soon as it is back. */
function deliver(notification: Notification, only: string | null): number {
  const chosen = [...devices].filter(([id]) => only === null || id === only);
  for (const [, { stream, waiting }] of chosen) {
    if (stream.size > 0) stream.send({ notifications: [notification] });
    else waiting.splice(0, waiting.length, ...[...waiting, notification].slice(-KEPT));
  }
  return chosen.length;
}

const textOf = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

export const pushRoutes: Route[] = [
  {
    method: 'GET',
    path: '/push/live/:device',
    handle: ({ parameters }) => {
      const { stream, waiting } = deviceOf(parameters.device ?? '');
      return stream.open(() => ({ notifications: waiting.splice(0) }));
    },
  },
  {
    method: 'PUT',
    path: '/push/devices/:device',
    handle: async (request) => {
      const sent = await request.readRecord();
      const device = deviceOf(request.parameters.device ?? '');
      device.language = textOf(sent.language);
      device.country = textOf(sent.appCountry);
      return { status: 204 };
    },
  },
  {
    method: 'DELETE',
    path: '/push/devices/:device',
    handle: ({ parameters }) => ({ body: { removed: devices.delete(parameters.device ?? '') } }),
  },
  {
    method: 'POST',
    path: '/push/notifications',
    handle: async (request) => {
      const sent = await request.readRecord();
      const title = textOf(sent.title);
      const message = textOf(sent.message);
      if (!title || !message)
        throw new HttpError(400, 'A notification needs a title and a message.');
      const url = textOf(sent.url) || null;
      const time = new Date().toISOString();
      const notification = { id: randomUUID(), title, message, url, time };
      return {
        body: { notification, devices: deliver(notification, textOf(sent.device) || null) },
      };
    },
  },
  {
    method: 'GET',
    path: '/push',
    handle: () =>
      sendPage({
        title: 'Send a notification',
        styles: ['tools.css'],
        scripts: ['push.js'],
        body: html`<main>
          <h1>Send a notification</h1>
          <p>
            ${
              devices.size === 0
                ? 'No device has registered yet: start the app and allow notifications.'
                : `Registered: ${[...devices.values()]
                    .map(({ language, country }) => `${language} in ${country}`)
                    .join(', ')}. A closed app gets it when it opens.`
            }
          </p>
          <form id="notification" class="card">
            <label>Title <input name="title" required value="Fresh discounts" /></label>
            <label>
              Message
              <input name="message" required value="Your new promotions are waiting for you." />
            </label>
            <label>Opens <input name="url" placeholder="yeltomxs://home" /></label>
            <button>Send</button>
            <output></output>
          </form>
        </main>`,
      }),
  },
];
