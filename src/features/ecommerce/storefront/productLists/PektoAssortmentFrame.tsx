import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { PektoMaintenanceWrapper } from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import type { Frame } from '@/navigation/registry';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';

/** Products of the web shop over the rest of the app. Who came to search for the basket is led back there. */
export const PektoAssortmentFrame: Frame = ({ Stack }) => {
  const [bannerHeight, setBannerHeight] = useState(0);
  const params = useRoute().params as { screen?: string } | undefined;
  return (
    <ThemeProvider theme="pekto">
      <PektoMaintenanceWrapper>
        <ToastDefaults offset={bannerHeight} />
        <Stack />
        {params?.screen === 'PEKTO_PRODUCT_SEARCH_SCREEN' && (
          <BackToBasketBanner onHeight={setBannerHeight} />
        )}
      </PektoMaintenanceWrapper>
    </ThemeProvider>
  );
};

function BackToBasketBanner({ onHeight }: { onHeight: (height: number) => void }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[styles.banner, { paddingBottom: bottom || theme.spacing.s }]}
    >
      <Text.Body medium style={styles.text}>
        {t('pekto:ProductSearch.BottomBanner.Title')}
      </Text.Body>
      <Button.Primary
        title={t('pekto:ProductSearch.BottomBanner.PrimaryButton')}
        testID={makeTestID('backToCartButton')}
        onPress={navigation.goBack}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingTop: spacing.s,
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowStickyFooter,
  },
  text: { flex: 1 },
}));
