/*
 * Holds the customer at a first form step until the payment status allows a request, then shows
 * the terms and hands over to the bank or to the next form. LinkAccountSelectionScreen reads the
 * status, registers the question asked on leaving, and picks one of three views: a spinner, the
 * pending change of IBAN, or RequestPage. RequestPage keeps the acceptance of the terms in local
 * state, and its confirm handler lets nothing through until they are accepted. A feature flag then
 * decides between requesting the mandate straight away and navigating to the owner form. The
 * operation from the route picks texts, events, flag and request throughout.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { YeltoPaymentFunctionTermsAndConditions } from '@/app/configuration/appConstants';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { PaymentSetupSteps } from '@/app/helpers/formSteps';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { makeTestID } from '@/app/testing/testId';
import { TermsAndConditionsCheckbox } from '@/features/onboarding';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityFocus } from '@/ui/accessibility/useAccessibilityFocus';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { usePaymentStatus } from '../data/usePaymentStatus';
import { isChangingIban } from '../domain/paymentStatus';
import { type AccountOperation, getAccountStepData, getFormEventData } from './accountOperation';
import { LinkAccountBanner } from './LinkAccountBanner';
import { PendingMessageSelector } from './PendingMessageSelector';
import { useLeaveOnceLinked } from './useLeaveOnceLinked';
import { useLeaveQuestion } from './useLeaveQuestion';
import { usePayer } from './usePayer';
import { useRequestMandate } from './useRequestMandate';

/**
 * Merges this route into the app-wide parameter list, so that useRoute below and each navigate
 * call to this screen are checked for an operation.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PAYMENTS_LINK_ACCOUNT_SELECTION: { operation: AccountOperation };
  }
}

/** Whose account it has to be, and the terms. The account itself is chosen at the bank, or typed on the next screen. */
export function LinkAccountSelectionScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'PAYMENTS_LINK_ACCOUNT_SELECTION'>>();
  const { operation } = params;
  const { isLoading, paymentStatus } = usePaymentStatus();
  const isAlreadyChanging = isChangingIban(paymentStatus);
  // True only for LinkAccount, once a request has been made. The hook then resets the navigation
  // to the payments overview by itself, so this screen only has to stay out of the way.
  const isLinked = useLeaveOnceLinked(operation);

  useNavTitle(t(`Profile.Payments.${operation}Selection.FeatureTitle`));
  useAnalyticsEvent({
    event_name: 'form step',
    ...getFormEventData(operation, PaymentSetupSteps.SelectAccountType),
  });
  // The question is lifted in two cases: a change is already pending, so there is no form to lose,
  // or the account is linked, so the reset to the overview must not be held up. In both,
  // useLeaveQuestion registers no handler.
  useLeaveQuestion({
    operation,
    popupName:
      operation === 'LinkAccount'
        ? 'pay activation: cancel request'
        : 'change iban: cancel request',
    isFree: isAlreadyChanging || isLinked,
  });

  // Loading comes first, because until the status is there neither of the other answers can be
  // relied on. The spinner also covers the time between isLinked turning true and the reset, so
  // that the form can't be sent a second time.
  if (isLoading || isLinked) return <ActivityIndicator />;
  if (isAlreadyChanging) {
    return (
      <ScrollView contentContainerStyle={COLUMN}>
        <PendingMessageSelector
          paymentStatus={paymentStatus}
          isIbanChangeBannerCollapsible={false}
        />
      </ScrollView>
    );
  }
  // Mounted only after the checks above have passed. Should the status go back to loading, this
  // page unmounts and the accepted terms are forgotten.
  return <RequestPage operation={operation} />;
}

