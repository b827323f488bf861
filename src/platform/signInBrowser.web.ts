import { create } from 'zustand';
import type { SignInPage } from './signInBrowser';
import { openInSameTab } from './systemLinks.web';
import { tabMemory } from './tabMemory.web';

/** Shared with `public/sign-in-return.html`, which the provider returns to. */
const CHANNEL = 'sign-in-return';
const RECEIVED_CHANNEL = 'sign-in-received';
const FULL_PAGE_KEY = 'sign-in-full-page';
const RETURN_KEY = 'sign-in-return';

const SIZE = { width: 480, height: 800 };
const LOOK_EVERY = 300;
/** A return and the closing of its window can overtake each other. */
const LAST_NEWS_TAKE = 500;
const LONGEST_SILENCE = 15_000;

export const getReturnAddress = (_phoneAddress: string, browserPath: string): string =>
  location.origin + browserPath;

const useOwnWindow = create<{ close?: () => void }>(() => ({}));

/** For those who have come back to the app without its window: the sign-in ends as if they had closed that there. */
export const useCloseSignInPage = () => useOwnWindow(({ close }) => close);

/**
 * Opens a window of its own, which has to happen soon after the click. Where the browser blocks it, the page
 * takes the place of the app, and `takeReturn` goes on after the return.
 */
export async function openSignInPage(page: SignInPage): Promise<string | null> {
  tabMemory.remove(FULL_PAGE_KEY);
  if (page.isSilent) return waitInFrame(page);
  const isStored = page.onOpen();
  const opened = window.open(page.address, CHANNEL, describeWindow());
  if (opened) {
    const close = () => opened.close();
    useOwnWindow.setState({ close });
    return waitForReturn(page, () => opened.closed).finally(() => {
      // Who signs in again soon after closing it has another one by now.
      if (useOwnWindow.getState().close === close) useOwnWindow.setState({ close: undefined });
    });
  }
  tabMemory.set(FULL_PAGE_KEY, 'true');
  // Where the browser keeps no site data, the return would find an app that knows nothing of it.
  if (!isStored || !tabMemory.get(FULL_PAGE_KEY)) throw new Error('Pop-up blocked');
  await openInSameTab(page.address);
  // Whoever goes back from the page may find the app as it was left, still waiting.
  return new Promise((resolve) =>
    addEventListener('pageshow', ({ persisted }) => persisted && resolve(null)),
  );
}

/** Whether this start of the app goes on after a sign-in that had taken its place. */
export const isStartAfterSignIn = tabMemory.get(RETURN_KEY) !== null;

export function takeReturn(): string | null {
  const address = tabMemory.get(RETURN_KEY);
  tabMemory.remove(RETURN_KEY);
  return address;
}

function describeWindow() {
  const left = Math.max(0, window.screenX + (window.outerWidth - SIZE.width) / 2);
  const top = Math.max(0, window.screenY + (window.outerHeight - SIZE.height) / 2);
  return `popup,width=${SIZE.width},height=${SIZE.height},left=${left},top=${top}`;
}

async function waitInFrame(page: SignInPage) {
  const frame = document.createElement('iframe');
  frame.hidden = true;
  frame.src = page.address;
  document.body.append(frame);
  const deadline = Date.now() + LONGEST_SILENCE;
  try {
    const returned = await waitForReturn(page, () => Date.now() > deadline);
    // Nobody could have closed the page, so this isn't the customer's own doing.
    if (returned === null) throw new Error('The provider has not answered');
    return returned;
  } finally {
    frame.remove();
  }
}

/** A return that nobody confirms takes the place of the app that asked for it. */
function confirm(returned: string) {
  const channel = new BroadcastChannel(RECEIVED_CHANNEL);
  channel.postMessage(returned);
  channel.close();
}

const readState = (address: string) => new URL(address).searchParams.get('state');

/** Other tabs of the app may wait for returns of their own: the state tells them apart. */
function waitForReturn({ address }: SignInPage, isOver: () => boolean): Promise<string | null> {
  return new Promise((resolve) => {
    const channel = new BroadcastChannel(CHANNEL);
    const finish = (result: string | null) => {
      clearInterval(look);
      channel.close();
      resolve(result);
    };
    const look = setInterval(() => {
      if (!isOver()) return;
      clearInterval(look);
      setTimeout(() => finish(null), LAST_NEWS_TAKE);
    }, LOOK_EVERY);
    channel.addEventListener('message', ({ data }: MessageEvent<string>) => {
      if (readState(data) !== readState(address)) return;
      confirm(data);
      finish(data);
    });
  });
}
