import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { object, string } from 'yup';
import { DeliveryFloorLevel } from '@/api/schema/enums';
import { useRequest } from '@/app/cache/useRequest';
import { useTellFailure } from '@/app/errors/useTellFailure';
import {
  type AddressValues,
  getAddress,
  getAddressFields,
  getAddressValues,
  isSameAddress,
} from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { type FormOptions, useValidatedForm } from '@/ui/forms/useValidatedForm';
import { pektoHandoverPointByAddressDocument } from '../../operations';
import { PEKTO_CONTACT_PERSON_KEY } from '../queryKeys';
import type { ContactDetail } from './getHandoverDetailsFromContactDetail';
import { createContact, updateContact } from './saveContact';

type Options = Pick<FormOptions<AddressValues>, 'scrollViewRef'> & {
  /** The customer's second address, if there is one already. */
  contact: ContactDetail | undefined;
  onSuccess: () => void;
};

/** Groceries are brought in Belgium only. */
const COUNTRY = 'BE';
const NICKNAME = 'alternative';

export function useHomeDeliveryAddressForm({ contact, onSuccess, scrollViewRef }: Options) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const findPoint = useRequest(pektoHandoverPointByAddressDocument);
  const tellFailure = useTellFailure();
  const [shown] = useState(() => readAddress(contact));
  const rules = getAddressFields(COUNTRY).flatMap(({ name, missing }) =>
    missing ? [[name, string().trim().required(t(missing))] as const] : [],
  );
  return useValidatedForm<AddressValues>({
    defaultValues: shown,
    validationSchema: object(Object.fromEntries(rules)),
    scrollViewRef,
    async onSubmit(values, { setError }) {
      const entered = getAddress(COUNTRY, values);
      const postalCode = entered.postalCode ?? '';
      try {
        const answer = await findPoint({ postalCode, countryCode: COUNTRY });
        const handoverPointId = answer.pektoHandoverPointByAddress?.handoverPointId;
        if (!handoverPointId) {
          const message = t('pekto:HomeDelivery.SelectHomeDelivery.RegionNotElegible');
          setError('postalCode', { message });
          setError('locationName', { message });
          return;
        }
        // Who has changed nothing keeps the address that another phone may have saved since, and has to see it.
        if (contact && isSameAddress(getAddress(COUNTRY, shown), entered)) {
          void client.invalidateQueries({ queryKey: PEKTO_CONTACT_PERSON_KEY.pektoContactPerson });
          onSuccess();
          return;
        }
        const address = {
          nickName: NICKNAME,
          country: COUNTRY,
          zipCode: postalCode,
          city: entered.locationName ?? '',
          addressLines: [entered.houseNumber, entered.letterBoxName, entered.streetName].map(
            (line) => line ?? '',
          ),
          handoverPointId,
        };
        if (contact) await updateContact({ ...address, isPrimary: contact.isPrimary ?? false });
        else
          await createContact({
            ...address,
            deliveryFloorLevel: DeliveryFloorLevel.GroundLevel,
          });
      } catch (error) {
        tellFailure(error, {
          message: t('errors:Profile.ManageProfile.UserInfo.Address.SubmitFailed'),
          topic: 'something went wrong while saving a delivery address',
        });
        return;
      }
      onSuccess();
    },
  });
}

function readAddress(contact: ContactDetail | undefined): AddressValues {
  const { addressLines, city, zipCode } = contact?.address ?? {};
  const [houseNumber, letterBoxName, streetName] = addressLines ?? [];
  return getAddressValues({
    postalCode: zipCode,
    locationName: city,
    streetName,
    houseNumber,
    letterBoxName,
  });
}
