import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from '@/app/store/useStore';
import { OnboardingCarousel } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { useHiddenTabBar } from '@/navigation/tabs/useHiddenTabBar';
import { useEscapeKey } from '@/navigation/useEscapeKey';
import { useLightStatusBar } from '@/theme/statusBar';
import { getDueWelcome } from './dueWelcome';
import { FEATURE_SLIDES, GENERAL_SLIDES } from './welcomeSlides';

/** Greets the customer before the web shop opens. Only who goes through to its end has seen it. */
export function PektoHomeCarouselScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  useLightStatusBar({ isTranslucent: true });
  useHiddenTabBar();
  useEscapeKey();
  const [due] = useState(() => getDueWelcome(useStore.getState(), new Date()));
  const slides =
    due === 'general' ? GENERAL_SLIDES : due.map((feature) => FEATURE_SLIDES[feature]());

  const finish = () => {
    const { setPektoGenericWelcomeCarouselSeen, setPektoFeatureWelcomeCarouselId } =
      useStore.getState();
    if (due === 'general') setPektoGenericWelcomeCarouselSeen();
    else due.forEach(setPektoFeatureWelcomeCarouselId);
    navigation.dispatch(StackActions.popTo('PEKTO_HOME_SCREEN'));
  };
  return (
    <OnboardingCarousel
      name={t('GlobalComponents.Store.Pekto')}
      data={slides.map(({ step, image, icon }) => ({
        image,
        icon: { source: icon },
        title: t(`pekto:Home.Carousel.Step${step}.Title`),
        body: t(`pekto:Home.Carousel.Step${step}.Body`),
      }))}
      buttonTitle={t('pekto:Home.Carousel.Button.Title')}
      nextSlideButtonTitle={t('pekto:Home.Carousel.Button.NextSlide.Title')}
      onPress={finish}
      handleBackPress={navigation.goBack}
    />
  );
}
