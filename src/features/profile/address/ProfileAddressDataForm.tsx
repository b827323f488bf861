/*
 * Draws the form for the customer's address: a country picker, the fields of the chosen country
 * and a button that saves. The country is local state and goes into useProfileAddressForm, which
 * validates and sends for that country, while the typed values are kept by the form itself. What
 * is wrong after an attempt comes back through form.summary, which feeds both the summary at the
 * top and onError. The profile has to be loaded before the first render, because the country and
 * the starting values are taken from it then.
 */
import { useEffect, useState } from 'react';
import type { AddressInput } from '@/api/schema';
import { useLocalizedCountryNames } from '@/app/addresses/useLocalizedCountryNames';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { afterInteractions } from '@/ui/afterInteractions';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { PickerFormInput } from '@/ui/forms/PickerFormInput';
import type { FormOptions } from '@/ui/forms/useValidatedForm';
import { SaveButton } from '@/ui/forms/SaveButton';
import { useProfileAddress } from '../data/profileAccessors';
import { trackAddressForm } from './addressEvents';
import { type AddressValues, getAddressFields } from './addressFields';
import { AddressTextFields } from './AddressTextFields';
import { BelgianAddress } from './BelgianAddress';
import { useProfileAddressForm } from './useProfileAddressForm';

type Country = AddressInput['countryCode'];

type Props = Pick<FormOptions<AddressValues>, 'scrollViewRef'> & {
  /** The profile has the address. */
  onSuccess: () => void;
  /** Gets what is wrong when the customer tries to save, by field, as a JSON text. */
  onError?: (errors: string) => void;
};

/** The customer's address, with the fields of its country. Show it once the profile is there. */
export function ProfileAddressDataForm({ scrollViewRef, onSuccess, onError }: Props) {
  const { t } = useTranslation();
  const countries = useLocalizedCountryNames();
  const { address } = useProfileAddress();
  // Only the first render reads the stored country; a later change in the profile doesn't move the
  // picker. A code that the picker doesn't list, or no address at all, gives 'BE'.
  const [country, setCountry] = useState<Country>(() =>
    countries.some(({ value }) => value === address?.countryCode) ? address!.countryCode! : 'BE',
  );
  const form = useProfileAddressForm({ country, scrollViewRef, onSuccess });
  useFrontEffect(true, () => {
    // The event waits its turn, so it may still be pending when the effect is cleaned up;
    // cancelling drops it then.
    const event = afterInteractions(trackAddressForm);
    return () => event.cancel();
  });
  const { errors } = form.summary;
  const { submitCount } = form.formState;
  useEffect(() => {
    // An attempt without errors reports nothing. With submitCount as the only dependency, errors
    // that change between two attempts aren't reported again.
    if (submitCount > 0 && Object.keys(errors).length > 0) onError?.(JSON.stringify(errors));
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- once for each attempt
  }, [submitCount]);
  return (
    <>
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <PickerFormInput
        label={t('Profile.ManageProfile.UserInfo.Address.FieldLabel.Country')}
        confirmLabel={t('GlobalComponents.Picker.PrimaryButton')}
        items={countries}
        value={country}
        onValueChange={(code) => {
          // A save under way was begun for the old country, and a refusal would be kept for that
          // one. Switching now would put its outcome under the fields of another country.
          if (form.formState.isSubmitting) return;
          setCountry(code as Country);
          // What was wrong there can be right here. The next attempt tells.
          form.clearErrors();
        }}
        testID={makeTestID('countryInput')}
      />
      {country === 'BE' ? (
        <BelgianAddress form={form} />
      ) : (
        <AddressTextFields form={form} fields={getAddressFields(country)} />
      )}
      <SaveButton
        form={form}
        title={t('Profile.ManageProfile.UserInfo.Address.PrimaryButton')}
        testID="saveAddressButton"
      />
    </>
  );
}
