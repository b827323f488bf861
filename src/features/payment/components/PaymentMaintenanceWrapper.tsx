/*
 * Shows a maintenance screen in place of the payment content while `isPaymentInMaintenanceMode`
 * reads as truthy in the remote config. Otherwise the children pass through untouched.
 * `maintenanceComponent` wraps the inner component, and only the result of that is exported.
 */
import type { ReactNode } from 'react';
import { MaintenanceGuard } from '@/app/configuration/maintenance/MaintenanceGuard';
import { maintenanceComponent } from '@/app/configuration/maintenance/maintenanceComponent';
import { isPaymentInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useTranslation } from '@/i18n/useTranslation';

function PaymentMaintenance({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  // Both hooks have run by the time this returns, so their order is the same in either mode.
  if (!useRemoteConfig(isPaymentInMaintenanceMode)) return children;
  return (
    <MaintenanceGuard
      icon="PaymentMobilePay"
      title={t('Profile.Payments.MaintenanceMode.HeroMessage')}
      description={t('Profile.Payments.MaintenanceMode.BodyCopy')}
      buttonTitle={t('Profile.Payments.MaintenanceMode.PrimaryButton')}
    />
  );
}

/** In place of the payments while they are closed. */
export const PaymentMaintenanceWrapper = maintenanceComponent(PaymentMaintenance, {
  displayName: 'PaymentMaintenanceWrapper',
});
