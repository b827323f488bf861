/*
 * Offers the way to the customer's code in one of two forms: a floating button, or a plain one in
 * the flow of the page. A screen reader or large text chooses the plain one. Both share the title
 * and `openCode`, but have test ids of their own.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useA11yStore } from '@/app/device/useA11yStore';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { Button } from '@/ui/buttons/Button';
import { FloatingActionButton } from '@/ui/lists/FloatingActionButton';

/**
 * The loyalty code is one press away. It floats over the screen, but stands at its beginning for those to whom a
 * floating button would be hard to find or in the way.
 */
export function QRFABButton({ expanded = true }: { expanded?: boolean }) {
  // All hooks run before the form is chosen, because the screen reader can be switched on while
  // the button is shown and React needs the same hooks in each render.
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const isScreenReaderOn = useA11yStore((state) => state.screenReaderEnabled);
  const { isLargeTextUser } = useAccessibilityTextSize();
  const title = t('Home.NavButton.YeltoCode');
  const openCode = () => navigation.navigate('HOME_YELTO_CODE_SCREEN');
  // Either reason is enough, and `expanded` means nothing in this form. The button stands at the
  // top of the screen, so the safe area is added to its padding: an inset of 47 and a spacing of
  // 16 make 63.
  if (isScreenReaderOn || isLargeTextUser) {
    return (
      <View style={[styles.inline, { paddingTop: top + theme.spacing.m }]}>
        <Button.Primary title={title} testID={makeTestID('A11yQRFABButton')} onPress={openCode} />
      </View>
    );
  }
  return (
    <FloatingActionButton
      shadow
      position="top"
      iconSource="ToolsYeltoQrCode"
      text={title}
      expanded={expanded}
      testID={makeTestID('QRFABButton')}
      onPress={openCode}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  inline: { marginHorizontal: spacing.m, marginBottom: spacing.m },
}));
