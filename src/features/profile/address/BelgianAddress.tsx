/*
 * Edits a Belgian address with suggestions for postal code, town and street, and plain text fields
 * for the rest. The form holds the values, and the look-up hook gets its control to work out what
 * to suggest. Typing or choosing a town both end in settle, which writes the town's two fields and
 * empties what hangs on them. A set of typed names decides whether the other of the two survives.
 */
import { useRef } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { AutoSuggestInput } from '@/ui/forms/AutoSuggestInput';
import { FormField } from '@/ui/forms/FormField';
import type { ValidatedForm } from '@/ui/forms/useValidatedForm';
import { type AddressValues, getAddressFields } from './addressFields';
import { AddressTextFields } from './AddressTextFields';
import { useAddressAutoSuggest } from './useAddressAutoSuggest';

type City = { postcode?: string | null; name?: string | null };

type Props = {
  form: ValidatedForm<AddressValues>;
  /** Why this town won't do, as soon as that is known. */
  townError?: string;
};

/**
 * Towns and streets are offered while the customer types. What belongs to another town goes with it, but not what was
 * typed by hand: the look-up may not know the town, or may have failed.
 */
export function BelgianAddress({ form, townError }: Props) {
  const { t } = useTranslation();
  const { isLoading, hasCity, cities, postalCodes, streets, isStreetUnknown } =
    useAddressAutoSuggest(form.control);
  // Taken by position: the Belgian fields must begin with postal code, town and street, in that
  // order. The exclamation marks below rely on it. Whatever follows becomes a plain text field.
  const [postalCode, locationName, streetName, ...others] = getAddressFields('BE');

  // Which of the two were typed since the last choice. A ref, as it must last between renders but
  // changes nothing on screen.
  const typed = useRef(new Set<'postalCode' | 'locationName'>());
  // After choosing 9000 Gent the set is empty, so typing "1" as postal code removes "Gent". Typing
  // "Brussel" as town then keeps the "1", because both are now in the set. Values the form opened
  // with count as not typed either.
  const type = (name: 'postalCode' | 'locationName', text: string) => {
    typed.current.add(name);
    // Read before settle overwrites them. For the edited field the new text is used instead.
    const [postcode, town] = form.getValues(['postalCode', 'locationName']);
    const keep = (other: typeof name, value: string) => (typed.current.has(other) ? value : '');
    settle(
      name === 'postalCode'
        ? { postcode: text, name: keep('locationName', town) }
        : { postcode: keep('postalCode', postcode), name: text },
    );
  };
  const choose = (city: City) => {
    // Both values now come from the look-up and belong together, so the next edit of one has to
    // empty the other.
    typed.current.clear();
    settle(city);
  };
  // Street, house number and letter box belong to the former town and are emptied each time, even
  // for one changed character. A missing postcode or name becomes an empty string.
  const settle = ({ postcode, name }: City) => {
    form.setValue('postalCode', postcode ?? '');
    form.setValue('locationName', name ?? '');
    form.setValue('streetName', '');
    form.setValue('houseNumber', '');
    form.setValue('letterBoxName', '');
  };
  // A town error marks both town fields, but a field's own error is shown first. The street stays
  // disabled until hasCity. A chosen street is cut to the field's limit: with a limit of 30, a
  // label of 42 characters keeps its first 30.
  return (
    <>
      <FormField isPatient form={form} name="postalCode">
        {({ ref, value, onBlur, isError, error }) => (
          <AutoSuggestInput
            ref={ref}
            value={value}
            onBlur={onBlur}
            isError={isError || Boolean(townError)}
            label={t(postalCode!.label)}
            maxLength={postalCode!.maxLength}
            subLabel={error ?? townError}
            keyboardType="numeric"
            isLoading={isLoading}
            suggestions={postalCodes}
            onChangeText={(text) => type('postalCode', text)}
            onSelectItem={choose}
            testID={makeTestID('postalCodeInput')}
          />
        )}
      </FormField>
      <FormField isPatient form={form} name="locationName">
        {({ ref, value, onBlur, isError, error }) => (
          <AutoSuggestInput
            ref={ref}
            value={value}
            onBlur={onBlur}
            isError={isError || Boolean(townError)}
            label={t(locationName!.label)}
            maxLength={locationName!.maxLength}
            subLabel={error ?? townError}
            isLoading={isLoading}
            suggestions={cities}
            onChangeText={(text) => type('locationName', text)}
            onSelectItem={choose}
            testID={makeTestID('locationNameInput')}
          />
        )}
      </FormField>
      <FormField isPatient form={form} name="streetName">
        {({ ref, value, onChange, onBlur, isError, error }) => (
          <AutoSuggestInput
            ref={ref}
            value={value}
            onBlur={onBlur}
            isError={isError}
            label={t(streetName!.label)}
            maxLength={100}
            subLabel={error}
            disabled={!hasCity}
            isLoading={isLoading}
            suggestions={streets}
            emptyResultText={
              isStreetUnknown
                ? t('Profile.ManageProfile.UserInfo.Address.FieldLabel.NothingFound')
                : undefined
            }
            onChangeText={onChange}
            onSelectItem={({ label }) => onChange(label.slice(0, streetName!.maxLength))}
            testID={makeTestID('streetNameInput')}
          />
        )}
      </FormField>
      <AddressTextFields isPatient form={form} fields={others} />
    </>
  );
}
