import { list, remove } from '../database.ts';
import type { SentPush } from './pushMessages.ts';
import { saved } from './saved.ts';

type PushDevice = {
  /** Subject of the customer who used it last. Without one it gets nothing. */
  owner: string | null;
  language: string;
  country: string;
  /** For when it is back. */
  waiting: SentPush[];
};

const KIND = 'push-device';

export const pushDevices = saved<PushDevice>(KIND, () => ({
  owner: null,
  language: '',
  country: '',
  waiting: [],
}));

export const listPushDevices = () => list<PushDevice>(KIND);

/** What waits for one customer is nobody else's business. */
export const linkPushDevice = (id: string, owner: string) =>
  pushDevices.change(id, (device) => {
    if (device.owner !== owner) device.waiting = [];
    device.owner = owner;
  });

export const removePushDevice = (id: string) => remove(KIND, id);
