/** Of the screen in front: the covered ones are still in the page, unseen. */
export function findTitle() {
  const titles = [...document.querySelectorAll<HTMLElement>('main h1, [role=banner] h1')];
  const title = titles.findLast(isSeen);
  if (title) {
    title.tabIndex = -1;
    title.style.outline = 'none';
  }
  return title;
}

/** A covered screen keeps its layout where the browser can skip it, and has none where it can't. */
export const isSeen = (element: HTMLElement) =>
  element.checkVisibility?.({ visibilityProperty: true }) ?? element.offsetParent !== null;
