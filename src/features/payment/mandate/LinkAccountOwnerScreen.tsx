/*
 * Takes the number of a bank account, for a first link or a change, and shows what came of the
 * request. The screen opens either with an operation or with the bank's answer, which
 * usePaymentProviderStatus turns into a result. 'ibanKnown' and 'ibanNotKnown' bring up the
 * confirmation, and 'notOk' brings up an alert. Closing the confirmation ends the flow at the
 * payments overview.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { getFullName } from '@/app/addresses/personName';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { FormField } from '@/ui/forms/FormField';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
} from '@/ui/keyboard/KeyboardAwareScrollView';
import { DISMISS_KEYBOARD_ON_DRAG } from '@/ui/keyboard/scrollSettings';
import { Divider } from '@/ui/lists/Divider';
import { Text } from '@/ui/text/Text';
import { usePaymentAlert } from '../components/usePaymentAlert';
import { type AccountOperation, getAccountStepData } from './accountOperation';
import { BankAccountNumberFormInput } from './BankAccountNumberFormInput';
import { LinkAccountBanner } from './LinkAccountBanner';
import { MandateConfirmation } from './MandateConfirmation';
import { useFormErrorEvent } from './useFormErrorEvent';
import { useLeaveOnceLinked } from './useLeaveOnceLinked';
import { useLeaveQuestion } from './useLeaveQuestion';
import { useLinkAccountOwnerForm } from './useLinkAccountOwnerForm';
import { usePayer } from './usePayer';
import { type ProviderAnswer, usePaymentProviderStatus } from './usePaymentProviderStatus';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** Asked for in the app, or opened by the bank once the customer comes back from there. */
    PAYMENTS_LINK_ACCOUNT_OWNER: { operation: AccountOperation } | ProviderAnswer;
  }
}

