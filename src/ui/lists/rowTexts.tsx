import { View, type ViewProps } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { BaseText, type BaseTextProps } from '../text/BaseText';
import { useIsRowReadWhole, useRowState, useRowTitleId } from './rowState';

export type ContentProps = ViewProps & { direction?: 'vertical' | 'horizontal' };

export function Content({ direction = 'vertical', style, ...props }: ContentProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <View {...props} style={[styles.content, styles[direction], style]} />;
}

export function Title({ style, ...props }: BaseTextProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { disabled, destructive } = useRowState();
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
