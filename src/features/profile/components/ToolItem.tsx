/*
 * Draws one pressable row with an icon, a title and a chevron. It takes out the props it works on
 * itself and hands the others, accessibilityHint and onPress, to ListItem as they are.
 */
import { makeTestID } from '@/app/testing/testId';
import type { IconSource } from '@/theme/icons/iconSource';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

type ToolItemProps = {
  title: string;
  accessibilityHint: string;
  icon: IconSource;
  /**
   * The bare name; makeTestID is applied to it here, not by the caller.
   */
  testID: string;
  onPress: () => void;
};

/** A way from the profile to one of the app's tools. */
export function ToolItem({ title, icon, testID, ...props }: ToolItemProps) {
  const { colors } = useThemedStyles().theme;
  return (
    <ListItem bottomDivider accessibilityRole="button" testID={makeTestID(testID)} {...props}>
      <ListItem.Icon source={icon} color={colors.colorNeutral800} />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}
