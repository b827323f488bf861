import type { ComponentProps } from 'react';
import { ActivityIndicator as Spinner, StyleSheet } from 'react-native';
import { useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';

export type ActivityIndicatorProps = ComponentProps<typeof Spinner>;

/** Work in progress, centred in the room it is given. */
export function ActivityIndicator(props: ActivityIndicatorProps) {
  const { colors } = useThemedStyles().theme;
  return (
    <Spinner
      size="large"
      color={colors.colorPrimary500}
      style={styles.filling}
      {...accessibilityProps({ accessible: true, accessibilityState: { busy: true }, ...props })}
    />
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
