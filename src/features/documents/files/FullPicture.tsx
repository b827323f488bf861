import { useEffect } from 'react';
import { type ImageURISource, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { yeltoColors } from '@/theme/palettes';
import { useStatusBar } from '@/theme/statusBar';
import { useThemedStyles } from '@/theme/themedStyles';
import { AccessibilityButton } from '@/ui/accessibility/AccessibilityButton';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { ZoomableImage } from '@/ui/media/zoom/ZoomableImage';
import { Modal } from '@/ui/modals/Modal';

type FullPictureProps = {
  isOpen: boolean;
  source: ImageURISource;
  title: string;
  closeLabel: string;
  onClose: () => void;
};

const LIMITS = { largest: 2.5, doubleTap: 1.5 };

/** Paper is read best on black, in the dark scheme too. */
const { black, colorNeutral700, colorPrimary100 } = yeltoColors;

export function FullPicture({ isOpen, source, title, closeLabel, onClose }: FullPictureProps) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  const { top, bottom } = useSafeAreaInsets();
  useDarkSurroundings(isOpen);
  return (
    <Modal
      isVisible={isOpen}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      accessibilityViewIsModal
    >
      <View
        onAccessibilityEscape={onClose}
        accessibilityActions={[{ name: 'close', label: closeLabel }]}
        onAccessibilityAction={onClose}
        style={[styles.panel, { paddingTop: top || spacing.m, paddingBottom: bottom }]}
      >
        <AccessibilityButton accessibilityLabel={closeLabel} onPress={onClose} />
        <CloseButton
          accessibilityRole="imagebutton"
          accessibilityLabel={t('accessibility:Profile.Warranties.Detail.AccessibilityLabel.Close')}
          testID={makeTestID('closeBtn')}
          color={colorPrimary100}
          onClose={onClose}
          style={{ alignSelf: 'flex-end', padding: spacing.m }}
        />
        <View style={styles.line} />
        <ZoomableImage source={source} title={title} limits={LIMITS} />
      </View>
    </Modal>
  );
}

function useDarkSurroundings(isDark: boolean) {
  const { setStatusBarToCustom, setStatusBarToDefault } = useStatusBar();
  useEffect(() => {
    if (!isDark) return;
    setStatusBarToCustom({ style: 'light-content', backgroundColorAndroid: black });
    return setStatusBarToDefault;
  }, [isDark, setStatusBarToCustom, setStatusBarToDefault]);
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: black },
  line: { height: 1, backgroundColor: colorNeutral700 },
});
