import { useEffect, useRef, type RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useAccessibilityFocus } from '../accessibility/useAccessibilityFocus';
import type { FormErrors } from './formErrors';

type Scrollable = { scrollTo: (target: { x: number; y: number; animated: boolean }) => void };

export type FocusFirstInvalidOptions = {
  fieldsOrderedTopToBottom: readonly string[];
  errors: FormErrors;
  /** Grows with each attempt, once its mistakes are known. */
  submitCount: number;
  focusField: (name: string) => void;
  /** The form's scroll view, whose top holds the summary. */
  scrollViewRef?: RefObject<Scrollable | null>;
};

/**
 * Takes the customer to the first mistake after a submit that failed, or the screen reader to the summary, which gets
 * the returned handle. Mistakes found while typing never move the focus.
 */
export function useFocusFirstInvalidFormInput({
  fieldsOrderedTopToBottom,
  errors,
  submitCount,
  focusField,
  scrollViewRef,
}: FocusFirstInvalidOptions): RefObject<ViewInstance | null> {
  const isScreenReaderOn = useA11yStore((state) => state.screenReaderEnabled) === true;
  const [summary, focusSummary] = useAccessibilityFocus();
  const lastAttempt = useRef(submitCount);

  useEffect(() => {
    if (submitCount === lastAttempt.current) return;
    lastAttempt.current = submitCount;
    const wrong = Object.keys(errors);
    if (wrong.length === 0) return;
    if (isScreenReaderOn) {
      focusSummary();
      scrollViewRef?.current?.scrollTo({ x: 0, y: 0, animated: true });
    } else {
      const [first] = fieldsOrderedTopToBottom.flatMap((field) =>
        wrong.filter((name) => isPartOf(field, name)),
      );
      if (first !== undefined) focusField(first);
    }
  });
  return summary;
}

/** Fields inside others are named `address.street`. */
const isPartOf = (field: string, name: string) => `${name}.`.startsWith(`${field}.`);
