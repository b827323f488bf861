import type { StyleProp, ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { PromotionItem, type PromotionItemProps } from './PromotionItem';

type PromotionListItemProps = Pick<
  PromotionItemProps,
  'promotion' | 'onPromotionButtonPressed' | 'currentQuantity' | 'promotionButtonContainerStyle'
> & { bottomDivider?: boolean; containerStyle?: StyleProp<ViewStyle> };

/** An offer as a row over the full width. */
export function PromotionListItem({
  bottomDivider,
  containerStyle,
  ...item
}: PromotionListItemProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ListItem bottomDivider={bottomDivider} containerStyle={[styles.row, containerStyle]}>
      <PromotionItem {...item} promotionListItemContainer={styles.item} />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({
  row: { alignItems: 'center' },
  item: { flex: 1 },
}));
