/*
 * Draws one row of a radio list, in which the caller holds the selection and changes it through
 * onSelect.
 */
import { makeTestID } from '@/app/testing/testId';
import { FontStyles } from '@/theme/fontStyles';
import type { IconSource } from '@/theme/icons/iconSource';
import { RadioButton } from '@/ui/choices/RadioButton';
import { ListItem } from '@/ui/lists/ListItem';

type Props = {
  title: string;
  icon?: IconSource;
  isSelected: boolean;
  /**
   * Both test IDs are passed in plain, as makeTestID is applied below.
   */
  testID: string;
  buttonTestID: string;
  onSelect: () => void;
};

/** One of several, of which one holds. */
export function ChoiceItem({ title, icon, isSelected, testID, buttonTestID, onSelect }: Props) {
  // The whole row is the radio button for assistive technology and takes the press. The
  // RadioButton inside gets no handler and only shows the state.
  return (
    <ListItem
      bottomDivider
      accessibilityRole="radio"
      accessibilityLabel={title}
      accessibilityState={{ selected: isSelected, checked: isSelected }}
      testID={makeTestID(testID)}
      onPress={onSelect}
    >
      {icon && <ListItem.Icon source={icon} />}
      <ListItem.Content>
        <ListItem.Title
          style={isSelected ? FontStyles.fontStyleBodyMedium : FontStyles.fontStyleBody}
        >
          {title}
        </ListItem.Title>
      </ListItem.Content>
      <RadioButton checked={isSelected} testID={makeTestID(buttonTestID)} />
    </ListItem>
  );
}
