/*
 * Lets a customer choose between digital and paper documents, behind two guards. The guards come
 * first, and the screen's hooks don't run until both have let it render. The preference then
 * arrives as a tagged value: a failure offers a retry, a present value draws the switch, and
 * anything else shows a spinner. Customers who use seamless pay see the switch disabled, with a
 * banner below it.
 */
import { ScrollView, View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { COLUMN } from '@/theme/column';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { useDigitalPreferencesScreen } from './useDigitalPreferencesScreen';

/**
 * The guard for unregistered users stands outside the one for unconfirmed users, so each case gets
 * its own title and description.
 */
export function GuardedDigitalPreferencesScreen() {
  const { t } = useTranslation();
  return (
    <UnauthorizedGuard
      title={t('Profile.DigitalPreferences.UnauthorizedState.Unregistered.HeroMessage')}
      description={t('Profile.DigitalPreferences.UnauthorizedState.Unregistered.BodyCopy')}
    >
      <UnconfirmedGuard
        title={t('Profile.DigitalPreferences.UnauthorizedState.Unconfirmed.HeroMessage')}
        description={t('Profile.DigitalPreferences.UnauthorizedState.Unconfirmed.BodyCopy')}
      >
        <DigitalPreferenceScreen />
      </UnconfirmedGuard>
    </UnauthorizedGuard>
  );
}

/** Whether receipts and warranties still come on paper. Who pays with the phone gets none. */
function DigitalPreferenceScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The preference itself and the right to change it come separately. The switch can therefore
  // show a value while it is disabled.
  const {
    isLoading,
    isPreferringDigital,
    isSeamlessPayUser,
    canUpdate,
    handleUpdateDigitalPreferences,
  } = useDigitalPreferencesScreen();

  // Failure is checked before loading. Otherwise a failed preference would stay hidden behind the
  // spinner for as long as the payment status loads.
  if (isPreferringDigital.is === 'failed')
    return <FailureState onRetry={isPreferringDigital.retry} />;
  // Past this line the preference is known to be 'some', which is what allows its value to be read
  // below.
  if (isLoading || isPreferringDigital.is !== 'some') return <ActivityIndicator />;

  // Serves as both the visible title and the hint of the switch.
  const title = t('Profile.DigitalPreferences.ListItem.Title');
  return (
    <ScrollView style={styles.page} contentContainerStyle={COLUMN}>
      <Text.Body style={styles.description}>
        {t('Profile.DigitalPreferences.Description')}
      </Text.Body>
      <ChoiceListItem
        topDivider
        testID={makeTestID('DigitalPreferenceListItem')}
        title={title}
        hint={title}
        isOn={isPreferringDigital.value}
        // Digital or on paper: the one is the opposite of the other.
        onToggle={() => void handleUpdateDigitalPreferences(isPreferringDigital.value)}
        disabled={!canUpdate}
      />
      {isSeamlessPayUser && (
        <View style={styles.banner}>
          <Text.Body>{t('Profile.DigitalPreferences.SeamlessPayBanner')}</Text.Body>
        </View>
      )}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }, isDark) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  description: { padding: spacing.m },
  banner: {
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.m,
    backgroundColor: shadeInDark(colors.colorPrimary100, isDark),
  },
}));
