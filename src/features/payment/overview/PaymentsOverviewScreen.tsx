/*
 * Brings together the payment status, the linked account and the latest payments on one screen.
 * The outer component loads profile and status, sets the header button and keeps the status fresh
 * while something is pending; the inner one appears after loading and lays out the list. Status
 * drives nearly everything: which banner or message shows, whether payments are listed and what
 * the footer says. Each part derives its own conditions from the same status object, so they stay
 * in step.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { SectionList, View } from 'react-native';
import { isYes } from '@/app/cache/answer';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import { DigitalPreferencesActiveBanner, useDigitalPreferences } from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Divider } from '@/ui/lists/Divider';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { LinkedAccountCard } from '../components/LinkedAccountCard';
import { PaymentHistoryItem } from '../components/PaymentHistoryItem';
import { PaymentLimitCard } from '../components/PaymentLimitCard';
import { usePaymentMandateDetails } from '../data/usePaymentMandateDetails';
import { usePaymentProfile } from '../data/usePaymentProfile';
import { usePaymentStatus } from '../data/usePaymentStatus';
import {
  hasEverRequestedYPF,
  isDeactivating,
  isResettingPin,
  isTemporarilyBlocked,
  type PaymentStatus,
} from '../domain/paymentStatus';
import { PendingMessageSelector } from '../mandate/PendingMessageSelector';
import { ActivateSeamlessPayBanner } from './ActivateSeamlessPayBanner';
import { BlockedMessageItem } from './BlockedMessageItem';
import { ListFooter } from './ListFooter';
import { useFollowCheck } from './useFollowCheck';
import { useLastPaymentTransactions } from './useLastPaymentTransactions';

/** How things stand with the payment function, what comes next, and what was paid last. */
export function PaymentsOverviewScreen() {
  // isLoading is taken out under another name; the rest, with the name and address, is passed to
  // Overview as props.
  const { isLoading: isLoadingProfile, ...payer } = usePaymentProfile();
  const { isLoading, isError, paymentStatus } = usePaymentStatus();
  // This hook and the next stand before the loading check because hooks must run on every render,
  // in the same order. They therefore see the status while it is still loading too.
  useSettingsButton(hasEverRequestedYPF(paymentStatus));
  useFollowCheck(paymentStatus);
  return (
    <Offline.State>
      {isLoading || isLoadingProfile ? (
        <ActivityIndicator />
      ) : (
        <Overview {...payer} paymentStatus={paymentStatus} hasStatusFailed={isError} />
      )}
    </Offline.State>
  );
}

type OverviewProps = {
  fullName: string;
  fullAddress?: string;
  paymentStatus: PaymentStatus;
  /** What is shown may be out of date. */
  hasStatusFailed: boolean;
};

/**
 * Mounted only when profile and status have loaded, so the query for the latest payments isn't
 * started from here any earlier.
 */
