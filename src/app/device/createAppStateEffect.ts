import { type DependencyList, useEffect } from 'react';
import type { AppStateStatus } from 'react-native';
import { isFunction } from '../helpers/functions';
import { useAppLifecycle } from './appLifecycle';

export type AppStateEffect = (
  effect: () => void | (() => void),
  dependencies?: DependencyList,
) => void;

/** Makes a `useEffect` that runs only while the app is in one of these states, and cleans up on leaving it. */
export const createAppStateEffect =
  (...states: AppStateStatus[]): AppStateEffect =>
  (effect, dependencies = []) => {
    const state = useAppLifecycle();
    useEffect(() => {
      if (!states.includes(state)) return undefined;
      const cleanUp = effect();
      return isFunction(cleanUp) ? cleanUp : undefined;
      // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- the caller's own list
    }, [state, effect, ...dependencies]);
  };
