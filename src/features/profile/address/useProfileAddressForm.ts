import { object, string } from 'yup';
import type { AddressInput } from '@/api/schema';
import { isClientError } from '@/app/server/clientError';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { type FormOptions, useValidatedForm } from '@/ui/forms/useValidatedForm';
import { useProfileAddress } from '../data/profileAccessors';
import { useSaveProfile } from '../data/useSaveProfile';
import { updateAddressDocument } from '../operations';
import { findMistake } from './addressErrors';
import {
  type AddressValues,
  getAddress,
  getAddressFields,
  getAddressValues,
} from './addressFields';

type Options = Pick<FormOptions<AddressValues>, 'scrollViewRef'> & {
  country: AddressInput['countryCode'];
  onSuccess: () => void;
};

export function useProfileAddressForm({ country, scrollViewRef, onSuccess }: Options) {
  const { t } = useTranslation();
  const { address } = useProfileAddress();
  const saveAddress = useSaveProfile(updateAddressDocument);
  const setUserError = useSetUserError();
  const rules = getAddressFields(country).flatMap(({ name, missing }) =>
    missing ? [[name, string().trim().required(t(missing))] as const] : [],
  );
  return useValidatedForm<AddressValues>({
    defaultValues: getAddressValues(address),
    validationSchema: object(Object.fromEntries(rules)),
    scrollViewRef,
    async onSubmit(values, { setError }) {
      try {
        await saveAddress({ address: getAddress(country, values) });
      } catch (error) {
        const type = isClientError(error)
          ? error.response.errors?.[0]?.extensions?.type
          : undefined;
        const mistake = findMistake(type);
        if (mistake) return setError(mistake.field, { message: t(mistake.message) });
        return setUserError({
          error,
          message: t('errors:Profile.ManageProfile.UserInfo.Address.SubmitFailed'),
          tracking: { topic: 'something went wrong when validating your address' },
        });
      }
      onSuccess();
    },
  });
}