function RequestPage({ operation }: { operation: AccountOperation }) {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { appLanguage } = useAppLanguage();
  const payer = usePayer();
  // Each operation has its own flag, so the short way can be on for a first account while a change
  // of account still goes through the owner form.
  const isAccelerated = useFeatureFlag(
    operation === 'LinkAccount' ? 'paymentActivationAcceleration' : 'paymentChangeIbanAcceleration',
  );
  // With 'chosen', the request carries no IBAN, and the mandate's id is stored before the bank's
  // page opens.
  const { requestMandate, isRequesting } = useRequestMandate(operation, 'chosen');
  const { performOnline } = useOfflineToast();
  const [isAccepted, setIsAccepted] = useState(false);
  const [showError, setShowError] = useState(false);
  const [termsRef, focusTerms] = useAccessibilityFocus();
  // The literal type is kept so that the text keys built from it can be checked. For
  // ChangeAccount, the button's key becomes Profile.Payments.ChangeAccountSelection.PrimaryButton.
  const base = `Profile.Payments.${operation}Selection` as const;
  // Used twice: handed to the checkbox as its error, and shown as text below it once showError is
  // set.
  const missing = t(`${base}.ErrorMessage.TermsAndConditions`);

  // The submit event goes out before the request, so it counts attempts, including those that
  // fail. Failures need no catch here: requestMandate turns them into a user error with a retry.
  const goToBank = useOneAtATime(async () => {
    Analytics.trackEvent({ event_name: 'form submit', ...getAccountStepData(operation) });
    await requestMandate();
  });
  // Unaccepted terms end here, with the error shown and the focus moved to the checkbox. This
  // check is what requestMandate relies on, since it sends isTermsAndConditionsAccepted as true
  // without looking.
  const confirm = () => {
    if (!isAccepted) {
      setShowError(true);
      focusTerms();
    } else if (isAccelerated) {
      // The request starts only from onSuccess, so the submit event isn't tracked either when that
      // callback doesn't come. The owner form is reached without this check, as navigating sends
      // nothing.
      performOnline({ onSuccess: () => void goToBank() });
    } else navigation.navigate('PAYMENTS_LINK_ACCOUNT_OWNER', { operation });
  };
  return (
    <ScrollView style={styles.screen} contentContainerStyle={COLUMN}>
      <LinkAccountBanner profile={payer} operation={operation} />
      <ListItem
        bottomDivider
        accessible
        accessibilityLabel={t(`${base}.CheckboxLabel.Owner`)}
        accessibilityHint={t(`${base}.CheckboxHint.Owner`)}
      >
        <ListItem.Content>
          <ListItem.Title>{t(`${base}.CheckboxLabel.Owner`)}</ListItem.Title>
          <ListItem.Subtitle style={styles.hint}>
            {t(`${base}.CheckboxHint.Owner`)}
          </ListItem.Subtitle>
        </ListItem.Content>
      </ListItem>
      <View style={styles.form}>
        <TermsAndConditionsCheckbox
          acceptStringKey={`${base}.CheckboxLabel.TermsAndConditions`}
          andString={t(`${base}.CheckboxLabel.And`)}
          errorString={missing}
          links={[
            {
              text: t(`${base}.CheckboxLabel.PaymentFunction`),
              url: YeltoPaymentFunctionTermsAndConditions.url[appLanguage],
            },
          ]}
          linkStyle={{ color: getReadablePrimary(theme.colors, isDark) }}
          isChecked={isAccepted}
          showError={showError}
          focusRef={termsRef}
          onPressed={() => {
            setIsAccepted(!isAccepted);
            // Any press takes the error away, even one that unticks the box. It comes back at the
            // next confirm if the terms are still not accepted.
            setShowError(false);
          }}
        />
        {showError && <Text.Subtext style={styles.missing}>{missing}</Text.Subtext>}
        <Button.Primary
          title={t(`${base}.PrimaryButton`)}
          loading={isRequesting}
          onPress={confirm}
          containerStyle={styles.confirm}
          testID={makeTestID('confirmButton')}
        />
        <Button.Tertiary
          title={t(`${base}.TertiaryButton`)}
          onPress={() => navigation.goBack()}
          testID={makeTestID('cancelButton')}
        />
      </View>
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.colorNeutral000 },
  hint: { color: colors.colorNeutral700 },
  form: { gap: spacing.s, padding: spacing.m },
  missing: { color: colors.errorForeground },
  confirm: { marginTop: spacing.m },
}));
