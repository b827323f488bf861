/*
 * Draws one block of the dynamic content screen: a row with its title and source, and a button
 * below it whose press is left to the caller.
 */
import { ListItem } from '@/ui/lists/ListItem';
import { ToolButton } from '../parts/ToolButton';

type DynamicItemProps = {
  title: string;
  /**
   * Shown as it comes, for instance "cms" or "target".
   */
  source: string;
  buttonTitle: string;
  testID: string;
  onPress: () => void;
};

export const DynamicItem = ({ title, source, buttonTitle, testID, onPress }: DynamicItemProps) => (
  <>
    <ListItem>
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle>Source - {source}</ListItem.Subtitle>
      </ListItem.Content>
    </ListItem>
    <ToolButton title={buttonTitle} testID={testID} onPress={onPress} />
  </>
);
