import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { SlideInRight } from 'react-native-reanimated';
import { useLightStatusBar } from '@/theme/statusBar';
import { Modal } from '@/ui/modals/Modal';
import { OnboardingCarousel } from './lazyOnboardingCarousel';

type OnboardingModalProps = Omit<ComponentProps<typeof OnboardingCarousel>, 'handleBackPress'>;

/** A look round before the first visit to a tool. It lies over the tabs as well, and who turns back sees it again. */
export function OnboardingModal(props: OnboardingModalProps) {
  const navigation = useNavigation();
  useLightStatusBar({ isTranslucent: true });
  return (
    <Modal
      isVisible
      accessibilityLabel={props.name}
      animationIn="none"
      withBackdrop={false}
      onBackButtonPress={navigation.goBack}
      style={styles.filling}
    >
      <Animated.View entering={SlideInRight} style={styles.filling}>
        <OnboardingCarousel {...props} handleBackPress={navigation.goBack} />
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1, alignSelf: 'stretch' } });
