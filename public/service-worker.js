/**
 * Lets the app open without a network, as it does on phones. It keeps the app's own files, whose names change with
 * their content, and the page that names them. What the server answers is never kept here.
 */
const CACHE = 'app';
const LONGEST_WAIT = 3000;

addEventListener('install', () => skipWaiting());
addEventListener('activate', (event) => event.waitUntil(clients.claim()));

addEventListener('fetch', (event) => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (request.method !== 'GET' || origin !== location.origin) return;
  if (/^\/(_expo|assets)\//.test(pathname)) event.respondWith(readFile(request));
  // A point stands in the names of files and in the identity provider's addresses, never in the app's own.
  else if (request.destination === 'document' && !pathname.includes('.')) {
    event.respondWith(readPage(request));
  }
});

async function readFile(request) {
  const cache = await caches.open(CACHE);
  // The same for whoever asks: fonts are asked for with an origin, and would not be found.
  const kept = await cache.match(request, { ignoreVary: true });
  if (kept) return kept;
  const answer = await fetch(request);
  // While a release is uploaded, some hosts answer with the page for a file that isn't there yet.
  const isPage = answer.headers.get('content-type')?.startsWith('text/html');
  if (answer.ok && !isPage) await cache.put(request, answer.clone());
  return answer;
}

/**
 * The newest page where it comes in time; a new version leaves the files of the old one behind. All addresses of the
 * app show the same page, which is kept once.
 */
async function readPage(request) {
  const cache = await caches.open(CACHE);
  const kept = await cache.match('/');
  const newest = fetch(request).then(async (answer) => {
    if (!(await isApp(answer))) return answer;
    const isNew = kept && (await kept.clone().text()) !== (await answer.clone().text());
    if (isNew) await Promise.all((await cache.keys()).map((file) => cache.delete(file)));
    await cache.put('/', answer.clone());
    return answer;
  });
  if (!kept) return newest;
  const isLate = new Promise((resolve) => setTimeout(() => resolve(kept), LONGEST_WAIT));
  return Promise.race([newest.catch(() => kept), isLate]);
}

/** Help pages and the like can come from the same server. */
const isApp = async (answer) =>
  answer.ok && (await answer.clone().text()).includes('<div id="root">');

/** What the notification leads to that the customer has opened, until a page of the app asks for it. */
let openedNotification = null;

/** Time enough for an open page to ask. */
const ASKING_TAKES = 500;

addEventListener('notificationclick', (event) => {
  event.notification.close();
  openedNotification = event.notification.data;
  event.waitUntil(showApp());
});

/** Of the open pages only those of the app ask; help pages and the like don't, nor do sleeping ones. */
async function showApp() {
  const pages = await clients.matchAll({ type: 'window' });
  for (const page of pages) tell(page, 'notification-opened');
  if (pages.length > 0) await new Promise((resolve) => setTimeout(resolve, ASKING_TAKES));
  if (openedNotification) await clients.openWindow('/');
}

addEventListener('message', (event) => {
  if (event.data !== 'take-opened-notification' || !openedNotification) return;
  tell(event.source, { openedNotification });
  openedNotification = null;
  // Refused when the page has asked by itself, at its start: it is in front already.
  event.waitUntil(event.source.focus().catch(() => undefined));
});

// oxlint-disable-next-line unicorn/require-post-message-target-origin -- a worker speaks to its own origin only
const tell = (page, message) => page.postMessage(message);
