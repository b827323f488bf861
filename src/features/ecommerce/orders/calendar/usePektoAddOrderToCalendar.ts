import type { ServiceType } from '@/api/schema/enums';
import { toTitleCase } from '@/app/text/casing';
import { isHomeDeliveryService, type PektoHandoverPoint } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { openAppSettings } from '@/platform/appSettings';
import { addToCalendar } from '@/platform/calendar';
import { useAlert } from '@/ui/alerts/useAlert';
import { useToast } from '@/ui/toasts/useToast';
import { formatOrderDateAsISO } from './formatOrderDateAsISO';
import { validateCalendarPermission } from './validateCalendarPermission';

type Order = {
  handoverPoint: Partial<PektoHandoverPoint> | null | undefined;
  serviceType: ServiceType | null | undefined;
};

/** Gives what puts the hand-over of an order into the customer's calendar. */
export function usePektoAddOrderToCalendar({ handoverPoint, serviceType }: Order) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const { showToast } = useToast();

  const askForAccess = () =>
    showAlert({
      icon: 'error',
      title: t('pekto:CalendarPermission.Alert.Title'),
      description: t('pekto:CalendarPermission.Alert.BodyCopy'),
      buttons: [
        {
          text: t('pekto:CalendarPermission.Alert.PrimaryButton'),
          style: 'primary',
          onPress: () => void openAppSettings(),
        },
        { text: t('pekto:CalendarPermission.Alert.SecondaryButton'), style: 'cancel' },
      ],
      tracking: { topic: 'Open calendar permission settings' },
    });

  return async () => {
    if (!handoverPoint) return;
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: 'click: add reservation to calendar',
      event_details1: t('pekto:Checkout.Confirmation.AddToCalendar.SecondaryButton'),
    });
    const { name, timeSlotDate, timeSlotStart, timeSlotEnd } = handoverPoint;
    const startDate = formatOrderDateAsISO(timeSlotDate, timeSlotStart);
    const endDate = formatOrderDateAsISO(timeSlotDate, timeSlotEnd);
    if (!startDate || !endDate) return;

    const permission = await validateCalendarPermission();
    if (permission === 'blocked' || permission === 'denied') askForAccess();
    if (permission !== 'granted') return;
    const title = isHomeDeliveryService(serviceType)
      ? t('pekto:Order.AddToCalendar.EventTitleHD')
      : t('pekto:Order.AddToCalendar.EventTitle', { shopName: toTitleCase(name ?? '') });
    // Whatever else goes wrong has been seen in the system's own form.
    const outcome = await addToCalendar({ title, startDate, endDate }).catch(() => 'closed');
    if (outcome === 'saved')
      showToast({
        text: t('pekto:Order.AddToCalendar.SuccessToast'),
        tracking: { topic: 'order event added to calendar' },
      });
  };
}
