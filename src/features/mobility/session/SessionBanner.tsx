import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { A11yLargeTextGate } from '@/ui/accessibility/textSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

type Props = {
  icon: IconSource;
  title: string;
  /** How much there is already. */
  amount?: string;
  time?: string;
  onPress?: () => void;
  testID?: string;
};

/** A session goes on: how it stands, and the way back into it. */
export function SessionBanner({ icon, title, amount, time, onPress, ...props }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const label = [title, amount, time].filter(Boolean).join(', ');
  const content = (
    <>
      <A11yLargeTextGate>
        <Icon
          source={icon}
          color={theme.colors.colorRating500}
          backgroundColor={theme.colors.colorNeutral000}
        />
      </A11yLargeTextGate>
      <View style={styles.words}>
        <View style={styles.firstLine}>
          <Text.Body bold style={styles.text}>
            {title}
          </Text.Body>
          {Boolean(amount) && (
            <Text.Body bold style={styles.text}>
              {amount}
            </Text.Body>
          )}
        </View>
        {Boolean(time) && <Text.Body style={[styles.text, styles.time]}>{time}</Text.Body>}
      </View>
    </>
  );
  const testID = makeTestID(props.testID ?? 'sessionInProgressBanner');
  return onPress ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  ) : (
    <View
      {...accessibilityProps({ accessible: true, accessibilityLabel: label })}
      testID={testID}
      style={styles.banner}
    >
      {content}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: colors.colorRating500,
  },
  pressed: { opacity: 0.6 },
  words: { flex: 1 },
  firstLine: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m },
  text: { color: colors.colorNeutral000 },
  /** Each second has the same width. */
  time: { fontVariant: ['tabular-nums'] },
}));
