/*
 * Runs the personal data form, from its starting values to the saved profile. A submit first
 * compares the names with the stored ones: in Update mode a major difference hands the changes
 * over to the name change modal and saves nothing here. Otherwise the changes go to
 * savePersonalData, and onSave follows only when that succeeds. A phone number that the server
 * refuses becomes an error of the field, and other failures go to tellFailure.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { type FormOptions, useValidatedForm } from '@/ui/forms/useValidatedForm';
import {
  findChanges,
  getPersonalDataValues,
  hasMajorDifference,
  type PersonalData,
  type PersonalDataValues,
} from './personalData';
import { PersonalDataFormMode } from './personalDataFormMode';
import { savePersonalData } from './savePersonalData';
import { usePersonalDataRules } from './usePersonalDataRules';

export type PersonalDataFormOptions = Pick<FormOptions<PersonalDataValues>, 'scrollViewRef'> & {
  personalData: PersonalData;
  formMode: PersonalDataFormMode;
  /** The profile has the data. */
  onSave: () => void;
};

/**
 * Typed as unknown so that includes accepts whatever type the error carries, undefined among them,
 * which then counts as another failure.
 */
const PHONE_MISTAKES: unknown[] = [
  'INVALID_PHONE_FORMAT',
  'INVALID_PHONE_NUMBER',
  'INVALID_COUNTRY_CODE',
];

export function usePersonalDataForm({
  personalData,
  formMode,
  scrollViewRef,
  onSave,
}: PersonalDataFormOptions) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { appLanguage } = useAppLanguage();
  const tellFailure = useTellFailure();
  // Kept from the first render: a profile that is refreshed during editing must not shift what the
  // values are compared with.
  const [stored] = useState(personalData);
  const isMandatory = formMode === PersonalDataFormMode.Mandatory;
  return useValidatedForm<PersonalDataValues>({
    defaultValues: getPersonalDataValues(stored, appLanguage),
    validationSchema: usePersonalDataRules({ withPhone: isMandatory }),
    scrollViewRef,
    async onSubmit(values, { setError }) {
      Keyboard.dismiss();
      const isOtherName =
        hasMajorDifference(stored.firstName, values.firstName) ||
        hasMajorDifference(stored.lastName, values.lastName);
      if (isOtherName && !isMandatory) {
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_NAME_CHANGE_REASON_NAVIGATOR',
          params: { profileData: findChanges(stored, values) },
        });
        // Neither the submit event nor onSave happens on this path, since nothing has been saved
        // yet.
        return;
      }
      Analytics.trackEvent({ event_name: 'form submit', form_name: 'personal details change' });
      try {
        await savePersonalData({ change: findChanges(stored, values) });
      } catch (error) {
        if (PHONE_MISTAKES.includes(getFirstErrorExtensions(error)?.type)) {
          const message = t('Profile.ManageProfile.UserInfo.PhoneNumber.WrongInput');
          return setError('phoneNumber', { message });
        }
        return tellFailure(error, {
          message: t('errors:Profile.ManageProfile.UserInfo.SubmitFailed'),
          topic: 'your personal details are currently unavailable',
        });
      }
      onSave();
    },
  });
}
