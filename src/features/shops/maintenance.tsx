/*
 * Puts a maintenance notice in the place of a brand's screens while its remote configuration says
 * so. Each brand has an inner component that picks between its children and the notice, and
 * maintenanceComponent turns that into the exported wrapper. The two differ only in flag, icon and
 * texts.
 */
import type { ReactNode } from 'react';
import { MaintenanceGuard } from '@/app/configuration/maintenance/MaintenanceGuard';
import { maintenanceComponent } from '@/app/configuration/maintenance/maintenanceComponent';
import {
  isDKMInMaintenanceMode,
  isRiloInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { children?: ReactNode };

function DkmMaintenance({ children }: Props) {
  const { t } = useTranslation();
  // The hook sits in the condition but still runs on every render. When the flag turns on, the
  // children are no longer rendered, so they unmount and lose their local state.
  if (!useRemoteConfig(isDKMInMaintenanceMode)) return children;
  return (
    <MaintenanceGuard
      icon="ShopHarvel"
      title={t('dkm:Global.MaintenanceMode.HeroMessage')}
      description={t('dkm:Global.MaintenanceMode.BodyCopy')}
      buttonTitle={t('dkm:Global.MaintenanceMode.PrimaryButton')}
    />
  );
}

function RiloMaintenance({ children }: Props) {
  const { t } = useTranslation();
  if (!useRemoteConfig(isRiloInMaintenanceMode)) return children;
  return (
    <MaintenanceGuard
      icon="ShopRilo"
      title={t('rilo:Global.MaintenanceMode.HeroMessage')}
      description={t('rilo:Global.MaintenanceMode.BodyCopy')}
      buttonTitle={t('rilo:Global.MaintenanceMode.PrimaryButton')}
    />
  );
}

/** In place of a brand's screens while the brand is closed. */
export const DKMMaintenanceWrapper = maintenanceComponent(DkmMaintenance, {
  displayName: 'DKMMaintenanceWrapper',
});
/**
 * The display name is given explicitly, since the inner function has another name.
 */
export const RiloMaintenanceWrapper = maintenanceComponent(RiloMaintenance, {
  displayName: 'RiloMaintenanceWrapper',
});
