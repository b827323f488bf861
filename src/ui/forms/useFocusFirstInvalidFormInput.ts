import { useEffect, useRef, useState, type RefObject } from 'react';
import type { TextInputInstance } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import type { FormErrors } from './formErrors';

export type FormInputRefs<Name extends string> = Record<Name, RefObject<TextInputInstance | null>>;

type Scrollable = { scrollTo: (target: { x: number; y: number; animated: boolean }) => void };

export type FocusFirstInvalidOptions<Name extends string> = {
  fieldsOrderedTopToBottom: readonly Name[];
  errors: FormErrors;
  /** As the form library tells it: on from the press on "save" until all is done, validation included. */
  isSubmitting: boolean;
  /** Moves the screen reader to the form's error summary. */
  focusAccessibility: () => void;
  /** The form's scroll view, whose top holds the summary. */
  scrollViewRef?: RefObject<Scrollable | null>;
};

/**
 * Takes the customer to the first mistake after a submit that failed. Give each field the result's `ref` of its name.
 * Mistakes found while typing never move the focus.
 */
export function useFocusFirstInvalidFormInput<Name extends string>({
  fieldsOrderedTopToBottom,
  errors,
  isSubmitting,
  focusAccessibility,
  scrollViewRef,
}: FocusFirstInvalidOptions<Name>): FormInputRefs<Name> {
  const isScreenReaderOn = useA11yStore((state) => state.screenReaderEnabled) === true;
  const refs = useFormInputRefs(fieldsOrderedTopToBottom);
  const submit = useRef({ isUnderWay: false, reportedErrors: undefined as FormErrors | undefined });

  useEffect(() => {
    // The errors may only be drawn together with the end of the submit, so the end counts as well.
    const isOrWasSubmitting = isSubmitting || submit.current.isUnderWay;
    if (isSubmitting && !submit.current.isUnderWay) submit.current.reportedErrors = undefined;
    submit.current.isUnderWay = isSubmitting;

    const isNew = errors !== submit.current.reportedErrors;
    if (!isOrWasSubmitting || !isNew || Object.keys(errors).length === 0) return;
    submit.current.reportedErrors = errors;

    if (isScreenReaderOn) {
      focusAccessibility();
      scrollViewRef?.current?.scrollTo({ x: 0, y: 0, animated: true });
    } else {
      const firstInvalid = fieldsOrderedTopToBottom.find((name) => name in errors);
      if (firstInvalid !== undefined) refs[firstInvalid].current?.focus();
    }
  }, [
    errors,
    isSubmitting,
    isScreenReaderOn,
    focusAccessibility,
    fieldsOrderedTopToBottom,
    scrollViewRef,
    refs,
  ]);
  return refs;
}

/** One handle per name for as long as the screen lives, also for fields that come later. */
function useFormInputRefs<Name extends string>(names: readonly Name[]) {
  const [refs] = useState(() => ({}) as FormInputRefs<Name>);
  for (const name of names) refs[name] ??= { current: null };
  return refs;
}
