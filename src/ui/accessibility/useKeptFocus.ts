import { useRef } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones keep the place themselves. */
export const useKeptFocus = () => useRef<ViewInstance>(null);
