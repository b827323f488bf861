/*
 * Swaps its children for a closed notice while the remote config says that the web shop is in
 * maintenance, and passes them through untouched otherwise.
 */
import type { ReactNode } from 'react';
import { MaintenanceGuard } from '@/app/configuration/maintenance/MaintenanceGuard';
import { maintenanceComponent } from '@/app/configuration/maintenance/maintenanceComponent';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useTranslation } from '@/i18n/useTranslation';
import { TextWithWebAddress } from './TextWithWebAddress';

function PektoMaintenance({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  // The hook runs on each render before either return, so the order of hooks stays the same. Once
  // the flag turns on, the children are no longer rendered and lose their local state.
  if (!useRemoteConfig(isPektoInMaintenanceMode)) return children;
  return (
    <MaintenanceGuard
      icon="ShopPikwell"
      title={t('pekto:Global.MaintenanceMode.HeroMessage')}
      buttonTitle={t('pekto:Global.MaintenanceMode.PrimaryButton')}
    >
      <TextWithWebAddress text={t('pekto:Global.MaintenanceMode.BodyCopy')} />
    </MaintenanceGuard>
  );
}

/** In place of whatever belongs to the web shop while it is closed. */
export const PektoMaintenanceWrapper = maintenanceComponent(PektoMaintenance, {
  displayName: 'PektoMaintenanceWrapper',
});
