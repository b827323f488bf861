/*
 * Gives a leaflet's conditions a way to open: the hook returns a function that shows them as rich
 * text in a bottom sheet with a close button.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { RichText } from './RichText';

/** Shows the conditions of a leaflet. */
export function useDisclaimerBottomSheet(disclaimer: unknown) {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  // A new function on each render, so a caller that needs a steady one has to keep it in a ref, as
  // Folder does.
  return () =>
    showBottomSheet({
      component: <Disclaimer text={disclaimer} onClose={closeBottomSheet} />,
      props: { withHandle: false, draggable: false },
    });
}

/**
 * The sheet can't be dragged and has no handle, so onClose has to reach the close button.
 */
function Disclaimer({ text, onClose }: { text: unknown; onClose: () => void }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.sheet}>
      <CloseButton
        accessibilityLabel={t('accessibility:Global.CloseModal')}
        onClose={onClose}
        style={styles.close}
      />
      <RichText document={text} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  sheet: { marginTop: spacing.s, padding: spacing.l },
  close: { alignSelf: 'flex-end', marginBottom: spacing.s },
}));
