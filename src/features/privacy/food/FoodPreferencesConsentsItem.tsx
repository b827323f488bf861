/*
 * Shows one consent as a row that can be switched, with a sheet for its full text. The row doesn't
 * change the consent itself: it hands the item to its parent and is told by a boolean whether the
 * change went ahead.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { Consent } from './foodRules';
import { useShownChoice } from './useShownChoice';

type Props = {
  item: Consent;
  /** Answers whether it has changed. */
  onItemUpdated: (item: Consent) => Promise<boolean>;
};

export function FoodPreferencesConsentsItem({ item, onItemUpdated }: Props) {
  const { t } = useTranslation();
  const { showInfoBottomSheet } = useBottomSheetActions();
  // A missing status counts as not given. The item is passed on with its status from before the
  // switch, and the parent inverts it.
  const { isOn, toggle } = useShownChoice(item.acceptStatus ?? false, () => onItemUpdated(item));
  const title = item.consentShortText ?? '';
  const description = item.consentManageText ?? '';
  return (
    <ChoiceListItem
      bottomDivider
      testID={`consent_${item.consentCode}`}
      title={title}
      hint={description}
      isOn={isOn}
      onToggle={() => void toggle()}
      moreInfo={{
        text: t('Onboarding.CookieSettings.CookieItem.SwitchSublabel'),
        onPress: () => showInfoBottomSheet({ title, description }),
      }}
    />
  );
}
