/*
 * Puts a navigation stack under the pekto theme and the maintenance wrapper, and adds a banner
 * that goes back when the stack was opened on the product search. The banner reports its height
 * into state here, and that height is the offset for toasts.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { PektoMaintenanceWrapper } from '@/features/ecommerce/orders';
import { useTranslation } from '@/i18n/useTranslation';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { BackBanner } from '@/ui/bars/BackBanner';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';

/** Products of the web shop over the rest of the app. Who came to search for the basket is led back there. */
export const PektoAssortmentFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Stays 0 until the banner reports, so without a banner toasts get no extra offset.
  const [bannerHeight, setBannerHeight] = useState(0);
  // Read outside the Stack, so this is the route that holds the stack, and it may have no params.
  const params = useRoute().params as { screen?: string } | undefined;
  return (
    <ThemeProvider theme="pekto">
      <PektoMaintenanceWrapper>
        <ToastDefaults offset={bannerHeight} />
        <Stack />
        {params?.screen === 'PEKTO_PRODUCT_SEARCH_SCREEN' && (
          <BackBanner
            title={t('pekto:ProductSearch.BottomBanner.Title')}
            buttonTitle={t('pekto:ProductSearch.BottomBanner.PrimaryButton')}
            testID={makeTestID('backToCartButton')}
            onPress={navigation.goBack}
            onHeight={setBannerHeight}
          />
        )}
      </PektoMaintenanceWrapper>
    </ThemeProvider>
  );
};
