import type { FieldValues, Path } from 'react-hook-form';
import { FormField } from './FormField';
import { FormInput, type FormInputProps } from './FormInput';
import type { ValidatedForm } from './useValidatedForm';

type TextFormFieldProps<Values extends FieldValues> = Omit<FormInputProps, 'value' | 'isError'> & {
  form: Pick<ValidatedForm<Values>, 'control'>;
  name: Path<Values>;
  isPatient?: boolean;
};

/** A text of the form. What is wrong with it takes the place of the hint below. */
export const TextFormField = <Values extends FieldValues>({
  form,
  name,
  isPatient,
  subLabel,
  ...props
}: TextFormFieldProps<Values>) => (
  <FormField form={form} name={name} isPatient={isPatient}>
    {({ error, onChange, ...field }) => (
      <FormInput
        {...props}
        {...field}
        subLabel={error ?? subLabel}
        onChangeText={(text) => onChange(text as never)}
      />
    )}
  </FormField>
);
