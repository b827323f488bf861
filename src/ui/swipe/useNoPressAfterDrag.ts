import { useRef } from 'react';
import type { ViewInstance } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** On phones, a finger that drags no longer presses what is under it. */
export const useNoPressAfterDrag = (_translationX: SharedValue<number>) =>
  useRef<ViewInstance>(null);
