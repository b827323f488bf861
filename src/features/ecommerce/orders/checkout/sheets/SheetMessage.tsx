import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

type SheetMessageProps = { title: string; message: string; children: ReactNode };

/** A warning in a sheet. Below the words stands what can be done about it. */
export function SheetMessage({ title, message, children }: SheetMessageProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.sheet}>
      <Icon source="FunctionalWarningCircle" color={theme.colors.errorForeground} />
      <Text.Header4 style={styles.centred}>{title}</Text.Header4>
      <Text.Body style={styles.centred}>{message}</Text.Body>
      <View style={styles.ways}>{children}</View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  sheet: { alignItems: 'center', gap: spacing.m, padding: spacing.m },
  centred: { textAlign: 'center' },
  ways: { alignSelf: 'stretch', gap: spacing.m },
}));
