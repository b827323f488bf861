/*
 * Draws the fields for name, date of birth, gender and language, with a summary of the errors
 * above and a save button below. Values, validation and saving live in the form that
 * usePersonalDataForm returns, and every field is bound to it by name. The mode decides whether a
 * phone number is asked for as well and what the button says. The screen around it supplies the
 * profile and what happens after saving.
 */
import { subYears } from 'date-fns/subYears';
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { getToday } from '@/ui/forms/calendarDate';
import { DateFormInput } from '@/ui/forms/DateFormInput';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { FormField } from '@/ui/forms/FormField';
import { PhoneFormField } from '@/ui/forms/PhoneFormField';
import { TextFormField } from '@/ui/forms/TextFormField';
import { ToggleButtonGroupFormInput } from '@/ui/forms/ToggleButtonGroupFormInput';
import { SaveButton } from '@/ui/forms/SaveButton';
import { PersonalDataFormMode } from './personalDataFormMode';
import { useAvailableCommunicationLanguages, useAvailableGenders } from './personalDataOptions';
import { type PersonalDataFormOptions, usePersonalDataForm } from './usePersonalDataForm';
import { getFirstBirthday } from './usePersonalDataRules';

/**
 * Applies to each name field on its own, so a full name with its blank can have 30 + 1 + 30 = 61
 * characters.
 */
const LONGEST_NAME = 30;
/**
 * Only where the date picker starts, not a limit: on 15 June 2026 it proposes 15 June 2008. The
 * limits are the first birthday allowed and today.
 */
const USUAL_AGE = 18;

/** Who the customer is. Show it once the profile is there. */
export function PersonalDataForm(options: PersonalDataFormOptions) {
  const { t } = useTranslation();
  // Sets the locale of the date field. It is independent of the communication language chosen
  // below: a customer who is written to in Dutch still sees a French picker in a French app.
  const { appLanguage } = useAppLanguage();
  const form = usePersonalDataForm(options);
  // The toggle group takes and gives lists, so the one value is wrapped on its way in and the
  // first item is taken on its way out. An empty list is ignored: a choice can be replaced but not
  // cleared. The gender may be unset, and then undefined is passed instead of a list.
  const genders = useAvailableGenders();
  // Unlike the gender, the language has a value from the start, as its type requires, so it is
  // wrapped without a check. Its hint gives way to the error when there is one.
  const languages = useAvailableCommunicationLanguages();
  // A mandatory form adds the phone field, which binds two values of the form: the number and its
  // country code.
  const isMandatory = options.formMode === PersonalDataFormMode.Mandatory;
  // Read once per render, so the picker's proposal and its latest date come from the same day.
  const today = getToday();
  return (
    <>
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <TextFormField
        form={form}
        name="firstName"
        label={t('Profile.ManageProfile.UserInfo.PersonalData.FieldLabel.FirstName')}
        placeholder={t('Profile.ManageProfile.UserInfo.PersonalData.FieldPlaceholder.FirstName')}
        subLabel={t('Profile.ManageProfile.UserInfo.PersonalData.FieldHint.FirstName')}
        maxLength={LONGEST_NAME}
        autoComplete="given-name"
        autoCapitalize="words"
        autoCorrect={false}
        onSubmitEditing={form.submit}
        testID={makeTestID('firstNameInput')}
      />
      <TextFormField
        form={form}
        name="lastName"
        label={t('Profile.ManageProfile.UserInfo.PersonalData.FieldLabel.LastName')}
        placeholder={t('Profile.ManageProfile.UserInfo.PersonalData.FieldPlaceholder.LastName')}
        maxLength={LONGEST_NAME}
        autoComplete="family-name"
        autoCapitalize="words"
        autoCorrect={false}
        onSubmitEditing={form.submit}
        testID={makeTestID('lastNameInput')}
      />
      <View style={styles.halfWidth}>
        <FormField form={form} name="dateOfBirth">
          {({ error, ...field }) => (
            <DateFormInput
              {...field}
              label={t('Profile.ManageProfile.UserInfo.PersonalData.FieldLabel.DateOfBirth')}
              placeholder="_ _ /_ _ /_ _ _ _"
              pickerPlaceholder={subYears(today, USUAL_AGE)}
              minimumDate={getFirstBirthday()}
              maximumDate={today}
              takesMistakes
              confirmLabel={t('GlobalComponents.DatePicker.ButtonPrimary')}
              locale={appLanguage}
              subLabel={error}
              testID={makeTestID('dateOfBirthInput')}
            />
          )}
        </FormField>
      </View>
      <FormField form={form} name="genderCode">
        {({ ref, error, value, isError, onChange }) => (
          <ToggleButtonGroupFormInput
            ref={ref}
            exclusive
            label={t('Profile.ManageProfile.UserInfo.PersonalData.FieldLabel.Gender')}
            items={genders}
            value={value && [value]}
            onValueChange={([chosen]) => chosen && onChange(chosen as typeof value)}
            isError={isError}
            subLabel={error}
            testID={makeTestID('genderInput')}
          />
        )}
      </FormField>
      {isMandatory && (
        <PhoneFormField
          form={form}
          name="phoneNumber"
          countryCodeName="phoneCountryCode"
          label={t('Profile.ManageProfile.UserInfo.PersonalData.FieldLabel.Phone')}
          subLabel={t('Profile.ManageProfile.UserInfo.PersonalData.FieldHint.Phone')}
          onSubmitEditing={form.submit}
          testID={makeTestID('phoneNumberInput')}
        />
      )}
      <FormField form={form} name="communicationLanguage">
        {({ ref, error, value, isError, onChange }) => (
          <ToggleButtonGroupFormInput
            ref={ref}
            exclusive
            label={t('Profile.ManageProfile.UserInfo.PersonalData.FieldLabel.Language')}
            items={languages}
            value={[value]}
            onValueChange={([chosen]) => chosen && onChange(chosen as typeof value)}
            isError={isError}
            subLabel={error ?? t('Profile.ManageProfile.UserInfo.PersonalData.FieldHint.Language')}
            testID={makeTestID('communicationLanguageInput')}
          />
        )}
      </FormField>
      <SaveButton
        form={form}
        title={
          isMandatory
            ? t('Profile.ManageProfile.MandatoryUserInfo.PersonalData.PrimaryButton')
            : t('Profile.ManageProfile.UserInfo.PersonalData.PrimaryButton')
        }
        testID="saveProfileButton"
      />
    </>
  );
}

/**
 * Half is the least, not the size: in a parent 360 wide the date field gets at least 180, and more
 * if its content needs it.
 */
const styles = StyleSheet.create({
  // As far as the letters allow it.
  halfWidth: { flexDirection: 'row', alignSelf: 'flex-start', minWidth: '50%' },
});
