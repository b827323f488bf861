/*
 * Shows a picture over the whole screen on black, where it can be zoomed, closed and, if a file is
 * given, shared. The caller owns the open state: each way of closing ends in the same callback,
 * and nothing closes by itself. While the picture is open the status bar is changed to match, and
 * it is set back on closing or unmounting. The colours are fixed and not taken from the current
 * theme, so the style sheet is static.
 */
import { useEffect } from 'react';
import { type ImageURISource, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RemoteFile } from '@/app/files/remoteFile';
import { useOpenFile } from '@/app/files/useOpenFile';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { yeltoColors } from '@/theme/palettes';
import { useStatusBar } from '@/theme/statusBar';
import { useThemedStyles } from '@/theme/themedStyles';
import { AccessibilityButton } from '@/ui/accessibility/AccessibilityButton';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { Pressable } from '@/ui/buttons/Pressable';
import { ZoomableImage } from '@/ui/media/zoom/ZoomableImage';
import { Modal } from '@/ui/modals/Modal';

type FullPictureProps = {
  isOpen: boolean;
  /**
   * Without it there is no share button.
   */
  source: ImageURISource;
  /** What is handed on when the customer shares the picture. */
  file?: RemoteFile;
  title: string;
  /**
   * Names the accessibility action and the button at the end. The close button in the bar has its
   * own translated label.
   */
  closeLabel: string;
  /**
   * Can be reached through the backdrop, the back button, the escape gesture, the accessibility
   * action and two buttons, so it should bear being called when already closed.
   */
  onClose: () => void;
};

/**
 * Kept outside the component so that the zoomable image receives the same object at each render.
 */
const LIMITS = { largest: 2.5, doubleTap: 1.5 };

/** Paper is read best on black, in the dark scheme too. */
const { black, colorNeutral700, colorPrimary100 } = yeltoColors;

export function FullPicture({
  isOpen,
  source,
  file,
  title,
  closeLabel,
  onClose,
}: FullPictureProps) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  // A device without a top inset reports 0, and spacing.m then keeps the bar off the edge. An
  // inset of 47 is used as it is.
  const { top, bottom } = useSafeAreaInsets();
  // Follows isOpen and not mounting, as the component may stay mounted while it is closed.
  useDarkSurroundings(isOpen);
  return (
    <Modal
      isVisible={isOpen}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      accessibilityViewIsModal
      accessibilityLabel={title}
    >
      <View
        onAccessibilityEscape={onClose}
        accessibilityActions={[{ name: 'close', label: closeLabel }]}
        onAccessibilityAction={onClose}
        style={[styles.panel, { paddingTop: top || spacing.m, paddingBottom: bottom }]}
      >
        <View style={styles.bar}>
          {file && <ShareButton file={file} />}
          <CloseButton
            accessibilityRole="imagebutton"
            accessibilityLabel={t(
              'accessibility:Profile.Warranties.Detail.AccessibilityLabel.Close',
            )}
            testID={makeTestID('closeBtn')}
            color={colorPrimary100}
            onClose={onClose}
            style={{ padding: spacing.m }}
          />
        </View>
        <View style={styles.line} />
        <ZoomableImage source={source} title={title} limits={LIMITS} />
        {/* Last, for the keyboard begins at the first control, which has to be seen. */}
        <AccessibilityButton accessibilityLabel={closeLabel} onPress={onClose} />
      </View>
    </Modal>
  );
}

/**
 * Separate from the picture, so that useOpenFile is called only where there is a file to share.
 */
function ShareButton({ file }: { file: RemoteFile }) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  // While the file loads the button is busy and disabled, so a second press can't start another
  // share.
  const { handleShareFile, isLoadingFile } = useOpenFile();
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={t('accessibility:Profile.Documents.Picture.Share')}
      accessibilityState={{ busy: isLoadingFile }}
      disabled={isLoadingFile}
      onPress={() => void handleShareFile(file)}
      style={{ padding: spacing.m }}
    >
      <Icon source="FunctionalShare" color={colorPrimary100} autoScale />
    </Pressable>
  );
}

function useDarkSurroundings(isDark: boolean) {
  const { setStatusBarToCustom, setStatusBarToDefault } = useStatusBar();
  useEffect(() => {
    // A closed picture registers no cleanup either, so it never resets a status bar it hasn't
    // changed.
    if (!isDark) return;
    setStatusBarToCustom({ style: 'light-content', backgroundColorAndroid: black });
    // Returned as the effect's cleanup, not called here. React runs it when the picture closes or
    // unmounts.
    return setStatusBarToDefault;
  }, [isDark, setStatusBarToCustom, setStatusBarToDefault]);
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: black },
  bar: { flexDirection: 'row', justifyContent: 'flex-end' },
  line: { height: 1, backgroundColor: colorNeutral700 },
});
