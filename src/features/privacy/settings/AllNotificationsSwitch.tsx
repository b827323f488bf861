import { useTranslation } from '@/i18n/useTranslation';
import { useHasTargettingCookiesEnabled } from '@/identity/consent/useCookies';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { ListContentLoader } from '@/ui/loaders/ListContentLoader';
import { useUpdateAllCommunicationPreference } from '../data/useUpdateAllCommunicationPreference';
import { useRobinsonUser } from '../doNotMail/useRobinsonUser';

/** On as long as no kind of message is off. */
export function AllNotificationsSwitch() {
  const { t } = useTranslation();
  const { preferences, isLoading, isKnown, updatePreferences } =
    useUpdateAllCommunicationPreference();
  const { isRobinsonUser } = useRobinsonUser();
  const hasCookies = useHasTargettingCookiesEnabled();
  if (isLoading) return <ListContentLoader />;

  const isOn = isKnown && preferences.every(({ isChecked }) => isChecked);
  return (
    <ChoiceListItem
      topDivider
      title={t(`Profile.Settings.Notifications.${isOn ? 'DisableAll' : 'EnableAll'}`)}
      isOn={isOn}
      // Without the cookies, messages can only be switched off.
      disabled={!isKnown || isRobinsonUser || (!isOn && !hasCookies)}
      onToggle={() => void updatePreferences(!isOn)}
    />
  );
}
