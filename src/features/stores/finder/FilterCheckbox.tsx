import { StyleSheet } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { RoundedCheckbox } from '@/ui/choices/RoundedCheckbox';

type Props = { title: string; isOn: boolean; onChange: (isOn: boolean) => void; testID: string };

/** A row that switches one filter on and off. The row itself is the control. */
export const FilterCheckbox = ({ title, isOn, onChange, testID }: Props) => (
  <ListItem
    bottomDivider
    accessibilityRole="checkbox"
    accessibilityLabel={title}
    accessibilityState={{ checked: isOn }}
    onPress={() => onChange(!isOn)}
  >
    <ListItem.Content>
      <ListItem.Title style={FontStyles.fontStyleBody}>{title}</ListItem.Title>
    </ListItem.Content>
    <RoundedCheckbox checked={isOn} testID={testID} containerStyle={styles.box} />
  </ListItem>
);

const styles = StyleSheet.create({ box: { alignSelf: 'center' } });
