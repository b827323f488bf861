import { tabMemory } from './tabMemory.web';

/** Starts the app's code anew. */
export const reloadApp = (): void => window.location.reload();

const LEFT_RELEASE = 'left-release';
const LONGEST_WAIT = 10_000;

/**
 * For a file of the app that doesn't come: a release may have replaced it since the page was opened, and the page is
 * then loaded anew. Once for each release, as the old page may come again, unless the customer asks for it. Tells
 * whether the server could be reached, so that only the file is missing.
 */
export async function takeNewRelease({ isAskedFor = false } = {}): Promise<boolean> {
  // The app's own code, which has another name in each release.
  const release = Array.from(document.scripts, ({ src }) => src).findLast(Boolean) ?? '';
  const page = await fetch('/', { cache: 'no-cache', signal: AbortSignal.timeout(LONGEST_WAIT) })
    .then((answer) => answer.text())
    .catch(() => null);
  if (page === null) return false;
  // A server that is out of order answers with a page of its own, which must not take the place of the app.
  const isApp = page.includes('<div id="root">');
  const isNew = isApp && !page.includes(release.slice(location.origin.length));
  const hasTried = tabMemory.get(LEFT_RELEASE) === release;
  if (!isNew || (hasTried && !isAskedFor)) return true;
  tabMemory.set(LEFT_RELEASE, release);
  reloadApp();
  // Nothing needs to be said until the page goes.
  return new Promise(() => {});
}
