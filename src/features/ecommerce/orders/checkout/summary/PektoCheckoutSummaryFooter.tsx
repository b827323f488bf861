import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PektoCheckoutTermsAndConditions } from '@/app/configuration/appConstants';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { makeTestID } from '@/app/testing/testId';
import { TermsAndConditionsCheckbox } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityFocus } from '@/ui/accessibility/useAccessibilityFocus';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';

type PektoCheckoutSummaryFooterProps = {
  isHomeDelivery: boolean;
  /** The terms. */
  isChecked: boolean;
  onChangeChecked: (isChecked: boolean) => void;
  isCheckingOutOrder: boolean;
  onCheckoutOrderPress: () => void;
};

/** Each order asks for the terms again. */
export function PektoCheckoutSummaryFooter({
  isHomeDelivery,
  isChecked,
  onChangeChecked,
  isCheckingOutOrder,
  onCheckoutOrderPress,
}: PektoCheckoutSummaryFooterProps) {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { appLanguage } = useAppLanguage();
  const [showError, setShowError] = useState(false);
  const [focusRef, focusTerms] = useAccessibilityFocus();
  const isFocused = useIsFocused();
  const [height, setHeight] = useState(0);

  const missing = t('errors:Shops.Pekto.TermsAndConditions');
  const press = () => {
    if (isChecked) {
      onCheckoutOrderPress();
      return;
    }
    setShowError(true);
    focusTerms();
  };
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.footer, { paddingBottom: bottom || theme.spacing.m }]}
    >
      {isFocused && <ToastDefaults offset={height} />}
      <View style={styles.column}>
        <TermsAndConditionsCheckbox
          acceptStringKey="pekto:Checkout.Summary.CheckboxLabel.TermsAndConditions"
          andString=""
          errorString={missing}
          links={[
            {
              text: t('pekto:Checkout.Summary.TermsAndConditions'),
              url: PektoCheckoutTermsAndConditions.url[appLanguage],
            },
          ]}
          linkStyle={{ color: getReadablePrimary(theme.colors, isDark) }}
          isChecked={isChecked}
          showError={showError}
          focusRef={focusRef}
          onPressed={() => {
            onChangeChecked(!isChecked);
            setShowError(false);
          }}
        />
        {showError && <Text.Subtext style={styles.missing}>{missing}</Text.Subtext>}
        <Button.Primary
          title={t(
            isHomeDelivery
              ? 'pekto:Checkout.Summary.PrimaryButton.HomeDelivery.Checkout'
              : 'pekto:Checkout.Summary.PrimaryButton.Checkout',
          )}
          loading={isCheckingOutOrder}
          testID={makeTestID('checkoutButton')}
          onPress={press}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  footer: {
    ...Shadows.shadowBottomSheet,
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  column: { ...COLUMN, gap: spacing.m },
  missing: { color: colors.errorForeground },
}));
