import type { RefObject } from 'react';
import type { ViewInstance, ViewProps } from 'react-native';
import type { ZoomControls } from './useZoom';

/** Phones have fingers. */
export const useMouseAndKeys = (
  _frame: RefObject<ViewInstance | null>,
  _controls: ZoomControls,
): ViewProps => ({});

/** Whether two fingers can touch the picture. */
export const hasTouchScreen = true;
