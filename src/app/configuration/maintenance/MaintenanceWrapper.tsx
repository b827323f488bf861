import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { EmptyState } from '@/ui/states/EmptyState';
import { isMaintenanceMode } from '../maintenanceModes';
import { useRemoteConfig } from '../useRemoteConfig';
import { maintenanceComponent } from './maintenanceComponent';
import { UsableQRCode } from './UsableQRCode';

/** Closes the whole app during maintenance, and opens it again by itself. */
function AppMaintenance({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { top, bottom } = useSafeAreaInsets();
  if (!useRemoteConfig(isMaintenanceMode)) return children;
  return (
    <EmptyState
      isPage
      {...accessibilityProps({ role: 'main' })}
      title={t('Global.MaintenanceMode.HeroMessage')}
      body={t('Global.MaintenanceMode.BodyCopy')}
      contentStyle={[
        styles.content,
        { paddingTop: top + theme.spacing.l, paddingBottom: bottom + theme.spacing.l },
      ]}
    >
      <UsableQRCode />
    </EmptyState>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  content: { backgroundColor: colors.colorNeutral000 },
}));

export const MaintenanceWrapper = maintenanceComponent(AppMaintenance, {
  displayName: 'MaintenanceWrapper',
});
