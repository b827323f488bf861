/*
 * Shows a loader on a full page while the customer signs in elsewhere, and passes its own props on
 * to that loader unchanged. A cancel button joins it only when `useCloseSignInPage` returns
 * something to call.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCloseSignInPage } from '@/platform/signInBrowser';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Loader, type LoadingStepProps } from '@/ui/states/Loader';

/** Stands in the place of the screen that has led to the identity provider's page. */
export function SigningIn(props: LoadingStepProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const closeSignInPage = useCloseSignInPage();
  return (
    <View style={styles.page}>
      <Loader {...props} />
      {closeSignInPage && (
        <Button.Tertiary
          title={t('GlobalComponents.StepUpAuth.TertiaryButton.Cancel')}
          buttonStyle={styles.cancel}
          onPress={closeSignInPage}
        />
      )}
    </View>
  );
}

/**
 * The cancel button is positioned absolutely, so it takes no room from the loader when it comes or
 * goes.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  cancel: { position: 'absolute', bottom: spacing.xl, alignSelf: 'center' },
}));
