import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated, { SlideInRight } from 'react-native-reanimated';
import { useTransversalSearchOnboarding } from '@/app/store/useUi';
import { OnboardingCarousel } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import {
  imageTransversalOnboardingCarouselImage_1,
  imageTransversalOnboardingCarouselImage_2,
} from '@/theme/illustrations/pictures';
import { useLightStatusBar } from '@/theme/statusBar';
import { Modal } from '@/ui/modals/Modal';

/** Before the first search across the brands. It lies over the tabs as well, and who turns back sees it again. */
export function TransversalSearchOnboardingScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { setShowTransversalOnboardingScreen } = useTransversalSearchOnboarding();
  useLightStatusBar({ isTranslucent: true });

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
          buttonTitle={t('Transversal.Search.Onboarding.Button.NextSlide.Title')}
          nextSlideButtonTitle={t('Transversal.Search.Onboarding.Button.Title')}
          onPress={finish}
          handleBackPress={navigation.goBack}
        />
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1, alignSelf: 'stretch' } });
