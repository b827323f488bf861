/*
 * Explains how to have the PIN changed and offers two ways on: a link for customers without the
 * PUK code, and a button to call customer service. Nothing is changed from here; the link opens
 * another screen and the button hands the number to openUrl. The call button depends on the
 * contact details, the rest of the page doesn't.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { useContactUs } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

/** Only customer service can change a PIN, and only with the PUK code. */
export function PinCodeChangeScreen() {
  const { t } = useTranslation();
  // theme and isDark are needed besides the styles, because the link's colour is worked out on
  // render by getReadablePrimary and can't sit in the style sheet below.
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // Without a number the call button is left out, while text and link remain. The number goes to
  // openUrl unchanged, so it has to come in a form that can be opened.
  const { phoneNumber } = useContactUs({ storeType: 'yelto' });
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <Text.Body>{t('Profile.Payments.PinCode.PinCodeChange.BodyText')}</Text.Body>
      <Text.Header5 aria-level={2}>
        {t('Profile.Payments.PinCode.PinCodeChange.NoPuk.Header5')}
      </Text.Header5>
      <Pressable
        accessibilityRole="link"
        onPress={() => navigation.navigate('PIN_CODE_FORGOTTEN_SCREEN')}
      >
        <Text.Body>
          {t('Profile.Payments.PinCode.PinCodeChange.NoPuk.BodyText1')}
          <Text.Body
            bold
            style={[styles.link, { color: getReadablePrimary(theme.colors, isDark) }]}
          >
            {t('Profile.Payments.PinCode.PinCodeChange.NoPuk.BodyTextLink')}
          </Text.Body>
          {t('Profile.Payments.PinCode.PinCodeChange.NoPuk.BodyText2')}
        </Text.Body>
      </Pressable>
      {phoneNumber && (
        <Button.Primary
          title={t('Profile.Payments.PinCode.PinCodeChange.PrimaryButtonText')}
          iconSource="FunctionalPhone"
          onPress={() => void openUrl(phoneNumber)}
          containerStyle={styles.button}
          testID={makeTestID('callClientServiceButton')}
        />
      )}
    </ScrollView>
  );
}

/**
 * COLUMN is spread first, so the gap and padding given here win over any it might bring.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  page: { ...COLUMN, gap: spacing.m, padding: spacing.m },
  link: { textDecorationLine: 'underline' },
  button: { marginTop: spacing.s },
}));
