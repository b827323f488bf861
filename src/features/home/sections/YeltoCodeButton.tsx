/*
 * Offers the same button in two forms, of which one draws at a time. Both components get title,
 * press handler and isInline from useCodeButton, and each returns null in the other's case, so the
 * two can be mounted together without showing the code button twice.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useStore } from 'zustand';
import { useA11yStore } from '@/app/device/useA11yStore';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { Button } from '@/ui/buttons/Button';
import { FloatingActionButton } from '@/ui/lists/FloatingActionButton';
import type { FabExpansion } from '@/ui/lists/useFabExpansion';

/**
 * The loyalty code is one press away. Its button floats over the screen, but stands at its beginning for those to
 * whom a floating one would be hard to find or in the way.
 */
function useCodeButton() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isScreenReaderOn = useA11yStore((state) => state.screenReaderEnabled);
  const { isLargeTextUser } = useAccessibilityTextSize();
  // Either condition is enough: a screen reader with normal text gives the inline button, and the
  // floating one needs both to be off.
  return {
    isInline: isScreenReaderOn || isLargeTextUser,
    title: t('Home.NavButton.YeltoCode'),
    onPress: () => navigation.navigate('HOME_YELTO_CODE_SCREEN'),
  };
}

export function InlineCodeButton() {
  const { styles } = useThemedStyles(themedStyles);
  // With isInline taken out, only title and onPress are left to be spread onto the button.
  const { isInline, ...button } = useCodeButton();
  if (!isInline) return null;
  return (
    <View style={styles.inline}>
      <Button.Primary {...button} testID={makeTestID('A11yQRFABButton')} />
    </View>
  );
}

export function FloatingCodeButton({ expansion }: { expansion: FabExpansion }) {
  const { isInline, title, onPress } = useCodeButton();
  // The store is owned by the caller, and the selector limits new renders to changes of
  // isExpanded. It is read before the return below because hooks can't be called conditionally.
  const isExpanded = useStore(expansion, (state) => state.isExpanded);
  if (isInline) return null;
  return (
    <FloatingActionButton
      shadow
      position="top"
      iconSource="ToolsYeltoQrCode"
      text={title}
      expanded={isExpanded}
      testID={makeTestID('QRFABButton')}
      onPress={onPress}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  inline: { margin: spacing.m },
}));
