/*
 * A row that leads to the promotions, with an icon, two lines of text and a chevron. It holds no
 * state: the words and what a press does come from the caller, which also decides whether the row
 * is shown at all.
 */
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

type PektoHandoverWindowCostActionMessageProps = {
  onPress: () => void;
  title: string;
  subtitle: string;
};

/** There are promotions that save the cost of the handover. */
export function PektoHandoverWindowCostActionMessage({
  onPress,
  title,
  subtitle,
}: PektoHandoverWindowCostActionMessageProps) {
  const { theme } = useThemedStyles();
  return (
    <ListItem bottomDivider onPress={onPress} accessibilityLabel={title}>
      <ListItem.Icon
        source="ShopPikwell"
        color={theme.colors.colorPrimary500}
        size={theme.metrics.gridSize * 5}
      />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle>{subtitle}</ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}
