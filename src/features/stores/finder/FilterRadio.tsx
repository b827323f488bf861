import type { ReactNode } from 'react';
import { FontStyles } from '@/theme/fontStyles';
import { RadioButton } from '@/ui/choices/RadioButton';
import { ListItem } from '@/ui/lists/ListItem';

type Props = {
  title: string;
  isOn: boolean;
  onPress: () => void;
  testID?: string;
  /** Before the title. */
  children?: ReactNode;
};

/** A row that chooses one of several. The row itself is the control. */
export const FilterRadio = ({ title, isOn, onPress, testID, children }: Props) => (
  <ListItem
    bottomDivider
    accessibilityRole="radio"
    accessibilityLabel={title}
    accessibilityState={{ checked: isOn }}
    onPress={onPress}
  >
    {children}
    <ListItem.Content>
      <ListItem.Title style={FontStyles.fontStyleBody}>{title}</ListItem.Title>
    </ListItem.Content>
    <RadioButton checked={isOn} testID={testID} />
  </ListItem>
);
