import { toHex } from './bytes';
import { tabMemory } from './tabMemory.web';

export const THIS_TAB = tabMemory.get('tab') ?? toHex(crypto.getRandomValues(new Uint8Array(8)));
tabMemory.set('tab', THIS_TAB);

/** Gives the way to tell the other open tabs of the app something. `hear` gets what they tell. */
export function joinTabs<News>(name: string, hear: (news: News) => void): (news: News) => void {
  if (!('BroadcastChannel' in globalThis)) return () => undefined;
  const channel = new BroadcastChannel(name);
  channel.addEventListener('message', ({ data }: MessageEvent<News>) => hear(data));
  return (news) => channel.postMessage(news);
}
