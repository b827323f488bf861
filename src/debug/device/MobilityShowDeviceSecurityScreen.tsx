import { DeviceSecurity } from '@/features/mobility';
import { FontStyles } from '@/theme/fontStyles';

const TEXTS = {
  isSecured: 'Your device is secured',
  device: 'Your device',
  name: 'Name',
  version: 'OS version',
  securedOn: 'Secured on',
  remove: 'Remove security',
  question: {
    title: 'Remove mobility security?',
    description:
      'If you remove the mobility security from this device, you will have to onboard again when using mobility services.',
    confirm: 'Remove security',
    cancel: 'Cancel',
  },
};

/** What the back end knows of this device. Without it, securing the device can be tried again. */
export const MobilityShowDeviceSecurityScreen = () => (
  <DeviceSecurity texts={TEXTS} valueStyle={FontStyles.fontStyleBodyMedium} />
);
