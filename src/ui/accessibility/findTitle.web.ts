/** Of the screen in front: the covered ones are still in the page, unseen. */
export function findTitle() {
  const titles = [...document.querySelectorAll<HTMLElement>('main h1, [role=banner] h1')];
  const title = titles.findLast(({ offsetParent }) => offsetParent !== null);
  if (title) {
    title.tabIndex = -1;
    title.style.outline = 'none';
  }
  return title;
}
