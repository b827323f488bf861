import type { BlurEvent } from 'react-native';

type Place = { contains?: (node: never) => boolean } | null;

/** A browser tells where the focus goes; on phones it leaves with the keyboard. */
export function isFocusStillIn(event: BlurEvent, ...places: unknown[]): boolean {
  const { relatedTarget } = event as unknown as { relatedTarget?: never };
  return (
    relatedTarget != null && places.some((place) => (place as Place)?.contains?.(relatedTarget))
  );
}
