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
    event.respondWith(readPage(event));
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
  if (answer.ok && !isPage) await keep(cache, request, answer);
  return answer;
}

/** Where the browser has no room left, the app does without. */
const keep = (cache, request, answer) => cache.put(request, answer.clone()).catch(() => {});

/**
 * The newest page where it comes in time, or else with the next start; a new version leaves the files of the old one
 * behind. All addresses of the app show the same page, which is kept once.
 */
async function readPage(event) {
  const cache = await caches.open(CACHE);
  const kept = await cache.match('/');
  let isLate = false;
  const take = async (answer) => {
    // From a server that is out of order. The app goes on without it, as without a network.
    if (kept && answer.status >= 500) return kept;
    if (!(await isApp(answer))) return answer;
    const renewed = renew(cache, kept, answer.clone());
    if (isLate) await renewed;
    else event.waitUntil(renewed.catch(() => {}));
    return answer;
  };
  const newest = fetch(event.request).then((answer) => (isLate ? answer : take(answer)));
  if (!kept) return newest;
  const patience = new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT)).then(() => {
    isLate = true;
    return kept.clone();
  });
  const shown = await Promise.race([newest.catch(() => kept), patience]);
  // Browsers may drop the request of a page that has got its answer, so the worker asks for itself.
  if (isLate)
    event.waitUntil(
      fetch('/')
        .then(take)
        .catch(() => {}),
    );
  return shown;
}

/** The page that came last. An older one whose files are there only later doesn't take its place. */
let lastPage;

/** A new version takes the place of the old one when all its files are there: until then the next start may need that. */
async function renew(cache, kept, answer) {
  const page = await answer.clone().text();
  lastPage = page;
  if (!kept || (await kept.clone().text()) === page) return keep(cache, '/', answer);
  const old = (await cache.keys()).filter(({ url }) => new URL(url).pathname !== '/');
  const files = await fetchFiles(cache, page, old);
  if (page !== lastPage) return;
  await keep(cache, '/', answer);
  return Promise.all(old.filter(({ url }) => !files.has(url)).map((file) => cache.delete(file)));
}

/**
 * The next start may be without a network: a version that nobody has opened yet gets all that the old one had. Its page
 * names the first files, and these the others.
 */
async function fetchFiles(cache, page, old) {
  const names = new Set(old.map(({ url }) => getName(url)));
  const files = new Set(findFiles(page));
  for (const file of files) {
    await readFile(file);
    // Fails if the server doesn't have it: the old version then stays.
    const code = await (await cache.match(file, { ignoreVary: true })).text();
    for (const next of findFiles(code)) if (names.has(getName(next))) files.add(next);
  }
  return files;
}

const findFiles = (code) =>
  Array.from(code.matchAll(/"(\/(?:_expo|assets)\/[^"]+)"/g), ([, path]) => location.origin + path);

/** What stays when the content changes. */
const getName = (file) => file.replace(/[-.][0-9a-f]{16,}/g, '');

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
