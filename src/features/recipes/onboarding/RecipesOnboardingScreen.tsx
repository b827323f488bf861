/*
 * Shows three slides in the onboarding modal and leads on to the home of the recipes. The modal's
 * `onPress` calls `finish`, which switches the onboarding off in the store and then changes the
 * screen.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useRecipesOnboarding } from '@/app/store/useUi';
import { OnboardingModal } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import {
  imageRecipesOnboardingCarouselImage_1,
  imageRecipesOnboardingCarouselImage_2,
  imageRecipesOnboardingCarouselImage_3,
} from '@/theme/illustrations/pictures';

/** Before the first visit to the recipes. */
export function RecipesOnboardingScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { setShowRecipesOnboardingScreen } = useRecipesOnboarding();

  // The slides are built during render because their texts come from `t`. `as const` keeps each
  // icon name a literal type instead of a plain string.
  const slides = [
    {
      image: imageRecipesOnboardingCarouselImage_1,
      icon: { source: 'ToolsRecipes' as const },
      title: t('Recipes.Onboarding.Step1.Title'),
      body: t('Recipes.Onboarding.Step1.Body'),
    },
    {
      image: imageRecipesOnboardingCarouselImage_2,
      icon: { source: 'CategoryPlaceholder' as const },
      title: t('Recipes.Onboarding.Step2.Title'),
      body: t('Recipes.Onboarding.Step2.Body'),
    },
    {
      image: imageRecipesOnboardingCarouselImage_3,
      icon: { source: 'FunctionalChef' as const },
      title: t('Recipes.Onboarding.Step3.Title'),
      body: t('Recipes.Onboarding.Step3.Body'),
    },
  ];
  const finish = () => {
    setShowRecipesOnboardingScreen(false);
    // The screen is replaced, not covered, so going back from the recipes doesn't lead to the
    // slides again.
    navigation.dispatch(StackActions.replace('RECIPES_HOME'));
  };
  return (
    <OnboardingModal
      name={t('Recipes.Home.FeatureTitle')}
      data={slides}
      buttonTitle={t('Recipes.Onboarding.Button.Title')}
      nextSlideButtonTitle={t('Recipes.Onboarding.Button.NextSlide.Title')}
      onPress={finish}
    />
  );
}
