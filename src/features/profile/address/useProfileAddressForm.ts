/*
 * Validates the customer's address and saves it for the chosen country. A submit turns the values
 * into an address with the fields of that country and hands it to saveAddress. A failure goes one
 * of three ways: suggestions to choose from, for France; a message at the field at fault; or a
 * general notice. A refused address is kept in state and returns in the validation rules, which
 * stop the same mistake before it is sent again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import type { AddressInput } from '@/api/schema';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useTranslation } from '@/i18n/useTranslation';
import { type FormOptions, useValidatedForm } from '@/ui/forms/useValidatedForm';
import { useProfileAddress } from '../data/profileAccessors';
import {
  findMistake,
  getAddressSuggestions,
  isCustomersMistake,
  isStillRefused,
  type Refusal,
} from './addressErrors';
import { trackAddressSubmit } from './addressEvents';
import {
  type AddressField,
  type AddressValues,
  getAddress,
  getAddressFields,
  getAddressValues,
  getStoredAddress,
  isSameAddress,
} from './addressFields';
import { saveAddress } from './saveAddress';
import { useAddressSuggestions } from './useAddressSuggestions';

type Country = AddressInput['countryCode'];

type Options = Pick<FormOptions<AddressValues>, 'scrollViewRef'> & {
  country: Country;
  onSuccess: () => void;
};

export function useProfileAddressForm({ country, scrollViewRef, onSuccess }: Options) {
  const { t } = useTranslation();
  const { address } = useProfileAddress();
  const chooseAddress = useAddressSuggestions();
  const tellFailure = useTellFailure();
  const navigation = useNavigation();
  const [refusal, setRefusal] = useState<Refusal>();
  // Keeps the address that the form began with. Read anew, a profile refreshed in the meantime
  // would make fields that nobody touched look changed.
  const [stored] = useState(address);
  return useValidatedForm<AddressValues>({
    defaultValues: getAddressValues(stored),
    validationSchema: useAddressRules(country, refusal),
    scrollViewRef,
    async onSubmit(entered, { setError, setValue }) {
      const save = async (values: AddressValues): Promise<void> => {
        try {
          const given = getAddress(country, values);
          // Without a stored address this is false. When it is true, saveAddress sends the address
          // that the profile holds by then, if there is one, in place of this one.
          const isUntouched = isSameAddress(getStoredAddress(stored), given);
          await saveAddress({ address: given, isUntouched });
        } catch (error) {
          const suggestions = country === 'FR' ? getAddressSuggestions(error) : [];
          // Whoever has gone on isn't asked, but told below.
          if (suggestions.length > 0 && navigation.isFocused()) {
            const chosen = await chooseAddress(suggestions);
            if (!chosen) return;
            // A suggestion has a value for every field, with '' where the server gave none, so it
            // replaces all that was typed and not just the fields that differ.
            for (const [field, value] of Object.entries(chosen)) {
              setValue(field as AddressField, value);
            }
            trackAddressSubmit();
            return save(chosen);
          }
          const mistake = findMistake(error);
          if (mistake) {
            const message = t(mistake.message);
            // setError shows the message now. The refusal lets the rules repeat it at later
            // validations, until this field or one before it changes.
            setRefusal({ field: mistake.field, message, address: getAddress(country, values) });
            return setError(mistake.field, { message });
          }
          return tellFailure(error, {
            message: t('errors:Profile.ManageProfile.UserInfo.Address.SubmitFailed'),
            topic: 'something went wrong when validating your address',
            skipTracing: isCustomersMistake(error),
          });
        }
        // The ways through the catch end before this line, and after an accepted suggestion it is
        // the inner save that gets here, so onSuccess runs once at most.
        onSuccess();
      };
      Keyboard.dismiss();
      await save(entered);
    },
  });
}

/** What must be there, and isn't what the server has refused already. */
function useAddressRules(country: Country, refusal: Refusal | undefined) {
  const { t } = useTranslation();
  const rules = getAddressFields(country).flatMap(({ name, missing }) => {
    if (!missing) return [];
    const rule = string().trim().required(t(missing));
    // The extra test looks at the whole address and not at the value alone. With 'Nergensstraat'
    // refused in '9000', the same street passes once the postal code is '9050', whereas another
    // house number doesn't help.
    return [
      [
        name,
        refusal?.field === name
          ? rule.test(
              'is not refused',
              refusal.message,
              (_value, { parent }) => !isStillRefused(refusal, getAddress(country, parent)),
            )
          : rule,
      ] as const,
    ];
  });
  return object(Object.fromEntries(rules));
}
