import { FilterCheckboxListItem } from '@/ui/filters/FilterCheckboxListItem';

type Props = { title: string; isOn: boolean; onChange: (isOn: boolean) => void; testID: string };

/** A row that switches one filter on and off. */
export const FilterCheckbox = ({ title, isOn, onChange, testID }: Props) => (
  <FilterCheckboxListItem
    label={title}
    accessibilityLabel={title}
    isChecked={isOn}
    onPress={() => onChange(!isOn)}
    testID={testID}
  />
);
