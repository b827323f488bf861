/*
 * Binds one phone input to two values of the same form. FormField supplies the number's value,
 * handlers and error through its render function, while a controller of its own supplies the
 * calling code. The form's field props are spread after the caller's, so the form wins where both
 * give the same one.
 */
import { type FieldValues, type Path, useController } from 'react-hook-form';
import { useTranslation } from '@/i18n/useTranslation';
import { FormField } from './FormField';
import { PhoneFormInput, type PhoneFormInputProps } from './PhoneFormInput';
import type { ValidatedForm } from './useValidatedForm';

type PhoneFormFieldProps<Values extends FieldValues> = Pick<
  PhoneFormInputProps,
  'label' | 'subLabel' | 'style' | 'testID' | 'onSubmitEditing'
> & {
  /**
   * The control is enough, since both values are reached through it.
   */
  form: Pick<ValidatedForm<Values>, 'control'>;
  name: Path<Values>;
  /** The calling code is a value of its own. */
  countryCodeName: Path<Values>;
};

/** A phone number of the form. What is wrong with it takes the place of the hint below. */
export function PhoneFormField<Values extends FieldValues>({
  form,
  name,
  countryCodeName,
  subLabel,
  ...props
}: PhoneFormFieldProps<Values>) {
  const { t } = useTranslation();
  // FormField below is bound to the number alone, so the code needs this second controller; each
  // change of the picker goes straight into its onChange.
  const { field: countryCode } = useController({ control: form.control, name: countryCodeName });
  return (
    <FormField form={form} name={name}>
      {({ error, onChange, ...field }) => (
        <PhoneFormInput
          {...props}
          {...field}
          subLabel={error ?? subLabel}
          onChangeText={(text) => onChange(text as never)}
          countryCode={countryCode.value}
          onCountryCodeChange={countryCode.onChange}
          accessibilityLabel={t('accessibility:GlobalComponents.PhoneFormInput.CountryCode')}
          confirmLabel={t('GlobalComponents.Picker.PrimaryButton')}
        />
      )}
    </FormField>
  );
}
