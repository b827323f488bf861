/*
 * Draws the body of a row that can't be a product tile: free text, or a product whose data is
 * missing or says that it isn't available. The name stands beside the picture, with the swap
 * button below it on the left and one button on the right, for deleting or for the amount. It
 * keeps no state of its own: each press hands the item to the row's actions.
 */
import { View } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { makeTestID } from '@/app/testing/testId';
import { ProductButton, ShopsSwapButton } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionIconButton } from '@/ui/buttons/ActionIconButton';
import { ProductIconSize, ProductImage } from '@/ui/products/ProductImage';
import { Text } from '@/ui/text/Text';
import { getItemName } from '../../domain/getItemName';
import type { StoreListItemProps } from './StoreListItem';

/**
 * The price switch is left out, because this row shows no price.
 */
type Props = Omit<StoreListItemProps, 'showPrice'> & {
  /** The store can't supply it, so there is no amount to choose. */
  isUnavailable: boolean;
};

/** The customer's own words, or a product that the store doesn't have: another product can take its place. */
export function GenericListItem({ item, actions, isUnavailable }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Offline the swap button is gone. The amount stays at the right edge all the same, because its
  // automatic left margin takes up the free space.
  const { isInternetReachable } = useInternetStatus();
  // Free text may have no product, so each read below is optional. Such an item shows the amount 1
  // and the unit 'Piece'. A quantity of 0 stays 0, since ?? replaces only null and undefined.
  const { product } = item;
  // Decides the source, the size of the image and the tinted background together. Without a
  // thumbnail the image is small, but its box keeps the large size, so the texts of all these rows
  // start at the same place.
  const thumbnail = product?.data?.image?.thumbnail;
  return (
    <View style={styles.frame}>
      <View style={[styles.picture, !thumbnail && styles.placeholder]}>
        <ProductImage
          source={thumbnail ? { uri: thumbnail } : undefined}
          size={thumbnail ? ProductIconSize.Large : ProductIconSize.Small}
        />
      </View>
      <View style={styles.texts}>
        <Text.Body>{getItemName(item)}</Text.Body>
        <View style={styles.footer}>
          {isInternetReachable && (
            <ShopsSwapButton
              label={t('ShoppingList.Dkm.SwapItem.Title')}
              onPress={() => actions.swap(item)}
            />
          )}
          <View style={styles.amount}>
            {isUnavailable ? (
              <ActionIconButton
                iconSource="FunctionalTrash"
                iconColor={theme.colors.colorNeutral800}
                buttonStyle={styles.delete}
                accessibilityLabel={t(
                  'accessibility:ShoppingLists.AddList.AccessibilityLabel.Remove',
                )}
                testID={makeTestID('deleteButton')}
                onPress={() => actions.remove(item, false)}
              />
            ) : (
              <ProductButton
                isExistingListItem
                quantity={product?.quantity ?? 1}
                unit={product?.unitCode ?? 'Piece'}
                onPressProductButton={() => actions.edit(item)}
              />
            )}
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the picture leaves, so a long name wraps instead of pushing the
 * row wider.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  frame: {
    flexDirection: 'row',
    gap: spacing.m,
    paddingVertical: spacing.m,
    paddingRight: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ProductIconSize.Large,
    height: ProductIconSize.Large,
  },
  placeholder: { borderRadius: borderRadius.m, backgroundColor: colors.colorNeutral100 },
  texts: { flex: 1, justifyContent: 'space-between', gap: spacing.s },
  // In some languages there is no room for both on one line.
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  amount: { marginLeft: 'auto' },
  delete: { backgroundColor: colors.colorNeutral100 },
}));
