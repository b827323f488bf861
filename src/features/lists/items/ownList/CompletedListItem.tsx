import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ProductIconSize, ProductImage } from '@/ui/products/ProductImage';
import { Text } from '@/ui/text/Text';
import { ItemCheckbox } from '../../components/ItemCheckbox';
import { describeAmount } from '../../domain/describeAmount';
import { getItemName } from '../../domain/getItemName';
import type { OwnItemProps } from './TransversalShoppingListItem';

type Props = OwnItemProps & { isTicked: boolean; onTick: () => void };

/** In the trolley. */
export function CompletedListItem({ item, actions, isTicked, onTick }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { product } = item;
  const name = getItemName(item);
  const thumbnail = product?.data?.image?.thumbnail;
  return (
    <View style={styles.row}>
      <ItemCheckbox
        itemId={item.id}
        description={name}
        isTicked={isTicked}
        onTick={onTick}
        onRemove={() => actions.remove(item, false)}
        testID={`shoppingListItemCompletedCheckbox_${product?.technicalArticleNumber ?? ''}`}
      />
      {thumbnail && (
        <ProductImage
          source={{ uri: thumbnail }}
          size={ProductIconSize.Small}
          style={styles.image}
        />
      )}
      <Text.Subtext style={styles.title}>{name}</Text.Subtext>
      <Text.Header6 accessibilityRole="text">{describeAmount(item, t)}</Text.Header6>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    minHeight: 10 * gridSize,
    paddingHorizontal: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
  image: { opacity: 0.5 },
  title: { flex: 1, color: colors.colorNeutral400 },
}));
