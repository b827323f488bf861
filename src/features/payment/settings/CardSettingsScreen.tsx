/*
 * Shows the linked account and, when there is one to manage, a menu to change it, reach its PIN or
 * unlink it. The payment status decides which of these parts appear. Unlinking starts in the menu,
 * and its success travels back through `showOutcome` to a flag on the screen, which mounts the
 * confirmation. Closing that confirmation leaves for the payments overview.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { PendingDeactivationMessage } from '../components/PendingDeactivationMessage';
import { ReloadIban } from '../components/ReloadIban';
import { usePaymentMandateDetails } from '../data/usePaymentMandateDetails';
import { usePaymentProfile } from '../data/usePaymentProfile';
import { usePaymentStatus } from '../data/usePaymentStatus';
import { isActivating, isDeactivating, type PaymentStatus } from '../domain/paymentStatus';
import { DeactivationRequested } from './DeactivationRequested';
import { useDeactivateLinkedAccount } from './useDeactivateLinkedAccount';

/** The linked account: another one in its place, its PIN, or none any more. */
export function CardSettingsScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { isLoading: isLoadingProfile, fullName } = usePaymentProfile();
  const { isLoading, paymentStatus } = usePaymentStatus();
  // Kept on the screen and not in the menu: once the status changes to deactivating, the menu may
  // be unmounted, and the confirmation has to outlast it.
  const [isDeactivationRequested, setIsDeactivationRequested] = useState(false);
  // Comes after the hooks, since React needs the same hooks to run on each render.
  if (isLoading || isLoadingProfile) return <ActivityIndicator />;

  const { canPay, progress } = paymentStatus;
  const isBusy = isDeactivating(paymentStatus) || isActivating(paymentStatus);
  // An account that can pay gets the menu even while a change is under way. Without `canPay` there
  // must be progress of another kind: progress that is deactivating makes `isBusy` true and hides
  // the menu, and so does a progress of null.
  const hasAccount = canPay || (progress !== null && !isBusy);
  // The reset leaves the overview as the only route in the stack, so going back from there doesn't
  // return to the settings of an account that is about to be unlinked.
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={COLUMN}
      testID={makeTestID('cardSettingsScrollView')}
    >
      <AccountRow paymentStatus={paymentStatus} fullName={fullName} />
      {isDeactivating(paymentStatus) && progress?.date && (
        <PendingDeactivationMessage date={progress.date} />
      )}
      {hasAccount && (
        <Menu
          hasPin={!paymentStatus.seamlessPay.isSeamlessPayUser}
          onDeactivated={() => setIsDeactivationRequested(true)}
        />
      )}
      {isDeactivationRequested && (
        <DeactivationRequested
          onClose={() => navigation.reset({ index: 0, routes: [{ name: 'PAYMENTS_OVERVIEW' }] })}
        />
      )}
    </ScrollView>
  );
}

/**
 * The holder's name and the pending label appear only during activation; the IBAN line depends on
 * its own request and not on the payment status.
 */
function AccountRow({ paymentStatus, fullName }: AccountRowProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Tagged by `is`: 'some' carries the value, 'failed' carries a retry, and in any other state the
  // row shows neither, so the rest of it doesn't wait for the IBAN.
  const iban = usePaymentMandateDetails();
  const isPending = isActivating(paymentStatus);
  return (
    <ListItem bottomDivider>
      <ListItem.Content>
        <ListItem.Title>{t('Profile.Payments.CardSettings.CardTitle')}</ListItem.Title>
        {isPending && <ListItem.Subtitle>{fullName}</ListItem.Subtitle>}
        {iban.is === 'some' && <ListItem.Subtitle>{iban.value}</ListItem.Subtitle>}
        {iban.is === 'failed' && <ReloadIban onPress={iban.retry} />}
      </ListItem.Content>
      {isPending && (
        <ListItem.Title style={styles.pending}>
          {t('Profile.Payments.Overview.BodyCopy.Pending')}
        </ListItem.Title>
      )}
    </ListItem>
  );
}

type AccountRowProps = { paymentStatus: PaymentStatus; fullName: string };

type MenuProps = {
  /** Whoever pays with the phone needs none. */
  hasPin: boolean;
  /**
   * Called after the unlinking has been accepted, not when the row is pressed.
   */
  onDeactivated: () => void;
};

/**
 * Changing the account and the PIN lead to other screens, while unlinking stays here and is
 * confirmed in an alert first.
 */
function Menu({ hasPin, onDeactivated }: MenuProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  // The pending flag disables the unlink row, so a second press can't start another request while
  // the first is still running.
  const { handleDeactivateLinkedAccount, isDeactivatingAccount } = useDeactivateLinkedAccount(() =>
    showOutcome(onDeactivated),
  );
  return (
    <View style={styles.menu}>
      <ListItem
        bottomDivider
        onPress={() =>
          navigation.navigate('PAYMENTS_LINK_ACCOUNT_SELECTION', { operation: 'ChangeAccount' })
        }
      >
        <ListItem.Content>
          <ListItem.Title>
            {t('Profile.Payments.CardSettings.MenuCardTitle.ChangeAccountNumber')}
          </ListItem.Title>
        </ListItem.Content>
        <ListItem.Chevron />
      </ListItem>
      {hasPin && (
        <ListItem bottomDivider onPress={() => navigation.navigate('PIN_CODE_MANAGEMENT_SCREEN')}>
          <ListItem.Content>
            <ListItem.Title>
              {t('Profile.Payments.CardSettings.MenuCardTitle.Pincode')}
            </ListItem.Title>
          </ListItem.Content>
          <ListItem.Chevron />
        </ListItem>
      )}
      <ListItem
        destructive
        bottomDivider
        accessibilityRole="button"
        disabled={isDeactivatingAccount}
        onPress={handleDeactivateLinkedAccount}
      >
        <ListItem.Content>
          <ListItem.Title>
            {t('Profile.Payments.CardSettings.MenuCardTitle.DeactivateLinkedAccount')}
          </ListItem.Title>
        </ListItem.Content>
      </ListItem>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1 },
  pending: { color: colors.warningForeground },
  menu: { marginTop: spacing.m },
}));
