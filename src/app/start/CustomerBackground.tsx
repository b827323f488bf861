import { useEffect } from 'react';
import { fetchKinds } from '@/app/cache/changes/kinds';
import { isSeamlessPayFeatureEnabled } from '@/app/configuration/combinedFlags';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useOrderInDoubt } from '@/features/ecommerce/orders/checkout/order/sentOrder';
import { useEncryptedDeviceId } from '@/features/mobility/device/useEncryptedDeviceId';
import { useSeamlessPayDeactivatedAlert } from '@/features/payment/activation/useSeamlessPayDeactivatedAlert';
import { useVerifySeamlessPayConfiguration } from '@/features/payment/activation/useVerifySeamlessPayConfiguration';
import { useNotificationDeepLinkListener } from '@/features/privacy/notifications/useNotificationDeepLinkListener';
import { useNewBadges } from '@/features/profile/useNewBadges';
import { drawLater } from '@/ui/drawLater';

const OrderInDoubt = drawLater(() =>
  import('@/features/ecommerce/orders/checkout/order/OrderInDoubt').then(
    (file) => file.OrderInDoubt,
  ),
);

/** What goes on behind the tabs for as long as somebody is signed in. */
export function CustomerBackground() {
  // Makes the device's key, which takes a moment, before fuelling needs it.
  useEncryptedDeviceId();
  useNewBadges();
  useNotificationDeepLinkListener();
  // While there is a network: in a browser that is opened again without one, what waits would otherwise not show.
  useEffect(() => void fetchKinds(), []);
  const orderInDoubt = useOrderInDoubt();
  const hasMobilePayment = useRemoteConfig(isSeamlessPayFeatureEnabled);
  return (
    <>
      {orderInDoubt && <OrderInDoubt attempt={orderInDoubt} />}
      {hasMobilePayment && <MobilePaymentBackground />}
    </>
  );
}

function MobilePaymentBackground() {
  useVerifySeamlessPayConfiguration();
  useSeamlessPayDeactivatedAlert();
  return null;
}
