import { useCallback, useLayoutEffect, type RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Metrics } from '@/theme/metrics';
import type { SectionTypes } from './sectionTypes';

/** Shows the chosen page of two that lie side by side, each as wide as the screen. Gives the pages' `onLayout`. */
export function useVerticalScrollEffect(
  pager: RefObject<ScrollViewInstance | null>,
  section: SectionTypes,
) {
  const showSection = useCallback(() => {
    pager.current?.scrollTo({ x: section * Metrics.width, animated: false });
  }, [pager, section]);
  useLayoutEffect(showSection, [showSection]);
  return showSection;
}
