/*
 * Draws one preference as a row with a checkbox. `useShownChoice` gets the stored value and the
 * change to run, and its `isOn` drives both the mark and the weight of the title, so the two can't
 * disagree. The link to more information exists only where there is a description to show.
 */
import { makeTestID } from '@/app/testing/testId';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import type { Preference } from './foodRules';
import { useShownChoice } from './useShownChoice';

type Props = {
  item: Preference;
  onMoreInfoPressed: () => void;
  /** Answers whether it has changed. */
  onSelectItem: (item: Preference) => Promise<boolean>;
};

export function FoodPreferencesListItem({ item, onMoreInfoPressed, onSelectItem }: Props) {
  const { t } = useTranslation();
  // A missing `checked` counts as off. The promise from `onSelectItem` is passed on, so that the
  // hook learns whether the preference has really changed.
  const { isOn, toggle } = useShownChoice(item.checked ?? false, () => onSelectItem(item));
  return (
    <ChoiceListItem
      bottomDivider
      mark="checkbox"
      testID={makeTestID(`foodpreferencesOption_${item.title ?? ''}`)}
      title={item.title ?? ''}
      titleStyle={isOn ? FontStyles.fontStyleBodyMedium : FontStyles.fontStyleBody}
      hint={item.description ?? ''}
      isOn={isOn}
      onToggle={() => void toggle()}
      moreInfo={
        isValidString(item.description)
          ? {
              text: t('Profile.ManageProfile.Preferences.FoodPreferencesDetail.CheckboxSublabel'),
              onPress: onMoreInfoPressed,
            }
          : undefined
      }
    />
  );
}
