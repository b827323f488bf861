/*
 * Asks why the name changes and then saves the reason together with the changes handed over by the
 * route. The form hook validates the reason, saves, and on success hands showOutcome the function
 * that navigates back to the user info. On failure the error is told and nothing navigates, so the
 * entered reason can be sent again.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { getCurrentTabNavigator } from '@/navigation/navigationState';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { TextFormField } from '@/ui/forms/TextFormField';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { Divider } from '@/ui/lists/Divider';
import { Text } from '@/ui/text/Text';
import { FormPage } from '@/ui/forms/FormPage';
import { SaveButton } from '@/ui/forms/SaveButton';
import type { PersonalDataChange } from './personalData';
import { savePersonalData } from './savePersonalData';

/**
 * Merges this route's parameters into the shared interface, so that navigating here is checked
 * against the same type that the form hook reads.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /**
     * Holds only the fields that differ from the profile, not a whole profile.
     */
    MODAL_NAME_CHANGE_REASON_NAVIGATOR: { profileData: PersonalDataChange };
  }
}

/** Another name is for customer service to judge. The rest of what was entered is saved along. */
export function NameChangeReasonScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const form = useNameChangeReasonForm();
  return (
    <FormPage testID="nameChangeReasonScreen">
      <Text.Body style={styles.explanation}>
        {t('Profile.ManageProfile.UserInfo.PersonalData.NameChangeMotivation.Text')}
      </Text.Body>
      <Divider />
      <TextFormField
        form={form}
        name="nameChangeMotivation"
        label={t('Profile.ManageProfile.UserInfo.PersonalData.FieldLabel.NameChangeMotivation')}
        multiline
        submitBehavior="newline"
        containerStyle={styles.field}
        inputStyle={styles.reason}
        testID={makeTestID('nameChangeMotivationInput')}
      />
      <SaveButton
        form={form}
        title={t('Profile.ManageProfile.UserInfo.PersonalData.PrimaryButton')}
        testID="savePersonalDataButton"
      />
    </FormPage>
  );
}

function useNameChangeReasonForm() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'MODAL_NAME_CHANGE_REASON_NAVIGATOR'>>();
  const tellFailure = useTellFailure();
  const showOutcome = useShowOutcome();
  const openUserInfo = useOpenUserInfo();
  // Built inside the hook because the error message needs the translation. The reason is trimmed
  // before it is checked, so three blanks become an empty string and are refused.
  return useValidatedForm({
    defaultValues: { nameChangeMotivation: '' },
    validationSchema: object({
      nameChangeMotivation: string()
        .trim()
        .required(
          t('Profile.ManageProfile.UserInfo.PersonalData.ErrorMessage.NameChangeMotivation'),
        ),
    }),
    // The event is tracked before the save, so it counts attempts, failed ones included.
    async onSubmit({ nameChangeMotivation }) {
      Keyboard.dismiss();
      Analytics.trackEvent({ event_name: 'form submit', form_name: 'personal details change' });
      try {
        await savePersonalData({ change: params.profileData, nameChangeMotivation });
      } catch (error) {
        // Returning here keeps showOutcome from running after a failed save.
        return tellFailure(error, {
          message: t('errors:Profile.ManageProfile.UserInfo.SubmitFailed'),
          topic: 'something went wrong while submitting your personal details',
        });
      }
      showOutcome(openUserInfo);
    },
  });
}

/** The profile stands in two tabs. Both the modal and the form below it close. */
function useOpenUserInfo() {
  const navigation = useNavigation();
  return () => {
    // With pop, navigation goes back to the user info already in the stack and drops what lies
    // above it, instead of putting a second one on top.
    const target = { screen: 'PROFILE_USERINFO', pop: true } as const;
    // Read when the function is called, not when the screen is drawn. In the home tab the path is
    // HOME_NAVIGATOR, HOME_PROFILE_NAVIGATOR, PROFILE_USERINFO; otherwise it is PROFILE_NAVIGATOR,
    // PROFILE_USERINFO.
    const tab =
      getCurrentTabNavigator() === 'HOME_NAVIGATOR'
        ? ({
            screen: 'HOME_NAVIGATOR',
            params: { screen: 'HOME_PROFILE_NAVIGATOR', params: target },
          } as const)
        : ({ screen: 'PROFILE_NAVIGATOR', params: target } as const);
    navigation.navigate('LOGGED_IN_APP_NAVIGATOR', tab);
  };
}

/**
 * The reason field has a fixed height, and Android would centre its text vertically without
 * textAlignVertical.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  explanation: { margin: spacing.m, color: colors.colorNeutral500 },
  field: { marginTop: spacing.m },
  reason: { height: 200, textAlignVertical: 'top' },
}));
