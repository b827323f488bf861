import { type RefObject, useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones find the next place by themselves. */
export const useLostFocus = (_shown: string): RefObject<ViewInstance | null> => useRef(null);
