/*
 * Shows a shop's children, or a message in their place while the remote configuration reports
 * maintenance. The shop's name picks the configuration selector, the icon and the translation
 * namespace, so another shop needs an entry in SHOPS as well as texts.
 */
import type { ReactNode } from 'react';
import {
  isDKMInMaintenanceMode,
  isPektoInMaintenanceMode,
  isRiloInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState } from '@/ui/states/EmptyState';
import type { SearchedShop } from './useShopSelector';

const SHOPS = {
  dkm: { isClosed: isDKMInMaintenanceMode, icon: 'ShopHarvel' },
  pekto: { isClosed: isPektoInMaintenanceMode, icon: 'ShopPikwell' },
  rilo: { isClosed: isRiloInMaintenanceMode, icon: 'ShopRilo' },
} as const;

type UnlessClosedProps = { shop: Exclude<SearchedShop, 'all'>; children: ReactNode };

/** A shop that is closed for maintenance finds nothing, and says why. The other shops stay within reach. */
export function UnlessClosed({ shop, children }: UnlessClosedProps) {
  const { t } = useTranslation();
  const { isClosed, icon } = SHOPS[shop];
  // While the shop is closed the children aren't mounted, so their guards and searches don't run.
  if (!useRemoteConfig(isClosed)) return children;
  return (
    <EmptyState
      icon={icon}
      title={t(`${shop}:Global.MaintenanceMode.HeroMessage`)}
      body={t(`${shop}:Global.MaintenanceMode.BodyCopy`)}
    />
  );
}
