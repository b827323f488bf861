/*
 * Tells the customer in a modal that the unlinking has been requested, and tracks how the modal is
 * shown and left. Each way out goes through `close`, which first calls the owner's `onClose` and
 * then reports the event. The modal is permanently `visible`, so it goes away only when the owner
 * stops rendering it.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics, type AnalyticsEvent } from '@/identity/analytics/analytics';
import { imagePermissionsPayUnlink } from '@/theme/illustrations/pictures';
import { useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';

/** The account will be unlinked, in a while. */
export function DeactivationRequested({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  // Kept in a variable because it's also sent as `popup_action_details1`; analytics thus receives
  // the label in the customer's language.
  const buttonText = t(
    'Profile.Payments.CardSettings.CardInfo.DeactivateLinkedAccount.PrimaryButton',
  );
  const close = (event: AnalyticsEvent) => {
    onClose();
    report(event);
  };
  // Shared by the modal's close and the back button, so analytics can't tell these two apart. The
  // confirm button sends 'popup action' instead.
  const dismiss = () => close({ event_name: 'popup close', popup_action_name: 'click: button' });
  return (
    <CTAModal
      visible
      image={imagePermissionsPayUnlink}
      title={t('Profile.Payments.CardSettings.CardInfo.DeactivateLinkedAccount.Title')}
      description={t('Profile.Payments.CardSettings.CardInfo.DeactivateLinkedAccount.Description')}
      onModalShow={() => report({ event_name: 'popup impression' })}
      onClose={dismiss}
      onBackButtonPress={dismiss}
      buttons={
        <Button.Primary
          inverted
          title={buttonText}
          onPress={() =>
            close({
              event_name: 'popup action',
              popup_action_name: 'click: confirm',
              popup_action_details1: buttonText,
            })
          }
          containerStyle={{ marginHorizontal: spacing.m }}
          testID={makeTestID('ctaDeactivateLinkedAccountOkButton')}
        />
      }
    />
  );
}

/**
 * The fixed fields come after the spread, so they win over fields of the same name in `event`.
 */
const report = (event: AnalyticsEvent) =>
  Analytics.trackEvent({
    ...event,
    popup_name: 'yelto pay: deactivation requested',
    popup_type: 'information',
    popup_style: 'bottom sheet',
  });
