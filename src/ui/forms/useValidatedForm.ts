import { yupResolver } from '@hookform/resolvers/yup';
import { NavigationContext } from '@react-navigation/native';
import { replaceEqualDeep } from '@tanstack/react-query';
import { type RefObject, use, useEffect, useRef } from 'react';
import {
  type DefaultValues,
  type FieldValues,
  type Path,
  type Resolver,
  useForm,
  type UseFormReturn,
} from 'react-hook-form';
import type { ViewInstance } from 'react-native';
import type { Schema } from 'yup';
import { showToast } from '../toasts/useToast';
import { type FormErrors, listFormErrors } from './formErrors';
import {
  type FocusFirstInvalidOptions,
  useFocusFirstInvalidFormInput,
} from './useFocusFirstInvalidFormInput';

export type FormOptions<Values extends FieldValues> = {
  /** Names the fields, from top to bottom. */
  defaultValues: Values;
  /** The rules, each with the text that says what is wrong. */
  validationSchema?: Schema;
  /** Gets the values as they were typed. The form is being sent until the answer of this has settled. */
  onSubmit: (values: Values, form: UseFormReturn<Values>) => unknown;
  scrollViewRef?: FocusFirstInvalidOptions['scrollViewRef'];
};

export type ValidatedForm<Values extends FieldValues> = UseFormReturn<Values> & {
  /** For `FormAccessibleErrorSummary`. It has nothing to tell before the first attempt. */
  summary: { ref: RefObject<ViewInstance | null>; errors: FormErrors };
  submit: () => void;
};

/**
 * A form of which each field is drawn again by itself (`FormField`). All rules are checked with every change, when a
 * field is left and on submit; a mistake shows once its field was left or a submit was tried.
 */
export function useValidatedForm<Values extends FieldValues>({
  defaultValues,
  validationSchema,
  onSubmit,
  scrollViewRef,
}: FormOptions<Values>): ValidatedForm<Values> {
  const resolver = validationSchema && readRules<Values>(validationSchema);
  const form = useForm<Values>({
    defaultValues: defaultValues as DefaultValues<Values>,
    resolver,
    // The library would check the changed field alone.
    mode: 'onSubmit',
    reValidateMode: 'onSubmit',
    shouldFocusError: false,
  });
  const isBeingSent = useRef(false);
  const sentForm = { ...form, setError: useSetRefusal(form) };
  const { errors, submitCount } = form.formState;
  const messages = listFormErrors(errors);
  const ref = useFocusFirstInvalidFormInput({
    fieldsOrderedTopToBottom: Object.keys(defaultValues),
    errors: messages,
    submitCount,
    focusField: (name) => form.setFocus(name as Path<Values>),
    scrollViewRef,
  });
  useCheckWithEveryChange(form, resolver);
  return {
    ...form,
    // What is being saved changes only by the answer to it.
    setValue: ((...change) => {
      if (!isBeingSent.current) form.setValue(...change);
    }) satisfies typeof form.setValue,
    summary: { ref, errors: submitCount > 0 ? messages : {} },
    submit() {
      // The keyboard can confirm as well, and doesn't wait until the button shows that it is busy.
      if (isBeingSent.current) return;
      isBeingSent.current = true;
      const send = form.handleSubmit((values) => onSubmit(values, sentForm));
      void send().finally(() => (isBeingSent.current = false));
    },
  };
}

const readRules = <Values extends FieldValues>(schema: Schema) =>
  yupResolver(schema as never, {}, { raw: true }) as unknown as Resolver<Values>;

/** Shows what the server refuses in its field. Whoever has left the form by then would take it for saved. */
function useSetRefusal<Values extends FieldValues>({ setError }: UseFormReturn<Values>) {
  const navigation = use(NavigationContext);
  return ((name, error, options) => {
    setError(name, error, options);
    if (!error.message || !navigation || navigation.isFocused()) return;
    showToast({
      variant: 'error',
      text: error.message,
      tracking: { topic: 'refused after the form was left' },
    });
  }) satisfies typeof setError;
}

/** A rule may compare fields, and what the server refused is out of date as soon as something has changed. */
function useCheckWithEveryChange<Values extends FieldValues>(
  form: UseFormReturn<Values>,
  resolver: Resolver<Values> | undefined,
) {
  const rules = useRef(resolver);
  useEffect(() => {
    rules.current = resolver;
  });
  useEffect(() => {
    let lastValues = form.getValues();
    return form.subscribe({
      formState: { values: true, touchedFields: true },
      async callback({ values }) {
        const isChanged = replaceEqualDeep(lastValues, values) !== lastValues;
        lastValues = values;
        const options = { fields: {}, shouldUseNativeValidation: false };
        const answer = await rules.current?.(values, undefined, options);
        const before = listFormErrors(form.formState.errors);
        const mistakes = listFormErrors(answer?.errors);
        // Who only leaves a field hasn't mended what the server refused.
        const errors = isChanged ? mistakes : { ...before, ...mistakes };
        // Without news, nothing is drawn again.
        if (replaceEqualDeep(before, errors) !== before) await form.trigger();
      },
    });
  }, [form]);
}
