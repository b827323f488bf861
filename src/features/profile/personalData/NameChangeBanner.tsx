/*
 * Shows a card saying that a name change is being processed; a press anywhere on it opens the
 * contact screen for the 'yelto' store. It takes no props and doesn't check whether a name is
 * waiting, so the screens that use it decide that.
 */
import { useNavigation } from '@react-navigation/native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

/** A new name waits for customer service, and whom to ask when that takes long. */
export function NameChangeBanner() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const notice = t('Profile.ManageProfile.UserInfo.PersonalData.Processing.Text').trim();
  // Set as the label of the whole card, this is what a screen reader announces in place of the
  // texts inside. The notice is therefore passed as the hint, or it would go unheard.
  const contact = t('Profile.ManageProfile.UserInfo.PersonalData.Processing.ContactButton');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={contact}
      accessibilityHint={notice}
      onPress={() => navigation.navigate('PROFILE_SERVICES_CONTACTUS', { storeType: 'yelto' })}
      style={styles.card}
    >
      <Text.Body medium>{notice}</Text.Body>
      <Text.Body bold style={styles.link} testID={makeTestID('contactButton')}>
        {contact}
      </Text.Body>
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }, isDark) => ({
  card: {
    gap: spacing.s,
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.m,
    backgroundColor: shadeInDark(colors.colorPrimary050, isDark),
  },
  link: { color: getReadablePrimary(colors, isDark) },
}));
