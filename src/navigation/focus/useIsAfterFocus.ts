import { useIsFocused } from '@react-navigation/native';
import { useEffect, useReducer } from 'react';

/** The screen's focus, one drawing late: `false` while the screen is just arriving. */
export function useIsAfterFocus(): boolean {
  const isFocused = useIsFocused();
  const [isAfterFocus, follow] = useReducer((_: boolean, next: boolean) => next, isFocused);
  useEffect(() => follow(isFocused), [isFocused]);
  return isAfterFocus;
}
