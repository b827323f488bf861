import type { ReactNode, Ref } from 'react';
import { type FieldValues, type Path, type PathValue, useController } from 'react-hook-form';
import type { TextInputInstance } from 'react-native';
import { afterPress } from '../presses/afterPress';
import type { ValidatedForm } from './useValidatedForm';

type FieldOf<Value> = {
  ref: Ref<TextInputInstance>;
  value: Value;
  onChange: (value: Value) => void;
  onBlur: () => void;
  /** Not while it is being saved. */
  editable: boolean;
  isError: boolean;
  /** What is wrong with the field, as soon as it may show. */
  error?: string;
};

type FormFieldProps<Values extends FieldValues, Name extends Path<Values>> = {
  form: Pick<ValidatedForm<Values>, 'control'>;
  name: Name;
  /** Says what is wrong only after an attempt to save: for fields that are emptied when another one changes. */
  isPatient?: boolean;
  children: (field: FieldOf<PathValue<Values, Name>>) => ReactNode;
};

/** Ties any control to a field of the form, and is drawn again for that field only. */
export function FormField<Values extends FieldValues, Name extends Path<Values>>({
  form,
  name,
  isPatient = false,
  children,
}: FormFieldProps<Values, Name>) {
  const { field, fieldState, formState } = useController({ control: form.control, name });
  const isShown = (fieldState.isTouched && !isPatient) || formState.submitCount > 0;
  const error = isShown ? fieldState.error?.message : undefined;
  const { ref, value } = field;
  const editable = !formState.isSubmitting;
  // A field that is chosen, not typed, may not know what `editable` means.
  const onChange = (next: typeof value) => {
    if (editable) field.onChange(next);
  };
  // The message can take the place of the button whose press leaves the field.
  const onBlur = () => afterPress(field.onBlur);
  const isError = error !== undefined;
  return children({ ref, value, onChange, onBlur, editable, isError, error });
}
