import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated, { SlideInRight } from 'react-native-reanimated';
import { useRecipesOnboarding } from '@/app/store/useUi';
import { OnboardingCarousel } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import {
  imageRecipesOnboardingCarouselImage_1,
  imageRecipesOnboardingCarouselImage_2,
  imageRecipesOnboardingCarouselImage_3,
} from '@/theme/illustrations/pictures';
import { useLightStatusBar } from '@/theme/statusBar';
import { Modal } from '@/ui/modals/Modal';

/** Before the first visit to the recipes. It lies over the tabs as well, and who turns back sees it again. */
export function RecipesOnboardingScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { setShowRecipesOnboardingScreen } = useRecipesOnboarding();
  useLightStatusBar({ isTranslucent: true });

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
    navigation.dispatch(StackActions.replace('RECIPES_HOME'));
  };
  return (
    <Modal
      isVisible
      animationIn="none"
      withBackdrop={false}
      onBackButtonPress={navigation.goBack}
      style={styles.filling}
    >
      <Animated.View entering={SlideInRight} style={styles.filling}>
        <OnboardingCarousel
          data={slides}
          buttonTitle={t('Recipes.Onboarding.Button.Title')}
          nextSlideButtonTitle={t('Recipes.Onboarding.Button.NextSlide.Title')}
          onPress={finish}
          handleBackPress={navigation.goBack}
        />
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1, alignSelf: 'stretch' } });
