import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { APIErrorBoundary } from '@/app/errors/APIErrorBoundary';
import { platformSupportsLanguageSettings } from '@/app/language/deviceLanguage';
import { PICTURE_WIDTH } from '@/theme/column';
import { imageOnboardingBackground } from '@/theme/illustrations/pictures';
import { Metrics } from '@/theme/metrics';
import { setStatusBarToCustom } from '@/theme/statusBar';
import { yeltoColors } from '@/theme/palettes';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { OnboardingLanguageSelection } from './OnboardingLanguageSelection';
import { OnboardingPlatformLanguageSettings } from './OnboardingPlatformLanguageSettings';

/** The very first screen for customers whose device speaks none of the app's languages. */
export function OnboardingLanguageScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  useEffect(
    () =>
      setStatusBarToCustom({
        style: 'dark-content',
        backgroundColorAndroid: yeltoColors.transparent,
        isTranslucent: true,
      }),
    [],
  );
  return (
    <View {...accessibilityProps({ role: 'main' })} style={styles.screen}>
      <Image
        {...HIDDEN_FROM_SCREEN_READERS}
        source={imageOnboardingBackground}
        resizeMode="cover"
        style={styles.picture}
      />
      <APIErrorBoundary>
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
          <View style={styles.chooser}>
            {platformSupportsLanguageSettings() ? (
              <OnboardingPlatformLanguageSettings />
            ) : (
              <OnboardingLanguageSelection />
            )}
          </View>
        </ScrollView>
      </APIErrorBoundary>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize }, spacing }) => ({
  screen: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: PICTURE_WIDTH },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  content: { flexGrow: 1, justifyContent: 'flex-end' },
  chooser: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: gridSize * 60,
    paddingHorizontal: spacing.l,
    paddingTop: spacing.l,
    paddingBottom: gridSize * (Metrics.isSmallScreen ? 6 : 12),
  },
}));
