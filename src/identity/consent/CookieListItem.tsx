/*
 * Maps a cookie policy and its current answer onto a ChoiceListItem; it holds no state, so the
 * parent has to store each change.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import type { CookiePolicy } from './cookieMap';

export type CookieChoice = CookiePolicy & { accepted: boolean };

type Props = {
  item: CookieChoice;
  /**
   * Gets a copy in which accepted is already flipped, so the handler stores it as it is and must
   * not flip it again.
   */
  onToggleItem: (item: CookieChoice) => void;
  onMoreInfoPressed: (item: CookieChoice) => void;
};

/** One purpose of cookies, which can be refused unless the app can't do without. */
export function CookieListItem({ item, onToggleItem, onMoreInfoPressed }: Props) {
  const { t } = useTranslation();
  // A policy that isn't optional gets a lockedText, which marks it as always active.
  const { id, optional, accepted, policyName, policyDescription } = item;
  return (
    <ChoiceListItem
      bottomDivider
      testID={`cookie_${id}`}
      title={policyName ?? ''}
      hint={policyDescription ?? ''}
      isOn={accepted}
      onToggle={() => onToggleItem({ ...item, accepted: !accepted })}
      moreInfo={{
        text: t('Onboarding.CookieSettings.CookieItem.SwitchSublabel'),
        onPress: () => onMoreInfoPressed(item),
      }}
      lockedText={
        optional ? undefined : t('Onboarding.CookieSettings.CookieItem.SwitchLabel.AlwaysActive')
      }
    />
  );
}
