import { useNavigation } from '@react-navigation/native';
import { OnboardingCarousel } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useLightStatusBar } from '@/theme/statusBar';
import type { Brand } from '../brand';

/** What editors tell a customer who comes to a brand's shop for the first time. */
export function BrandCarousel({ brand }: { brand: Brand }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  useLightStatusBar({ isTranslucent: true });

  function complete() {
    const { heldAction } = brand;
    brand.completeCarousel();
    // Without one the slides lie over a screen that is there already, such as the brand's list.
    if (brand.name === 'dkm' || !heldAction) return;
    navigation.goBack();
    brand.holdAction(null);
    heldAction();
  }
  return (
    <ThemeProvider theme={brand.name}>
      <OnboardingCarousel
        data={brand.carousel.slides.map(({ image, icon, title, body }) => ({
          image: { uri: image ?? undefined },
          icon: { uri: icon },
          title: title ?? '',
          body: body ?? '',
        }))}
        buttonTitle={t(`${brand.name}:Onboarding.Carousel.Button.Title`)}
        nextSlideButtonTitle={t(`${brand.name}:Onboarding.Carousel.Button.NextSlide.Title`)}
        onPress={complete}
        handleBackPress={navigation.goBack}
      />
    </ThemeProvider>
  );
}
