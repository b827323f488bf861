import { StackActions, useNavigation } from '@react-navigation/native';
import { useTransversalSearchOnboarding } from '@/app/store/useUi';
import { OnboardingModal } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import {
  imageTransversalOnboardingCarouselImage_1,
  imageTransversalOnboardingCarouselImage_2,
} from '@/theme/illustrations/pictures';

/** Before the first search across the brands. */
export function TransversalSearchOnboardingScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { setShowTransversalOnboardingScreen } = useTransversalSearchOnboarding();

  const slides = [
    {
      image: imageTransversalOnboardingCarouselImage_1,
      icon: { source: 'FunctionalFastSearch' as const },
      title: t('Transversal.Search.Onboarding.Step1.Title'),
      body: t('Transversal.Search.Onboarding.Step1.Body'),
    },
    {
      image: imageTransversalOnboardingCarouselImage_2,
      icon: { source: 'FunctionalPersonalSearch' as const },
      title: t('Transversal.Search.Onboarding.Step2.Title'),
      body: t('Transversal.Search.Onboarding.Step2.Body'),
    },
  ];
  const finish = () => {
    setShowTransversalOnboardingScreen(false);
    navigation.dispatch(StackActions.replace('TRANSVERSAL_PRODUCT_SEARCH_SCREEN'));
  };
  return (
    <OnboardingModal
      name={t('dkm:Stores.StoreOverview.search.placeholder')}
      data={slides}
      buttonTitle={t('Transversal.Search.Onboarding.Button.NextSlide.Title')}
      nextSlideButtonTitle={t('Transversal.Search.Onboarding.Button.Title')}
      onPress={finish}
    />
  );
}
