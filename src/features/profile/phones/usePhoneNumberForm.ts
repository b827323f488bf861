/*
 * Runs the form for a mobile and a landline number. The stored phones become four text values,
 * which the rules check on submit. The submitted values are then compared with the starting ones,
 * and only the numbers that differ go to savePhones, which fills in the rest from the profile.
 * Success shows a toast and leaves the screen, while a failure is told and keeps it open.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import type { PhoneInput } from '@/api/schema';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { getDefaultPhoneCountryCode } from '@/app/phones/phoneCountryCodes';
import { findPhoneNumbers, type Phone } from '@/app/phones/phoneNumber';
import { isValidLandlinePhoneNumber, isValidMobilePhoneNumber } from '@/app/phones/phoneValidation';
import { hasStatus } from '@/app/server/clientError';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { listFormErrors } from '@/ui/forms/formErrors';
import { type FormOptions, useValidatedForm } from '@/ui/forms/useValidatedForm';
import { useToast } from '@/ui/toasts/useToast';
import { type ChangedPhones, savePhones, toInput } from './savePhones';

/**
 * An empty number means that there is none. The calling code is a value of its own and may be
 * filled in beside an empty number.
 */
type PhoneValues = {
  mobileNumber: string;
  mobileCountryCode: string;
  landlineNumber: string;
  landlineCountryCode: string;
};

export type PhoneNumberFormOptions = Pick<FormOptions<PhoneValues>, 'scrollViewRef'> & {
  phones: readonly Phone[] | null | undefined;
};

export function usePhoneNumberForm({ phones, scrollViewRef }: PhoneNumberFormOptions) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const leaveScreen = useLeaveScreen();
  const tellFailure = useTellFailure();
  // Fixed at the first render, as it is both the default of the form and the side that
  // findChangedPhones compares with. Were it to follow a refreshed profile, an untouched field
  // could look changed.
  const [stored] = useState(() => getPhoneValues(phones));
  const form = useValidatedForm<PhoneValues>({
    defaultValues: stored,
    validationSchema: usePhoneNumberRules(),
    scrollViewRef,
    async onSubmit(values) {
      Keyboard.dismiss();
      Analytics.trackEvent({ event_name: 'form submit', form_name: 'phone number change' });
      try {
        await savePhones(findChangedPhones(stored, values));
      } catch (error) {
        // A 422 gets the message about a wrong number, and anything else the general one. Both
        // return here, so neither the toast nor the leaving below takes place.
        const isRefused = hasStatus(error, 422);
        return tellFailure(error, {
          message: isRefused
            ? t('errors:Profile.ManageProfile.UserInfo.PhoneNumber.WrongInput')
            : t('errors:Profile.ManageProfile.UserInfo.PhoneNumber.SubmitFailed'),
          topic: isRefused
            ? 'wrong format of phone number'
            : 'something went wrong while saving your phone number',
        });
      }
      showToast({
        text: t('Profile.ManageProfile.UserInfo.PhoneNumber.BannerBodyCopy'),
        tracking: { topic: 'your phone number has been updated' },
      });
      leaveScreen();
    },
  });
  // EMPTY is not a field of PhoneValues, so no input shows its message; the caller has to display
  // emptyError itself.
  return { form, emptyError: listFormErrors(form.formState.errors)[EMPTY] };
}

/** Both numbers are missing: a mistake of the form, not of a field. */
const EMPTY = 'empty';

function usePhoneNumberRules() {
  const { t } = useTranslation();
  // Each field accepts an empty number, because one of the two is enough; the test on the whole
  // object then refuses a form without either. The field tests read the calling code from parent,
  // since a number can only be judged together with it.
  return object({
    mobileNumber: string().test(
      'is a mobile number',
      t('Profile.ManageProfile.UserInfo.PhoneNumber.ErrorMessage.Mobile.Format'),
      (number, { parent }) =>
        !number || isValidMobilePhoneNumber(`${parent.mobileCountryCode}${number}`),
    ),
    landlineNumber: string().test(
      'is a landline number',
      t('Profile.ManageProfile.UserInfo.PhoneNumber.ErrorMessage.Landline.Format'),
      (number, { parent }) =>
        !number || isValidLandlinePhoneNumber(`${parent.landlineCountryCode}${number}`),
    ),
  }).test('has a number', ({ mobileNumber, landlineNumber }, { createError }) =>
    mobileNumber || landlineNumber
      ? true
      : createError({
          path: EMPTY,
          message: t('Profile.ManageProfile.UserInfo.PhoneNumber.ErrorMessage.Generic'),
        }),
  );
}

/**
 * Without a stored phone, the number starts empty and the code starts at the default, ready for
 * typing.
 */
function getPhoneValues(phones: PhoneNumberFormOptions['phones']): PhoneValues {
  const { mobilePhone, fixedPhone } = findPhoneNumbers(phones);
  return {
    mobileNumber: mobilePhone?.number ?? '',
    mobileCountryCode: mobilePhone?.countryCode ?? getDefaultPhoneCountryCode(),
    landlineNumber: fixedPhone?.number ?? '',
    landlineCountryCode: fixedPhone?.countryCode ?? getDefaultPhoneCountryCode(),
  };
}

/** The others may have changed elsewhere meanwhile. */
export function findChangedPhones(stored: PhoneValues, values: PhoneValues): ChangedPhones {
  // Both sides go through the same cleaning, so layout is no change: a stored "470123456" equals a
  // typed "470 12 34 56". An empty number becomes null whatever its calling code, so choosing
  // another code beside an empty field is no change either.
  const [before, now] = [stored, values].map(getEnteredPhones);
  // An unchanged number gets no key at all, and a cleared one gets null. mergePhones relies on
  // that difference: clearing just the landline gives { landline: null }, which removes it, while
  // the absent mobile is taken from the profile.
  return {
    ...(!isEqual(before!.mobile, now!.mobile) && { mobile: now!.mobile }),
    ...(!isEqual(before!.landline, now!.landline) && { landline: now!.landline }),
  };
}

/**
 * Two nulls are equal, as both sides read undefined; null and a phone differ.
 */
const isEqual = (one: PhoneInput | null, other: PhoneInput | null) =>
  one?.number === other?.number && one?.countryCode === other?.countryCode;

/** What the customer typed between the digits stays here. */
const getEnteredPhones = (values: PhoneValues) => ({
  mobile: toInput({
    countryCode: values.mobileCountryCode,
    number: values.mobileNumber.replace(/\D/g, ''),
  }),
  landline: toInput({
    countryCode: values.landlineCountryCode,
    number: values.landlineNumber.replace(/\D/g, ''),
  }),
});
