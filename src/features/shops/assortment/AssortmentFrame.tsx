/*
 * Wraps a stack of assortment screens in the brand's theme, maintenance wrapper and guard, and
 * adds a banner that leads back to a list. The banner stands beside the stack, not inside a
 * screen, so it stays while pages change above it.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { BackBanner } from '@/ui/bars/BackBanner';
import { useKeyboardHeight } from '@/ui/keyboard/useKeyboardHeight';
import { ToastDefaults } from '@/ui/toasts/ToastDefaults';
import { DkmOnboardedGuard } from '../guards/DkmOnboardedGuard';
import { DKMMaintenanceWrapper } from '../maintenance';

/** The main brand's products over the rest of the app. Who came from a list is led back there. */
export const AssortmentFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="dkm">
    <DKMMaintenanceWrapper>
      <DkmOnboardedGuard>
        <Stack />
        <BackToListBanner />
      </DkmOnboardedGuard>
    </DKMMaintenanceWrapper>
  </ThemeProvider>
);

function BackToListBanner() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The route's parameters can be missing; without the flag there is no banner.
  const { showBanner } = (useRoute().params ?? {}) as { showBanner?: boolean };
  const isTyping = useKeyboardHeight() > 0;
  // Starts at 0 and follows what the banner reports, so that toasts are offset by its height.
  const [height, setHeight] = useState(0);
  // Stands after all hooks, which React needs in the same order at each render. An open keyboard
  // takes away the toast offset together with the banner.
  if (!showBanner || isTyping) return null;
  return (
    <>
      <ToastDefaults offset={height} />
      <BackBanner
        title={t('dkm:Stores.Assortment.Navigator.BottomBanner.Title')}
        buttonTitle={t('dkm:Stores.Assortment.Navigator.BottomBanner.PrimaryButton')}
        testID={makeTestID('backToListButton')}
        // Away from all that was opened over the list.
        onPress={() => (navigation.getParent() ?? navigation).goBack()}
        onHeight={setHeight}
      />
    </>
  );
}