function Overview({ fullName, fullAddress, paymentStatus, hasStatusFailed }: OverviewProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const hasSeamlessPay = useFeatureFlag('seamlessPay');
  const { isLoading, isFailed, refetch, lastTransactions } = useLastPaymentTransactions();
  const { canPay, seamlessPay } = paymentStatus;
  // Wider than canPay: with canPay false and a temporary block, earlier payments stay visible, and
  // likewise while the function is being deactivated.
  const showTransactions =
    canPay || isDeactivating(paymentStatus) || isTemporarilyBlocked(paymentStatus);
  // The banner needs the feature flag, permission to activate and a device that can't pay yet.
  // Without showTransactions there are no sections at all, so the section header goes too; with an
  // empty list the header stays above the footer's message. The index in the key keeps two
  // payments of the same date and location apart. Spinner and failure state apply only when
  // payments are to be shown, so a failed query can't hide the activation steps.
  return (
    <View style={styles.screen}>
      {hasSeamlessPay && seamlessPay.canActivate && !seamlessPay.canPay && (
        <View style={COLUMN}>
          <ActivateSeamlessPayBanner
            isActiveElsewhere={seamlessPay.canPayWithOtherDeviceOnly}
            showPlaceholder={hasStatusFailed}
          />
        </View>
      )}
      <SectionList
        contentContainerStyle={COLUMN}
        sections={showTransactions ? [{ data: lastTransactions }] : []}
        keyExtractor={({ date, location }, index) => `${date} ${location} ${index}`}
        renderSectionHeader={() => (
          <SectionHeader title={t('Profile.Payments.Overview.SectionBreak')} />
        )}
        renderItem={({ item }) => <PaymentHistoryItem transaction={item} />}
        ListHeaderComponent={<Account accountName={fullName} paymentStatus={paymentStatus} />}
        ListFooterComponent={
          showTransactions && isLoading ? (
            <ActivityIndicator />
          ) : showTransactions && isFailed ? (
            <FailureState isPage={false} onRetry={refetch} />
          ) : (
            <ListFooter
              showTransactions={showTransactions}
              lastTransactions={lastTransactions}
              fullName={fullName}
              fullAddress={fullAddress}
              paymentStatus={paymentStatus}
            />
          )
        }
        stickySectionHeadersEnabled={false}
        initialNumToRender={3}
        bounces={false}
        testID={makeTestID('paymentsSectionList')}
      />
    </View>
  );
}

type AccountProps = { accountName: string; paymentStatus: PaymentStatus };

/** From where Yelto collects, how much at most, and whatever is happening to it. */
function Account({ accountName, paymentStatus }: AccountProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasSeamlessPay = useFeatureFlag('seamlessPay');
  const iban = usePaymentMandateDetails();
  const { isPreferringDigital } = useDigitalPreferences();
  // A block takes the place of both the digital receipts banner and the pending messages: the
  // customer sees one message, the one about the block.
  const isBlocked = isTemporarilyBlocked(paymentStatus);
  // While the PIN is being reset the account still counts as usable if the seamlessPay flag is on.
  // The card asks for more: with canPay true but canPayWithOtherDeviceOnly also true, it is shown
  // as inactive on this device.
  const isUsable = paymentStatus.canPay || (hasSeamlessPay && isResettingPin(paymentStatus));
  return (
    <>
      <LinkedAccountCard
        iban={iban}
        accountName={accountName}
        active={isUsable && !paymentStatus.seamlessPay.canPayWithOtherDeviceOnly}
      />
      <PaymentLimitCard />
      {isYes(isPreferringDigital) && !isBlocked && (
        <>
          <Divider />
          <DigitalPreferencesActiveBanner
            title={t('Profile.Payment.Overview.DigitalReceiptsActiveBanner.Title')}
            subtitle={t('Profile.Payment.Overview.DigitalReceiptsActiveBanner.Subtitle')}
            onPress={() => navigation.navigate('PROFILE_DIGITAL_PREFERENCES')}
          />
          <Divider />
        </>
      )}
      {isBlocked ? (
        <BlockedMessageItem topDivider />
      ) : (
        <PendingMessageSelector paymentStatus={paymentStatus} />
      )}
    </>
  );
}

/** Without an account there is nothing to set. */
function useSettingsButton(hasAccount: boolean) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Memoized so that useNavButtons gets the same array until the account, navigation or
  // translation changes; a fresh array on every render would look like new buttons each time. The
  // empty array stands for no button.
  const buttons = useMemo(
    () =>
      hasAccount
        ? [
            {
              icon: 'FunctionalSettings' as const,
              accessibilityLabel: t(
                'accessibility:Profile.Payments.Overview.NavButton.AccessibilityLabel',
              ),
              action: () => navigation.navigate('PAYMENTS_CARD_SETTINGS_SCREEN'),
            },
          ]
        : [],
    [hasAccount, navigation, t],
  );
  useNavButtons(buttons);
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
