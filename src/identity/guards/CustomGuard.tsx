import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { CardStyleInterpolators, type StackNavigationProp } from '@react-navigation/stack';
import type { PropsWithChildren } from 'react';
import { CTAModal } from '@/ui/modals/CTAModal';
import type { CTAViewProps } from '@/ui/modals/CTAView';
import { type GuardButton, useGuardButtons } from './GuardButtons';
import { useGuardModalState } from './useGuardModalState';
import { useOnGuardClose } from './useOnGuardClose';

export type GuardProps = PropsWithChildren<{
  title: string;
  description: string;
  /** Closing the guard doesn't leave the screen. */
  stayOnScreen?: boolean;
  /** Runs in place of the default, which leaves the screen. */
  onClose?: () => void;
  /** Runs once somebody has signed in from here. By then the guard has closed. */
  onSignedIn?: () => void;
}>;

type CustomGuardProps = GuardProps &
  Pick<CTAViewProps, 'illustration' | 'image' | 'mode'> & {
    /** The restriction applies. */
    visible: boolean;
    buttons: readonly GuardButton[];
  };

/** Shows a restriction, and the ways to lift it, in place of a screen. Closing it always runs the close action. */
export function CustomGuard({
  visible,
  title,
  description,
  stayOnScreen = false,
  onClose,
  onSignedIn,
  buttons,
  illustration,
  image,
  mode = 'secondary',
  children,
}: CustomGuardProps) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { onClose: leave } = useOnGuardClose({ stayOnScreen });
  const isFocused = useIsFocused();

  const { modalState, closeModal, finishClosingModal } = useGuardModalState({
    externalVisiblity: visible,
    onOpen() {
      // The screen below is there to stay: as a modal its way back would become a cross.
      if (stayOnScreen) return;
      navigation.setOptions({
        presentation: 'transparentModal',
        animation: 'slide_from_bottom',
        cardStyle: { backgroundColor: 'transparent' },
        cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
        headerShown: false,
      });
    },
    onClosing: onClose ?? leave,
  });
  const controls = useGuardButtons({ mode, buttons, onClose: closeModal, onSignedIn });

  if (!visible && modalState === 'closed') return children;
  return (
    <CTAModal
      // Modals lie above all screens, also above one that a notification opens.
      visible={modalState === 'open' && isFocused}
      title={title}
      description={description}
      illustration={illustration}
      image={image}
      mode={mode}
      buttons={controls}
      onClose={closeModal}
      onBackButtonPress={closeModal}
      onModalHide={finishClosingModal}
    />
  );
}
