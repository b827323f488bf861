import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';
import { Text } from '../text/Text';

type Props = {
  title: string;
  buttonTitle: string;
  testID: string;
  onPress: () => void;
  onHeight: (height: number) => void;
};

/** Below pages on which customers look for something to take along: the way back to where it goes. */
export function BackBanner({ title, buttonTitle, testID, onPress, onHeight }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[styles.banner, { paddingBottom: bottom || theme.spacing.s }]}
    >
      <Text.Subtext medium style={styles.text}>
        {title}
      </Text.Subtext>
      <Button.Primary title={buttonTitle} testID={testID} onPress={onPress} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingTop: spacing.s,
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowStickyFooter,
  },
  text: { flex: 1 },
}));
