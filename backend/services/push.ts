/*
 * Sends notifications to customers and their devices, and offers a page to write them on. A posted
 * notification goes to deliver, which puts it into the inbox of each customer concerned and then,
 * for each of their devices, either onto its live stream or into its waiting list. A device that
 * connects receives what waits as its first message and new ones after that. The id it gets names
 * its own copy, which it posts back to open the message from the inbox.
 */
import { randomUUID } from 'node:crypto';
import { HttpError, type Route } from '../http/router.ts';
import { sendPage } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { findCustomer } from '../world/customers.ts';
import { listPushDevices, pushDevices, removePushDevice } from '../world/pushDevices.ts';
import { nameCopy, openCopy, receivePush, type SentPush } from '../world/pushMessages.ts';
import { pickLanguage } from '../world/language.ts';
import { EventStream } from './eventStream.ts';

/**
 * Counts per device: how many notifications may wait until it connects.
 */
const KEPT = 20;
/**
 * An entry stays after its connections end, so the size of a stream, not its presence here, tells
 * whether a device is listening.
 */
const streams = new Map<string, EventStream>();

/**
 * Sender and listener share one stream per device, whichever of them asks first.
 */
function streamOf(id: string): EventStream {
  const stream = streams.get(id) ?? new EventStream();
  streams.set(id, stream);
  return stream;
}

/**
 * One customer or all who have a device get it into their inbox, and onto their devices: at once, or as soon as they
 * are back.
 */
function deliver(sent: SentPush, to: string | null): number {
  // Devices without an owner are left out, even when a notification is for everybody.
  const chosen = listPushDevices().flatMap(({ id, record: { owner, language } }) =>
    owner && (!to || owner === to) ? [{ id, owner, language }] : [],
  );
  // A named customer gets it in the inbox even without a device. Otherwise the set makes sure that
  // an owner of two devices receives it once there, while both devices are still served below.
  for (const customer of new Set(to ? [to] : chosen.map(({ owner }) => owner)))
    receivePush(customer, sent);

  for (const { id, owner, language } of chosen) {
    // The copy's id is made from the push, the owner and the language of the device, so it differs
    // from the id of the notification itself.
    const notification = { ...sent, id: nameCopy(sent.id, owner, pickLanguage(language)) };
    const stream = streamOf(id);
    if (stream.size > 0) stream.send({ notifications: [notification] });
    else
      pushDevices.change(id, (device) => {
        // Keeps the newest: with 20 waiting, the 21st pushes out the oldest.
        device.waiting = [...device.waiting, notification].slice(-KEPT);
      });
  }
  // Counts devices, not customers, so it can be 0 although an inbox was filled.
  return chosen.length;
}

/**
 * Anything but a string becomes empty, as do mere spaces, so callers need only one test for "not
 * given".
 */
const textOf = (value: unknown): string => (typeof value === 'string' ? value.trim() : '');

export const pushRoutes: Route[] = [
  {
    method: 'GET',
    path: '/push/live/:device',
    handle: ({ parameters }) => {
      const id = parameters.device ?? '';
      // The splice empties the list while handing it over, so what waited is not sent again at the
      // next connection.
      return streamOf(id).open(() => ({
        notifications: pushDevices.change(id, ({ waiting }) => waiting.splice(0)),
      }));
    },
  },
  {
    method: 'PUT',
    path: '/push/devices/:device',
    handle: async (request) => {
      const sent = await request.readRecord();
      pushDevices.change(request.parameters.device ?? '', (device) => {
        device.language = textOf(sent.language);
        device.country = textOf(sent.appCountry);
      });
      return { status: 204 };
    },
  },
  {
    method: 'DELETE',
    path: '/push/devices/:device',
    handle: ({ parameters }) => ({ body: { removed: removePushDevice(parameters.device ?? '') } }),
  },
  {
    method: 'POST',
    path: '/push/inbox/:copy',
    handle: ({ parameters }) => {
      const message = openCopy(parameters.copy ?? '');
      if (!message) throw new HttpError(404, 'There is no such message.');
      return { body: message };
    },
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
      // A blank address becomes null, as does a blank recipient below, which deliver takes as
      // everybody.
      const url = textOf(sent.url) || null;
      const time = new Date().toISOString();
      const notification = { id: randomUUID(), title, message, url, time };
      return {
        body: { notification, devices: deliver(notification, textOf(sent.to) || null) },
      };
    },
  },
  {
    method: 'GET',
    path: '/push',
    handle: () => {
      const devices = listPushDevices().flatMap(({ record: { owner, language, country } }) => {
        // A device without an owner, or whose owner is not found, is not listed.
        const customer = owner && findCustomer(owner);
        return customer ? [{ customer, text: `${customer.name} (${language}, ${country})` }] : [];
      });
      // Keyed by customer, so somebody with two devices is one choice in the list, though named
      // twice in the text above it.
      const customers = new Map(devices.map(({ customer }) => [customer.sub, customer.name]));
      return sendPage({
        title: 'Send a notification',
        styles: ['tools.css'],
        scripts: ['push.js'],
        body: html`<main>
          <h1>Send a notification</h1>
          <p>
            ${
              devices.length === 0
                ? 'No device has registered yet: start the app and allow notifications.'
                : `Devices of ${devices.map(({ text }) => text).join(', ')}. A closed app gets it when it opens.`
            }
          </p>
          <form id="notification" class="card">
            <label>
              To
              <select name="to">
                <option value="">Everybody</option>
                ${[...customers].map(
                  ([sub, name]) => html`<option value="${sub}">${name}</option>`,
                )}
              </select>
            </label>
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
      });
    },
  },
];
