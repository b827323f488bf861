import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformSupportsLanguageSettings } from '@/app/language/deviceLanguage';
import { imageOnboardingBackground } from '@/theme/illustrations/pictures';
import { setStatusBarToCustom } from '@/theme/statusBar';
import { yeltoColors } from '@/theme/palettes';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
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
        {...accessibilityProps({ accessibilityElementsHidden: true })}
        source={imageOnboardingBackground}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={[styles.chooser, { marginBottom: bottom }]}>
        {platformSupportsLanguageSettings() ? (
          <OnboardingPlatformLanguageSettings />
        ) : (
          <OnboardingLanguageSelection />
        )}
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize }, spacing }) => ({
  screen: { flex: 1, justifyContent: 'flex-end' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  chooser: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: gridSize * 60,
    paddingHorizontal: spacing.l,
    paddingBottom: gridSize * 12,
  },
}));
