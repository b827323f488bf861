/*
 * Turns a list of field descriptions into text inputs bound to one form, in the order given.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { TextFormField } from '@/ui/forms/TextFormField';
import type { ValidatedForm } from '@/ui/forms/useValidatedForm';
import type { AddressValues, FieldDescription } from './addressFields';

type Props = {
  form: ValidatedForm<AddressValues>;
  fields: readonly FieldDescription[];
  isPatient?: boolean;
};

export function AddressTextFields({ form, fields, isPatient }: Props) {
  const { t } = useTranslation();
  // Added to the label of a field without a `missing` text: "Box" becomes "Box (optional)".
  const optional = t('Profile.ManageProfile.UserInfo.Address.FieldLabel.Optional');
  // Without a test id of its own, a field takes its name plus "Input", as in houseNumberInput.
  // Submitting from any of these fields submits the whole form.
  return fields.map(
    ({ name, label, maxLength, missing, autoComplete, testID = `${name}Input` }) => (
      <TextFormField
        key={name}
        form={form}
        name={name}
        // A long one is read in full.
        multiline
        label={missing ? t(label) : `${t(label)} (${optional})`}
        maxLength={maxLength}
        autoComplete={autoComplete}
        isPatient={isPatient}
        onSubmitEditing={form.submit}
        testID={makeTestID(testID)}
      />
    ),
  );
}
