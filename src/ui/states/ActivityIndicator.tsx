/*
 * Draws the platform's large spinner in the theme's primary colour and tells screen readers that
 * something is loading. What the caller passes is laid over the accessibility defaults before
 * accessibilityProps gets them, so an accessibilityState of its own replaces the busy one as a
 * whole.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator as Spinner, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';

export type ActivityIndicatorProps = ComponentProps<typeof Spinner>;

/** Work in progress, centred in the room it is given. */
export function ActivityIndicator(props: ActivityIndicatorProps) {
  const { colors } = useThemedStyles().theme;
  const { t } = useTranslation();
  return (
    <Spinner
      size="large"
      color={colors.colorPrimary500}
      style={styles.filling}
      {...accessibilityProps({
        accessible: true,
        accessibilityLabel: t('accessibility:Global.Loading'),
        accessibilityState: { busy: true },
        ...props,
      })}
    />
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
