/*
 * Lets a customer who has forgotten their PIN ask for a new one, and shows when it was asked for
 * while that request is still running. Payment status decides between the pending message and the
 * form, while the local `isRequested` flag keeps the form mounted as long as the confirmation has
 * to be seen. A press on the button opens an alert, the alert's primary button starts the request,
 * and success raises the flag that opens the modal. Closing the modal navigates away and lowers
 * the flag again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { COLUMN } from '@/theme/column';
import { illustrationsSuccessMailSent } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import { Text } from '@/ui/text/Text';
import { PendingMessageItem } from '../components/PendingMessageItem';
import { usePendingDate } from '../components/usePendingDate';
import { usePaymentStatus } from '../data/usePaymentStatus';
import { isResettingPin } from '../domain/paymentStatus';
import { useRequestResetPinCode } from './useRequestResetPinCode';

/** A new PIN, or when it was asked for. */
export function PinCodeForgottenScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { paymentStatus } = usePaymentStatus();
  // Without a date there is nothing to put into the pending title, so a falsy `requestedOn` keeps
  // the form on screen.
  const requestedOn = usePendingDate(paymentStatus.progress?.date);
  const [isRequested, setIsRequested] = useState(false);

  // A successful reset also turns the payment status to resetting. Without `!isRequested` this
  // branch would then replace the form and take the open modal down with it.
  if (isResettingPin(paymentStatus) && requestedOn && !isRequested) {
    return (
      <ScrollView contentContainerStyle={COLUMN}>
        <PendingMessageItem
          title={t('Profile.Payments.ResendPin.Pending.Title', { date: requestedOn })}
          subtitle={t('Profile.Payments.ResendPin.Pending.Subtitle')}
        />
      </ScrollView>
    );
  }
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <Text.Body>{t('Profile.Payments.PinCode.PinCodeForgotten.BodyText')}</Text.Body>
      <RequestButton onRequested={() => setIsRequested(true)} />
      <LetterOnItsWay isVisible={isRequested} onHidden={() => setIsRequested(false)} />
    </ScrollView>
  );
}

function RequestButton({ onRequested }: { onRequested: () => void }) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const showOutcome = useShowOutcome();
  const { performOnline } = useOfflineToast();
  // `onRequested` belongs to the `mutate` call of the button press. A retry from the error message
  // calls `mutate` without it, so no modal opens then, and the pending branch above tells the
  // outcome from the payment status.
  const { requestResetPinCode, isRequesting } = useRequestResetPinCode(
    t('errors:Profile.Payments.RequestPinCodeReset.Failed'),
    () => showOutcome(onRequested),
  );
  // Nothing is sent by the button itself: it only opens the alert, and the cancel button there has
  // no action of its own.
  const confirm = () =>
    showAlert({
      title: t('Profile.Payments.PinCode.PinCodeForgotten.AlertTitle'),
      description: t('Profile.Payments.PinCode.PinCodeForgotten.AlertBodyCopy'),
      buttons: [
        {
          text: t('Profile.Payments.PinCode.PinCodeForgotten.AlertPrimaryButton'),
          style: 'primary',
          // The request hangs on `performOnline`'s `onSuccess`, so the connection is dealt with
          // before the mutation starts.
          onPress: () => performOnline({ onSuccess: () => requestResetPinCode() }),
        },
        {
          text: t('Profile.Payments.PinCode.PinCodeForgotten.AlertSecondaryButton'),
          style: 'cancel',
        },
      ],
      tracking: { topic: 'Payment: request pin code reset' },
    });
  return (
    <Button.Primary
      title={t('Profile.Payments.PinCode.PinCodeForgotten.PrimaryButtonText')}
      loading={isRequesting}
      onPress={confirm}
      testID={makeTestID('sendNewCodeButton')}
    />
  );
}

function LetterOnItsWay({ isVisible, onHidden }: { isVisible: boolean; onHidden: () => void }) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  const navigation = useNavigation();
  const base = 'Profile.Payments.PinCode.PinCodeForgotten.SuccessfulResetRequest' as const;
  // Close, back button and confirm button all end here, so each way out both navigates and resets
  // the flag. Once the flag is down, a status that is still resetting brings up the pending
  // message in place of the form.
  const finish = () => {
    navigation.navigate('PAYMENTS_CARD_SETTINGS_SCREEN');
    onHidden();
  };
  return (
    <CTAModal
      visible={isVisible}
      mode="secondary"
      image={illustrationsSuccessMailSent}
      title={t(`${base}.Title`)}
      description={t(`${base}.Description`)}
      onClose={finish}
      onBackButtonPress={finish}
      buttons={
        <Button.Primary
          title={t(`${base}.PrimaryButton`)}
          onPress={finish}
          containerStyle={{ marginHorizontal: spacing.m }}
          testID={makeTestID('confirmButton')}
        />
      }
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  page: { ...COLUMN, gap: spacing.l, padding: spacing.m },
}));
