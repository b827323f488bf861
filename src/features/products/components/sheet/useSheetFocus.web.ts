import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { whenKeysRest } from '@/ui/presses/blindKeys.web';

/**
 * What the sheet covers can't be reached while it is open. The focus moves into the sheet, and once it has gone, to
 * the last button beneath: as a rule the one that opened it, or the one that has taken that one's place.
 */
export function useSheetFocus() {
  const sheet = useRef<ViewInstance>(null);
  useEffect(() => {
    const element = sheet.current as unknown as HTMLElement;
    const covered = findCovered(element);
    const wasFocusHere = isFocusIn(...covered);
    for (const part of covered) part.inert = true;
    if (wasFocusHere) element.focus({ preventScroll: true });
    return () => {
      for (const part of covered) part.inert = false;
      if (!isFocusIn(element)) return;
      whenKeysRest(() => {
        if (isFocusIn(element)) covered.flatMap(findButtons).at(-1)?.focus({ preventScroll: true });
      });
    };
  }, []);
  return sheet;
}

/** What was pressed may be gone by now: then nothing has the focus. */
const isFocusIn = (...places: HTMLElement[]) =>
  document.activeElement === document.body ||
  places.some((place) => place.contains(document.activeElement));

const findButtons = (place: Element) => [
  ...place.querySelectorAll<HTMLElement>('button, [role=button]'),
];

/** The sheet lies beside what it covers, or is wrapped once or twice. */
function findCovered(sheet: HTMLElement): HTMLElement[] {
  for (let place = sheet; place.parentElement; place = place.parentElement) {
    const others = [...place.parentElement.children].filter((other) => other !== place);
    if (others.some((other) => findButtons(other).length > 0)) return others as HTMLElement[];
  }
  return [];
}
