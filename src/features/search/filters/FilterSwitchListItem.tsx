/*
 * The row keeps no state of its own: it shows the title and switch value it is given and leaves
 * the change to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ListItem } from '@/ui/lists/ListItem';

type FilterSwitchListItemProps = {
  title: string;
  switchValue: boolean;
  /**
   * Typed without the new value, so a caller works it out from the switchValue it passed in.
   */
  onChange: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export const FilterSwitchListItem = ({
  title,
  switchValue,
  onChange,
  containerStyle,
}: FilterSwitchListItemProps) => (
  <ListItem bottomDivider containerStyle={containerStyle}>
    <ListItem.Content>
      <ListItem.Title>{title}</ListItem.Title>
    </ListItem.Content>
    <ListItem.Switch value={switchValue} onValueChange={onChange} />
  </ListItem>
);
