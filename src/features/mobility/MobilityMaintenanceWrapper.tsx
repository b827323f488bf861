/*
 * Renders its children, or a maintenance notice in their place while the remote configuration says
 * that mobility is in maintenance.
 */
import type { ReactNode } from 'react';
import { MaintenanceGuard } from '@/app/configuration/maintenance/MaintenanceGuard';
import { maintenanceComponent } from '@/app/configuration/maintenance/maintenanceComponent';
import { isMobilityInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useTranslation } from '@/i18n/useTranslation';

function MobilityMaintenance({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  // The notice replaces the children instead of covering them, so they are unmounted and lose
  // their state when maintenance begins. Both hooks run before this return, which keeps their
  // order the same in each render.
  if (!useRemoteConfig(isMobilityInMaintenanceMode)) return children;
  return (
    <MaintenanceGuard
      icon="ShopPetrava24"
      title={t('Mobility.MaintenanceMode.HeroMessage')}
      description={t('Mobility.MaintenanceMode.BodyCopy')}
      buttonTitle={t('Mobility.MaintenanceMode.PrimaryButton')}
    />
  );
}

/** In place of fuelling and charging while they are closed. */
export const MobilityMaintenanceWrapper = maintenanceComponent(MobilityMaintenance, {
  displayName: 'MobilityMaintenanceWrapper',
});
