import { Platform, type ViewInstance } from 'react-native';

/** Keeps the browser's keyboard out of a view, and the pointer. Phones leave out what screen readers don't see. */
export function setInert(view: ViewInstance | null, isInert: boolean): void {
  if (Platform.OS === 'web' && view) (view as unknown as HTMLElement).inert = isInert;
}
