/*
 * Shows three slides about paying with the phone and starts the registration of this device from
 * the last button. The slides are kept as constants with a translation prefix, and their texts are
 * looked up on render, so they follow the current language. Going back merely returns to the
 * previous screen and leaves the onboarding flag as it was.
 */
import { useNavigation } from '@react-navigation/native';
import { useUiActions } from '@/app/store/useUi';
import { OnboardingCarousel } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import {
  imagePaymentSeamlessPayOnboardingCarouselCarousel1,
  imagePaymentSeamlessPayOnboardingCarouselCarousel2,
  imagePaymentSeamlessPayOnboardingCarouselCarousel3,
} from '@/theme/illustrations/pictures';
import { useLightStatusBar } from '@/theme/statusBar';
import { useStartSeamlessPayRegistration } from '../activation/useStartSeamlessPayRegistration';

/**
 * Literal types from "as const" let the prefix be joined into known translation keys: the first
 * entry yields "…Carousel1.Title" and "…Carousel1.Body". A new slide therefore needs both texts.
 */
const SLIDES = [
  {
    image: imagePaymentSeamlessPayOnboardingCarouselCarousel1,
    icon: { source: 'ToolsYeltoQrCode' },
    texts: 'Profile.Payments.SeamlessPayOnboarding.Carousel1',
  },
  {
    image: imagePaymentSeamlessPayOnboardingCarouselCarousel2,
    icon: { source: 'ToolsPayment' },
    texts: 'Profile.Payments.SeamlessPayOnboarding.Carousel2',
  },
  {
    image: imagePaymentSeamlessPayOnboardingCarouselCarousel3,
    icon: { source: 'ToolsReceipt' },
    texts: 'Profile.Payments.SeamlessPayOnboarding.Carousel3',
  },
] as const;

/** How paying with the phone goes. At its end the customer makes this phone able to. */
export function SeamlessPayOnboardingCarouselScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { setShowSeamlessPayOnboarding } = useUiActions();
  const startRegistration = useStartSeamlessPayRegistration();
  useLightStatusBar();
  return (
    <OnboardingCarousel
      name={t('Profile.Payments.SeamlessPayOnboarding.Carousel.LastSlideButton')}
      data={SLIDES.map(({ texts, ...slide }) => ({
        ...slide,
        title: t(`${texts}.Title`),
        body: t(`${texts}.Body`),
      }))}
      nextSlideButtonTitle={t('Profile.Payments.SeamlessPayOnboarding.Carousel.NextSlideButton')}
      buttonTitle={t('Profile.Payments.SeamlessPayOnboarding.Carousel.LastSlideButton')}
      handleBackPress={navigation.goBack}
      onPress={() => {
        // Cleared before the registration starts and without waiting for its outcome, so the flag
        // stays off even if the customer breaks the registration off.
        setShowSeamlessPayOnboarding(false);
        // Not awaited: the press handler returns at once, and whatever follows is up to the hook.
        void startRegistration();
      }}
    />
  );
}
