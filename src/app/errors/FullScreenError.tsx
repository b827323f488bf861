/*
 * Draws the page for a failure that leaves nothing else to show. Icon, title and body are the same
 * for all errors, and the caller decides through the children what can be done. The error itself
 * appears where `env.canDebug` is set, put through `String` because what was thrown needn't be an
 * `Error`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/text/Text';
import { env } from '../buildSettings';

/** Says that something went wrong, with the ways out as children. Developers read what it was. */
export function FullScreenError({ error, children }: { error: unknown; children: ReactNode }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <EmptyState
      isPage
      {...accessibilityProps({ role: 'main' })}
      icon="FunctionalWarningCircle"
      title={t('errors:GlobalErrorScreen.GenericError.HeroMessage')}
      body={t('errors:GlobalErrorScreen.GenericError.BodyCopy')}
    >
      {env.canDebug && <Text.Subtext style={styles.details}>{String(error)}</Text.Subtext>}
      <View style={styles.buttons}>{children}</View>
    </EmptyState>
  );
}

/**
 * The gap lies between the children, so a caller can hand over several buttons without spacing
 * them.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  details: { textAlign: 'center', color: colors.errorForeground },
  buttons: { gap: spacing.xs, margin: spacing.m },
}));
