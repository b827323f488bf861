import { isYes } from '@/app/cache/answer';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { useTranslation } from '@/i18n/useTranslation';
import { useHasTargettingCookiesEnabled } from '@/identity/consent/useCookies';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { MessageListItem } from '@/ui/lists/MessageListItem';
import { ListContentLoader } from '@/ui/loaders/ListContentLoader';
import { useUpdateAllCommunicationPreference } from '../data/useUpdateAllCommunicationPreference';
import { useRobinsonUser } from '../doNotMail/useRobinsonUser';

/** On as long as no kind of message is off. */
export function AllNotificationsSwitch() {
  const { t } = useTranslation();
  const { preferences, isLoading, isKnown, refetch, updatePreferences } =
    useUpdateAllCommunicationPreference();
  const robinson = useRobinsonUser();
  const hasCookies = useHasTargettingCookiesEnabled();
  if (isLoading || robinson.is === 'unknown') return <ListContentLoader />;
  if (!isKnown || robinson.is === 'failed') {
    return (
      <MessageListItem
        iconSource="FunctionalWarningCircle"
        title={t('errors:Profile.ManageProfile.NotificationPreferences.LoadFailed')}
        buttonTitle={t('errors:GlobalErrorToast.GenericError.ToastErrorMessageButton')}
        onPressButton={() => {
          // An empty answer is no failure.
          if (!isKnown) void refetch();
          void refetchFailed();
        }}
        bottomDivider={false}
      />
    );
  }

  const isOn = preferences.every(({ isChecked }) => isChecked);
  return (
    <ChoiceListItem
      topDivider
      title={t(`Profile.Settings.Notifications.${isOn ? 'DisableAll' : 'EnableAll'}`)}
      isOn={isOn}
      // Without the cookies, messages can only be switched off.
      disabled={isYes(robinson) || (!isOn && !hasCookies)}
      onToggle={() => void updatePreferences(!isOn)}
    />
  );
}
