/*
 * Shows a warning that leads to the payments when pressed and that can be closed. The outer
 * component only decides whether it is visible, while Notice holds the hooks for navigation and
 * tracking.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  useNavigateToPayments,
  useSeamlessPayDeactivatedNotificationState,
} from '@/features/payment';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { Notification } from '@/ui/banners/Notification';
import { HomeScreenDivider } from './HomeScreenDivider';

/** Mobile payment was switched off on this device; here is the way to switch it on again. */
export function SeamlessPayDeactivatedNotification() {
  const { isVisible, closeNotification } = useSeamlessPayDeactivatedNotificationState();
  // Notice is a component of its own so that its focus effect exists only while the warning is
  // shown. Set here, the effect would run for customers who see nothing.
  return isVisible ? <Notice onClose={closeNotification} /> : null;
}

function Notice({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { handleNavigateToPayments } = useNavigateToPayments();
  const title = t('Home.Notification.ReactivateSeamlessPay.Title');
  const label = t('accessibility:GlobalComponents.Notification.AccessibilityLabel.Close');
  // Runs when the screen gains focus, not on every render. Without useCallback each render would
  // pass a new function and run the effect again. The void makes the callback return undefined,
  // because a returned value would be taken for a clean-up function.
  useFocusEffect(
    useCallback(
      () =>
        void Analytics.trackEvent({
          event_name: 'popup action',
          popup_name: 'mobile pay: deactivated',
          popup_type: 'call to action',
          popup_style: 'embedded',
          popup_action_name: 'click: confirm',
          popup_action_details1: title,
        }),
      [title],
    ),
  );
  return (
    <>
      <Notification
        notificationStyle="warning"
        messageTitle={title}
        messageText={t('Home.Notification.ReactivateSeamlessPay.BodyCopy')}
        onPressData={{
          onNotificationPress: handleNavigateToPayments,
          accessibilityLabelPress: label,
        }}
        onCloseData={{ onClose, accessibilityLabelClose: label }}
      />
      <HomeScreenDivider.Medium />
    </>
  );
}
