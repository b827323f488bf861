/*
 * Draws the bar on top of a registration step: a back button at the left and the logo in the
 * middle. What the button does is up to the caller, through leftButtonPress; RegisterPage hands it
 * the navigation's goBack. The logo is hidden from screen readers, so the labelled button is what
 * they find here.
 */
import { Image, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { imageLogo_48YeltoSimple } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Header } from '@/ui/headers/Header';

/** The logo takes the title's place: each step has a title of its own in the page. */
export function RegisterHeaderScreen({ leftButtonPress }: { leftButtonPress: () => void }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The inset is padding inside the header, so its background reaches up behind the status bar
  // while the row stays below it.
  const { top } = useSafeAreaInsets();
  return (
    <Header divider style={{ paddingTop: top }}>
      <Header.Row style={styles.row}>
        <Header.BackButton
          backButtonIcon="FunctionalBack"
          accessibilityLabel={t('accessibility:navButtons.back')}
          accessibilityHint={t('accessibility:navButtons.backHint')}
          testID={makeTestID('headerBackButton')}
          onPress={leftButtonPress}
        />
        <View {...HIDDEN_FROM_SCREEN_READERS} style={styles.logoArea}>
          <Image source={imageLogo_48YeltoSimple} style={styles.logo} />
        </View>
      </Header.Row>
    </Header>
  );
}

/**
 * The logo lies across the full width of the row, which centres it whatever the back button
 * measures. It is drawn over that button, so without pointerEvents 'none' it would catch the
 * presses.
 */
const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize }, spacing }) => ({
  row: { minHeight: 7 * gridSize },
  logoArea: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  logo: { width: spacing.xl, height: spacing.xl },
}));
