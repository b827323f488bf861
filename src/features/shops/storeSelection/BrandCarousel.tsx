import { useNavigation } from '@react-navigation/native';
import { OnboardingCarousel } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useLightStatusBar } from '@/theme/statusBar';
import type { Brand } from '../brand';
import { BRAND_NAMES } from '../home/brandSigns';

type Props = { brand: Brand; onCompleted?: () => void; onBack?: () => void };

/** What editors tell a customer who comes to a brand's shop for the first time. */
export function BrandCarousel({ brand, onCompleted, onBack }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  useLightStatusBar({ isTranslucent: true });

  return (
    <ThemeProvider theme={brand.name}>
      <OnboardingCarousel
        name={t(BRAND_NAMES[brand.name])}
        data={brand.carousel.slides.map(({ image, icon, title, body }) => ({
          image: { uri: image ?? undefined },
          icon: { uri: icon },
          title: title ?? '',
          body: body ?? '',
        }))}
        buttonTitle={t(`${brand.name}:Onboarding.Carousel.Button.Title`)}
        nextSlideButtonTitle={t(`${brand.name}:Onboarding.Carousel.Button.NextSlide.Title`)}
        onPress={() => {
          // What the customer wanted to do follows once a store and a list are there.
          brand.completeCarousel();
          onCompleted?.();
        }}
        handleBackPress={onBack ?? navigation.goBack}
      />
    </ThemeProvider>
  );
}
