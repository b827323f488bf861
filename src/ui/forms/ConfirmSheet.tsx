/*
 * Shows its children in a bottom sheet of fixed height, under a header with a single confirm
 * button. The caller owns isOpen; an effect turns each change of it into a call on the sheet's
 * handle. Confirming only calls onConfirm, so the caller has to set isOpen to false for the sheet
 * to go, while onClosed is handed to the sheet itself.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '../buttons/PressableArea';
import { Portal } from '../portal/Portal';
import { BottomSheet, type BottomSheetHandle } from '../sheets/BottomSheet';
import { Text } from '../text/Text';

type ConfirmSheetProps = {
  isOpen: boolean;
  confirmLabel?: string;
  onConfirm: () => void;
  onClosed: () => void;
  children: ReactNode;
};

/** A sheet for one of the system's wheels, in the colours of the screen that it belongs to. */
export function ConfirmSheet({
  isOpen,
  confirmLabel,
  onConfirm,
  onClosed,
  children,
}: ConfirmSheetProps) {
  // The theme's name is read here, outside the portal, and given to a new ThemeProvider inside it.
  // That way the sheet's content follows this screen's theme and not the one in force where the
  // portal draws.
  const { styles, themeName } = useThemedStyles(themedStyles);
  const sheet = useRef<BottomSheetHandle>(null);
  // This also runs after the first drawing, so a sheet that starts with isOpen false gets a call
  // to close, which must do no harm.
  useEffect(() => {
    if (isOpen) sheet.current?.open();
    else sheet.current?.close();
  }, [isOpen]);
  return (
    <Portal>
      <ThemeProvider theme={themeName}>
        <BottomSheet
          ref={sheet}
          isOpen={isOpen}
          adjustToContentHeight={false}
          modalHeight={280}
          draggable={false}
          withHandle={false}
          onClosed={onClosed}
          HeaderComponent={
            <View style={styles.header}>
              <PressableArea
                accessibilityRole="button"
                accessibilityLabel={confirmLabel}
                onPress={onConfirm}
                style={styles.confirm}
              >
                <Text.Body medium style={styles.confirmText}>
                  {confirmLabel}
                </Text.Body>
              </PressableArea>
            </View>
          }
        >
          {children}
        </BottomSheet>
      </ThemeProvider>
    </Portal>
  );
}

/**
 * The confirm button fills the header's height, so a press just above or below its words counts
 * too.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize } }) => ({
  header: {
    height: 45,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  confirm: { height: '100%', justifyContent: 'center', paddingHorizontal: gridSize * 2.5 },
  confirmText: { fontSize: 18, color: colors.colorPrimary500, textTransform: 'capitalize' },
}));
