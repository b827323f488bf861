/*
 * Draws the logout row and puts a confirmation between the press and the sign-out. The row's press
 * only opens the alert; signOut runs from the alert's destructive button. While useSignOut reports
 * isLeaving, the row is disabled, so no second alert can be opened from it.
 */
import { useSignOut } from '@/app/store/reset/useSignOut';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';
import { ListItem } from '@/ui/lists/ListItem';

/** Signs the customer out, once that is confirmed. */
export function LogoutItem() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const { signOut, isLeaving } = useSignOut();
  // The cancel button has no onPress, so choosing it runs no code from here and the session stays
  // as it is.
  const confirm = () =>
    showAlert({
      icon: 'error',
      title: t('Profile.Logout.AlertTitle'),
      description: t('Profile.Logout.AlertBodyCopy'),
      buttons: [
        { text: t('Profile.Logout.AlertPrimaryButton'), style: 'destructive', onPress: signOut },
        { text: t('Profile.Logout.AlertSecondaryButton'), style: 'cancel' },
      ],
      tracking: { topic: 'Logout' },
    });

  const title = t('Profile.MenuCardTitle.Logout');
  return (
    <ListItem
      destructive
      bottomDivider
      disabled={isLeaving}
      accessibilityRole="button"
      accessibilityLabel={title}
      testID={makeTestID('logoutButton')}
      onPress={confirm}
    >
      <ListItem.Content>
        <ListItem.Title testID={makeTestID('logoutButton')}>{title}</ListItem.Title>
      </ListItem.Content>
    </ListItem>
  );
}
