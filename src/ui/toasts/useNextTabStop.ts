import { useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones lead to a toast by themselves. */
export const useNextTabStop = (_task: unknown) => useRef<ViewInstance>(null);
