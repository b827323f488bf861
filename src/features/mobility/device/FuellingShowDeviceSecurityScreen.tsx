/*
 * Supplies DeviceSecurity with its wording for fuelling, translated from keys under one common
 * prefix.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { DeviceSecurity } from './DeviceSecurity';

export function FuellingShowDeviceSecurityScreen() {
  const { t } = useTranslation();
  // Only wording is passed on. Whatever DeviceSecurity shows of the device, or does when the
  // customer confirms the question, it has to get by itself and not from this screen.
  return (
    <DeviceSecurity
      texts={{
        isSecured: t('Profile.Fuelling.ShowDeviceSecurity.HeroMessage'),
        device: t('Profile.Fuelling.ShowDeviceSecurity.DeviceDetailsView.SectionBreak'),
        name: t('Profile.Fuelling.ShowDeviceSecurity.DeviceDetailsView.DeviceName'),
        version: t('Profile.Fuelling.ShowDeviceSecurity.DeviceDetailsView.OSVersion'),
        securedOn: t('Profile.Fuelling.ShowDeviceSecurity.DeviceDetailsView.VerificationDate'),
        remove: t('Profile.Fuelling.ShowDeviceSecurity.TertiaryButton'),
        question: {
          title: t('Profile.Fuelling.ShowDeviceSecurity.AlertTitle'),
          description: t('Profile.Fuelling.ShowDeviceSecurity.AlertBodyCopy'),
          confirm: t('Profile.Fuelling.ShowDeviceSecurity.AlertPrimaryButton'),
          cancel: t('Profile.Fuelling.ShowDeviceSecurity.AlertSecondaryButton'),
        },
      }}
    />
  );
}