/** The number of the account from which Yelto may collect, and what the bank has made of it. */
export function LinkAccountOwnerScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'PAYMENTS_LINK_ACCOUNT_OWNER'>>();
  // A link may bring any text.
  const isChange = params && 'operation' in params && params.operation === 'ChangeAccount';
  // Whatever isn't exactly 'ChangeAccount' counts as 'LinkAccount', also when there are no params,
  // so the texts and events below always get a known operation.
  const asked = isChange ? 'ChangeAccount' : 'LinkAccount';
  // The two kinds of params are told apart by their fields: 'type' marks an answer from the bank.
  const answer = params && 'type' in params ? params : undefined;
  const { registration, result, resetResult } = usePaymentProviderStatus(answer);
  // The registration goes before the params, because an answer that names no operation makes asked
  // 'LinkAccount' even if the request was a change. The texts follow operation, while the
  // analytics events follow asked.
  const operation = registration ?? asked;
  // Both results close the request. They differ only in the isIbanKnown that the confirmation
  // gets.
  const isDone = result === 'ibanKnown' || result === 'ibanNotKnown';
  // What the bank has said is told first.
  const isLinked = useLeaveOnceLinked(answer ? undefined : asked);

  const payer = usePayer();
  const { performOnline } = useOfflineToast();
  const scrollViewRef = useRef<KeyboardAwareScrollViewRef>(null);
  // The refusal is read from the answer in the params, so it is false when the screen was asked
  // for in the app.
  const { form, isRequesting, forgetFailure } = useLinkAccountOwnerForm({
    operation,
    hasBankRefused: answer?.type.status === 'NOT_OK',
    scrollViewRef,
  });

  useNavTitle(t(`Profile.Payments.${operation}Owner.FeatureTitle`));
  useAnalyticsEvent({ event_name: 'form step', ...getAccountStepData(asked) });
  useFailureAlert(result === 'notOk', operation, resetResult);
  // The customer is free to leave once the request is done or the account is linked. The action in
  // instead depends on the operation: a change names the card settings, a first link the screen
  // where linking starts.
  useLeaveQuestion({
    operation,
    popupName: 'pay activation: cancel request',
    isFree: isDone || isLinked,
    instead: {
      type: 'POP_TO',
      payload: {
        name:
          operation === 'ChangeAccount' ? 'PAYMENTS_CARD_SETTINGS_SCREEN' : 'PAYMENTS_LINK_ACCOUNT',
      },
      source: undefined,
      target: undefined,
    },
  });

  // The reset replaces the whole stack with the overview, so that going back can't lead to the
  // form of a finished request. The submit event carries the same step data as the 'form step'
  // event above.
  const finish = () => {
    Analytics.trackEvent({ event_name: 'form submit', ...getAccountStepData(asked) });
    navigation.reset({ index: 0, routes: [{ name: 'PAYMENTS_OVERVIEW' }] });
  };
  // The banner stays outside the scroll view, so the name remains in sight while the customer
  // types. The submit key of the keyboard and the confirm button take the same path: performOnline
  // first, and form.submit as its onSuccess.
  return (
    <View style={styles.screen}>
      <View style={COLUMN}>
        <LinkAccountBanner profile={payer} operation={operation} />
      </View>
      <KeyboardAwareScrollView
        ref={scrollViewRef}
        keyboardDismissMode={DISMISS_KEYBOARD_ON_DRAG}
        contentContainerStyle={styles.page}
      >
        <View style={styles.introduction}>
          <Text.Body medium>{t(`Profile.Payments.${operation}Owner.HeroMessage`)}</Text.Body>
          <Text.Body>{t(`Profile.Payments.${operation}Owner.BodyCopy.Label`)}</Text.Body>
          <Text.Body>{t(`Profile.Payments.${operation}Owner.BodyCopy.Hint`)}</Text.Body>
        </View>
        <Divider />
        <FormAccessibleErrorSummary
          {...form.summary}
          errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
        />
        <FormField form={form} name="accountNumber">
          {({ error, onChange, ...field }) => (
            <>
              <BankAccountNumberFormInput
                {...field}
                label={t('Profile.Payments.LinkAccountOwner.FieldLabel')}
                subLabel={error ?? t('Profile.Payments.LinkAccountOwner.FieldHint')}
                onChangeText={(iban) => {
                  // The failure belonged to the number as it was, so it is dropped as soon as the
                  // number changes.
                  forgetFailure();
                  onChange(iban);
                }}
                onSubmitEditing={() => performOnline({ onSuccess: form.submit })}
                testID={makeTestID('accountNumberInput')}
              />
              <MistakeEvent message={error} operation={asked} />
            </>
          )}
        </FormField>
        <View style={styles.buttons}>
          <Button.Primary
            title={t(`Profile.Payments.${operation}Owner.PrimaryButton`)}
            loading={isRequesting}
            onPress={() => performOnline({ onSuccess: form.submit })}
            testID={makeTestID('confirmButton')}
          />
          <Button.Tertiary
            title={t(`Profile.Payments.${operation}Owner.TertiaryButton`)}
            disabled={isRequesting}
            titleStyle={{ color: theme.colors.colorNeutral800 }}
            onPress={() => navigation.goBack()}
            testID={makeTestID('cancelButton')}
          />
        </View>
      </KeyboardAwareScrollView>
      {isDone && (
        <MandateConfirmation
          operation={operation}
          isIbanKnown={result === 'ibanKnown'}
          username={getFullName(payer)}
          onClose={finish}
        />
      )}
    </View>
  );
}

type MistakeEventProps = { message?: string; operation: AccountOperation };

/**
 * Draws nothing. The error is known only inside the render function of FormField, where a hook has
 * no place of its own; this component gives it one.
 */
function MistakeEvent({ message, operation }: MistakeEventProps) {
  useFormErrorEvent(message, getAccountStepData(operation));
  return null;
}

/**
 * Shows the alert when isFailed turns true. The texts, the operation and onClosed are read at that
 * moment through the effect event, so a change in one of them doesn't show the alert again.
 */
function useFailureAlert(isFailed: boolean, operation: AccountOperation, onClosed: () => void) {
  const { t } = useTranslation();
  const { showAlert } = usePaymentAlert();
  const tell = useEffectEvent(() =>
    showAlert({
      icon: 'error',
      title: t(`Profile.Payments.${operation}Owner.CardInfo.AlertTitle`),
      description: t(`Profile.Payments.${operation}Owner.CardInfo.AlertBodyCopy`),
      // That of a change would say that the request is sent.
      buttons: [{ text: t('Profile.Payments.LinkAccountOwner.CardInfo.AlertPrimaryButton') }],
      onClosed,
      tracking: {
        popup_name: 'pay activation: request error',
        popup_type: 'error',
        popup_style: 'bottom sheet',
      },
    }),
  );
  // Runs at the first render and whenever isFailed changes. For a second alert isFailed has to be
  // false in between, which is why the screen passes resetResult as onClosed.
  useEffect(() => {
    if (isFailed) tell();
  }, [isFailed]);
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  page: { backgroundColor: colors.colorNeutral000 },
  introduction: { gap: spacing.s, padding: spacing.m },
  buttons: { gap: spacing.s, padding: spacing.m, marginTop: spacing.m },
}));
