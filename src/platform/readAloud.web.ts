import { AccessibilityInfo } from 'react-native';

/** An alert is read however it comes. */
const NEWS = '[aria-live="polite"]:not([role="alert"])';
/** Who reads the page to its end doesn't meet old news there. */
const UNTIL_READ = 5_000;
const UNHEARD = '[aria-hidden="true"], [inert]';

/**
 * A browser reads news aloud when the words change in a place that is already there, not when place and words come
 * together, as most do in an app. From now on it reads these as well, and what the app says without showing it.
 */
export function readArrivalsAloud(): void {
  const speaker = document.createElement('div');
  speaker.setAttribute('aria-live', 'polite');
  speaker.style.cssText =
    'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  document.body.append(speaker);

  // Closed, so that who searches the page finds the words once: where they are shown.
  const words = speaker.attachShadow({ mode: 'closed' });
  let forgetting: ReturnType<typeof setTimeout>;
  const say = (text: string) => {
    words.replaceChildren(text);
    clearTimeout(forgetting);
    forgetting = setTimeout(() => words.replaceChildren(), UNTIL_READ);
  };
  // The browser's side of this does nothing.
  AccessibilityInfo.announceForAccessibility = say;
  new MutationObserver((changes) => {
    const news = changes
      .flatMap(({ addedNodes }) => [...addedNodes])
      .flatMap(findNews)
      .filter((place) => place.isConnected && !place.closest(UNHEARD))
      .map(readWords);
    const text = [...new Set(news)].filter(Boolean).join(', ');
    if (text) say(text);
  }).observe(document.body, { childList: true, subtree: true });
}

/** Of a title and the text below it, the words don't run together. */
function readWords(place: Element): string {
  const texts = document.createTreeWalker(place, NodeFilter.SHOW_TEXT);
  const words = [];
  while (texts.nextNode()) words.push(texts.currentNode.nodeValue?.trim());
  return words.filter(Boolean).join(' ');
}

function findNews(added: Node): Element[] {
  if (!(added instanceof Element)) return [];
  return added.matches(NEWS) ? [added] : [...added.querySelectorAll(NEWS)];
}
