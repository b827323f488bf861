/*
 * Wraps CTAView in a Modal and matches the status bar to the page while it is visible. Visibility
 * drives both; the remaining props go on to the view, whose title also names the modal for screen
 * readers.
 */
import { useEffect } from 'react';
import { useStatusBar } from '@/theme/statusBar';
import { useThemedStyles } from '@/theme/themedStyles';
import { CTA_LOOKS, type CTAMode, CTAView, type CTAViewProps } from './CTAView';
import { Modal, type ModalProps } from './Modal';

export type CTAModalProps = CTAViewProps &
  Pick<ModalProps, 'onBackButtonPress' | 'onModalHide' | 'onModalShow'> & {
    visible: boolean;
    /** Further settings of the modal; they win over all others. */
    modalProps?: ModalProps;
  };

/** A call to action that covers the screen, with a status bar to match. */
export function CTAModal({
  visible,
  onBackButtonPress,
  onModalHide,
  onModalShow,
  modalProps,
  ...view
}: CTAModalProps) {
  // Falls back to 'primary' just as CTAView does; the two defaults must stay equal, or the bar
  // would not match the page.
  useMatchingStatusBar(visible, CTA_LOOKS[view.mode ?? 'primary']);
  return (
    <Modal
      isVisible={visible}
      accessibilityLabel={view.title}
      testID="ctaModal"
      onBackButtonPress={onBackButtonPress}
      onModalShow={onModalShow}
      onModalHide={onModalHide}
      {...modalProps}
    >
      <CTAView {...view} />
    </Modal>
  );
}

function useMatchingStatusBar(isVisible: boolean, look: (typeof CTA_LOOKS)[CTAMode]) {
  const { colors } = useThemedStyles().theme;
  const { setStatusBarToCustom, setStatusBarToDefault } = useStatusBar();
  const backgroundColorAndroid = colors[look.background];
  useEffect(() => {
    if (!isVisible) return setStatusBarToDefault();
    setStatusBarToCustom({ style: look.statusBar, backgroundColorAndroid });
    // As the effect's cleanup this runs on hiding, on unmounting and before another look is
    // applied, so no custom bar outlives its modal.
    return setStatusBarToDefault;
  }, [
    backgroundColorAndroid,
    isVisible,
    look.statusBar,
    setStatusBarToCustom,
    setStatusBarToDefault,
  ]);
}
