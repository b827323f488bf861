/*
 * Lays out the words of a list row and draws its title and subtitle. The row reaches them through
 * context: its state colours the title, its title id lets controls refer to the title, and whether
 * it is read as a whole decides if each text can be reached by itself. Props of the caller come
 * after these and may replace them.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { BaseText, type BaseTextProps } from '../text/BaseText';
import { useIsRowReadWhole, useRowState, useRowTitleId } from './rowState';

export type ContentProps = ViewProps & {
  direction?: 'vertical' | 'horizontal';
  /** Stands beside the words or, where large letters would leave them no room, below. */
  amount?: ReactNode;
};

export function Content({
  direction = 'vertical',
  amount,
  style,
  children,
  ...props
}: ContentProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { isLargeTextUser } = useAccessibilityTextSize();
  // `amount` is drawn in one of two places: as the last child of the flexible box, or as a sibling
  // after it. The fragment hands that sibling to the layout of the parent, so it stands beside the
  // words only if the parent is a row.
  return (
    <>
      <View {...props} style={[styles.content, styles[direction], style]}>
        {children}
        {isLargeTextUser && amount}
      </View>
      {!isLargeTextUser && amount}
    </>
  );
}

export function Title({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { disabled, destructive } = useRowState();
  // The hooks among the props run at each render, and must not move behind a condition. Each title
  // takes the same id from the row, so a second one in a row needs a `nativeID` of its own. In a
  // row both destructive and disabled the grey wins over the red.
  return (
    <BaseText
      accessible={!useIsRowReadWhole()}
      nativeID={useRowTitleId()}
      {...props}
      style={[styles.title, destructive && styles.destructive, disabled && styles.disabled, style]}
    />
  );
}

export function Subtitle({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  // The subtitle keeps its colour whatever the row's state; only how it is read depends on the
  // row.
  return <BaseText accessible={!useIsRowReadWhole()} {...props} style={[styles.subtitle, style]} />;
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  content: { flex: 1, alignSelf: 'center' },
  vertical: { flexDirection: 'column', justifyContent: 'flex-end' },
  horizontal: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: {
    ...FontStyles.fontStyleBodyMedium,
    paddingVertical: spacing.xxs,
    color: colors.colorNeutral800,
  },
  subtitle: { ...FontStyles.fontStyleBody, color: colors.colorNeutral500 },
  destructive: { color: colors.errorForeground },
  disabled: { color: colors.colorNeutral500 },
}));
