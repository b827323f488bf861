import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLUMN } from '@/theme/column';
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
  medium?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Below pages on which customers look for something to take along: the way back to where it goes. */
export function BackBanner({
  title,
  buttonTitle,
  testID,
  onPress,
  onHeight,
  medium = true,
  style,
}: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[styles.banner, { paddingBottom: bottom || theme.spacing.s }, style]}
    >
      <View style={styles.row}>
        <Text.Subtext medium={medium} style={styles.text}>
          {title}
        </Text.Subtext>
        <Button.Primary
          title={buttonTitle}
          testID={testID}
          onPress={onPress}
          containerStyle={styles.button}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: {
    paddingTop: spacing.s,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowStickyFooter,
  },
  row: {
    ...COLUMN,
    flexDirection: 'row',
    // A button that finds no room beside large letters stands below them.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
  },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: '30%' },
  button: { flexShrink: 1 },
}));
