import { FontStyles } from '@/theme/fontStyles';
import { RoundedCheckbox } from '../choices/RoundedCheckbox';
import { ListItem } from '../lists/ListItem';

type FilterCheckboxListItemProps = {
  label: string;
  /** Without the number of results, as a rule. */
  accessibilityLabel: string;
  isChecked: boolean;
  /** Nothing has this value. */
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
};

/** One value to filter by. The row itself is the control. */
export const FilterCheckboxListItem = ({
  label,
  accessibilityLabel,
  isChecked,
  disabled,
  onPress,
  testID,
}: FilterCheckboxListItemProps) => (
  <ListItem
    bottomDivider
    accessibilityRole="checkbox"
    accessibilityLabel={accessibilityLabel}
    accessibilityState={{ checked: isChecked }}
    disabled={disabled}
    onPress={onPress}
  >
    <ListItem.Content>
      <ListItem.Title style={isChecked ? FontStyles.fontStyleBodyMedium : FontStyles.fontStyleBody}>
        {label}
      </ListItem.Title>
    </ListItem.Content>
    <RoundedCheckbox
      checked={isChecked}
      disabled={disabled}
      testID={testID}
      containerStyle={CENTRED}
    />
  </ListItem>
);

const CENTRED = { alignSelf: 'center' } as const;
