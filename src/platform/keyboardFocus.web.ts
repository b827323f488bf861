/** Between what has the focus and what would lie over it. */
const GAP = 8;
/** A header that has made way comes back when the page is scrolled up, so one step may not be enough. */
const STEPS = 3;
const RING = 3;
const POINTS = [0.05, 0.25, 0.5, 0.75, 0.95];

/**
 * A browser scrolls to what the keyboard reaches only when nothing of it is in sight, and knows nothing of headers,
 * bars and floating buttons. From now on all of it shows, with the ring around it.
 */
export function keepFocusInSight(): void {
  let before: Element | null = null;
  document.addEventListener('keydown', () =>
    // By then the focus has moved, if this key does that.
    setTimeout(() => {
      const { activeElement } = document;
      if (activeElement === before) return;
      before = activeElement;
      if (activeElement instanceof HTMLElement && activeElement.matches(':focus-visible'))
        show(activeElement);
    }),
  );
}

function show(element: HTMLElement) {
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  const frames = findFrames(element);
  const page = frames.find(
    (frame) =>
      frame.scrollHeight > frame.clientHeight && getComputedStyle(frame).overflowY !== 'hidden',
  );
  if (page) uncover(element, page, STEPS);
  element.toggleAttribute('data-ring-inside', frames.some(cutsRingOf(element)));
}

function uncover(element: HTMLElement, page: HTMLElement, steps: number) {
  const { top, bottom } = element.getBoundingClientRect();
  const cover = findCover(element, page)?.getBoundingClientRect();
  if (!cover || steps === 0 || bottom - top + 2 * GAP > page.clientHeight) return;
  const window = page.getBoundingClientRect();
  const isHeader = cover.top + cover.bottom < window.top + window.bottom;
  page.scrollTop += isHeader ? top - GAP - cover.bottom : bottom + GAP - cover.top;
  requestAnimationFrame(() => uncover(element, page, steps - 1));
}

/** Looks at a grid of points, for a floating button covers a corner only. */
function findCover(element: HTMLElement, page: HTMLElement): Element | undefined {
  const { left, top, width, height } = element.getBoundingClientRect();
  for (const down of POINTS)
    for (const across of POINTS) {
      const hit = document.elementFromPoint(left + across * width, top + down * height);
      if (!hit || element.contains(hit) || hit.contains(element)) continue;
      const cover = page.contains(hit)
        ? findStickyPart(hit, page)
        : findOutermost(hit, element, page);
      if (cover) return cover;
    }
}

/** Of what scrolls along, only that lies over other parts. */
function findStickyPart(part: Element, page: HTMLElement): Element | undefined {
  for (let around: Element | null = part; around && around !== page; around = around.parentElement)
    if (getComputedStyle(around).position === 'sticky') return around;
}

/** The whole header or bar, but no layer that covers the page: that holds something else, or dims it for a dialog. */
function findOutermost(part: Element, element: HTMLElement, page: HTMLElement) {
  let outermost: Element | undefined;
  for (
    let around: Element | null = part;
    around && !around.contains(element) && around.clientHeight < page.clientHeight / 2;
    around = around.parentElement
  )
    outermost = around;
  return outermost;
}

/** Everything around the element that cuts off what stands out of it. */
function findFrames(element: HTMLElement): HTMLElement[] {
  const frames = [];
  for (let around = element.parentElement; around; around = around.parentElement)
    if (getComputedStyle(around).overflow !== 'visible') frames.push(around);
  return frames;
}

function cutsRingOf(element: HTMLElement) {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  return (frame: HTMLElement) => {
    const edge = frame.getBoundingClientRect();
    return (
      left - RING < edge.left ||
      right + RING > edge.right ||
      top - RING < edge.top ||
      bottom + RING > edge.bottom
    );
  };
}
