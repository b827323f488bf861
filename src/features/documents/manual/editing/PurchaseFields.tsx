/*
 * Provides the day and amount fields of a purchase for any form that has such values. Each
 * connects an input to the form by the name of its value through `FormField`, which supplies the
 * value, the change handler and the error shown below the input. The limits that are checked on
 * submit belong to the form, not to these fields.
 */
import type { FieldValues, Path } from 'react-hook-form';
import type { StyleProp, TextStyle } from 'react-native';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { getToday } from '@/ui/forms/calendarDate';
import { CurrencyFormInput } from '@/ui/forms/CurrencyFormInput';
import { DateFormInput } from '@/ui/forms/DateFormInput';
import { FormField } from '@/ui/forms/FormField';
import type { ValidatedForm } from '@/ui/forms/useValidatedForm';

/**
 * `name` must point to a value of the right kind, a date for the day and text for the amount. The
 * casts to `never` in the change handlers keep the compiler from checking this.
 */
type PurchaseFieldProps<Values extends FieldValues> = {
  form: Pick<ValidatedForm<Values>, 'control' | 'submit'>;
  name: Path<Values>;
  label: string;
  accessibilityLabel: string;
  testID: string;
  /** From the row in which it stands. */
  style?: StyleProp<TextStyle>;
};

/** The day of a purchase: today at the latest. */
export function PurchaseDayField<Values extends FieldValues>({
  form,
  name,
  testID,
  ...props
}: PurchaseFieldProps<Values>) {
  const { t } = useTranslation();
  const { appLanguage } = useAppLanguage();
  // `field` is spread after `props`, so what the form supplies wins over a prop of the same name
  // from the caller.
  return (
    <FormField form={form} name={name}>
      {({ error, onChange, ...field }) => (
        <DateFormInput
          {...props}
          {...field}
          onChange={(day) => onChange(day as never)}
          maximumDate={getToday()}
          takesMistakes
          confirmLabel={t('GlobalComponents.DatePicker.ButtonPrimary')}
          locale={appLanguage}
          subLabel={error}
          testID={makeTestID(testID)}
        />
      )}
    </FormField>
  );
}

/** What was paid, in euros. */
export function PurchaseAmountField<Values extends FieldValues>({
  form,
  name,
  label,
  testID,
  ...props
}: PurchaseFieldProps<Values>) {
  const { t } = useTranslation();
  // The text for the currency comes from the receipts, whichever form the field stands in. It is
  // shown both in the label and in the input.
  const currency = t('Profile.Receipts.DetailEdit.FieldValue.Currency');
  return (
    <FormField form={form} name={name}>
      {({ error, onChange, ...field }) => (
        <CurrencyFormInput
          {...props}
          {...field}
          label={`${label} (${currency})`}
          currency={currency}
          onChangeText={(text) => onChange(text as never)}
          onSubmitEditing={form.submit}
          subLabel={error}
          testID={makeTestID(testID)}
        />
      )}
    </FormField>
  );
}
