/*
 * Lays out one product as a row: an optional check box, the picture, the name with its extras, and
 * a column of buttons at the end. What appears follows from which props are given, so a screen
 * shapes the row by handing over or leaving out handlers and elements. The row holds no state of
 * its own: presses go straight to the caller, who answers with new props. Ticking is left to
 * ItemCheckbox, and the wording of the amount to describeAmount.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isFunction } from '@/app/helpers/functions';
import { makeTestID } from '@/app/testing/testId';
import {
  ActionSheetHost,
  ProductBadge,
  type ProductBadgeProps,
  TileName,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { ActionIconButton } from '@/ui/buttons/ActionIconButton';
import { ActionInfoButton } from '@/ui/buttons/ActionInfoButton';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { ProductIconSize, ProductImage } from '@/ui/products/ProductImage';
import { describeAmount } from '../domain/describeAmount';
import type { ShoppingListItem } from '../domain/listTypes';
import { ItemCheckbox } from './ItemCheckbox';

/** What lists of these rows reckon with. Large letters make a row higher. */
export const TRANSVERSAL_LIST_ITEM_HEIGHT = 120;

/** Beside a check box, words would break in the middle for a large picture on a narrow screen. */
const SIZE_BESIDE_CHECKBOX = Metrics.width < 360 ? ProductIconSize.Medium : ProductIconSize.Large;

export type TransversalListItemProps = {
  product: {
    technicalArticleNumber?: string | null;
    longName?: string | null;
    image?: { thumbnail?: string | null } | null;
  };
  /** The product on the list that the row is about. */
  transversalListItem?: ShoppingListItem | null;
  /**
   * False shows an empty box, while undefined shows none. Leaving it out is therefore not the same
   * as not ticked.
   */
  checkboxChecked?: boolean;
  onPressCheckbox?: () => void;
  /** Beside the check box, for those who can't swipe. */
  onRemove?: () => void;
  /**
   * Serves both the row and the name in it. Without it the row is disabled and the name gets no
   * handler.
   */
  onPressListItem?: () => void;
  /** The amount was pressed. */
  onPressActionInfoButton?: () => void;
  /**
   * Greys nothing out by itself: it is passed on to the amount button and has no effect while the
   * add button stands there.
   */
  disabledActionInfoButton?: boolean;
  /**
   * Used when there is no amount to show: without an item, without a handler for the amount, or
   * once the item is completed.
   */
  onPressAddToList?: () => void;
  /** Below the name. */
  availabilityChannels?: ReactNode;
  /**
   * Sits at the top of the button column. Its wrapper is there even when this is empty, so that
   * the list button stays at the bottom.
   */
  favoriteButton?: ReactNode;
  badge?: ProductBadgeProps;
  /** After the name. */
  titleActionButton?: ReactNode;
  /** Slides over the row. */
  actionSheet?: ReactNode;
};

/** A product of any brand, as search, favourites and the customer's own lists show it. It knows nothing of lists. */
export const TransversalListItem = memo(function TransversalListItem({
  product,
  transversalListItem,
  checkboxChecked,
  onPressCheckbox,
  onRemove,
  onPressListItem,
  onPressActionInfoButton,
  disabledActionInfoButton,
  onPressAddToList,
  availabilityChannels,
  favoriteButton,
  badge,
  titleActionButton,
  actionSheet,
}: TransversalListItemProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Switched off, it takes away both the amount and the add button; the check box doesn't depend
  // on it.
  const hasLists = useFeatureFlag('lists');
  const { longName, image, technicalArticleNumber } = product;
  // Both halves are needed: a box without a handler couldn't be ticked, and one without a value
  // wouldn't know what to show.
  const hasCheckbox = isFunction(onPressCheckbox) && checkboxChecked !== undefined;
  const { isLargeTextUser } = useAccessibilityTextSize();
  // Large letters win over the width of the screen. At a width of 350 the picture is medium and at
  // 360 already large, but with large text it is small in either case. Rows without a check box
  // keep the large picture.
  const sizeBesideCheckbox = isLargeTextUser ? ProductIconSize.Small : SIZE_BESIDE_CHECKBOX;
  const imageSize = hasCheckbox ? sizeBesideCheckbox : ProductIconSize.Large;
  // A handler is required as well as an item, so a caller who wants the amount merely shown must
  // still pass a function. A completed item offers the add button again instead of its amount.
  const hasAmount =
    transversalListItem && isFunction(onPressActionInfoButton) && !transversalListItem.completedAt;

  // The row itself is not one accessible element, so that a screen reader can reach the box, the
  // name and the buttons one by one. A product without a thumbnail gets a tinted square of the
  // same size as the picture would have, which keeps the names of neighbouring rows in line.
  return (
    <ActionSheetHost sheet={actionSheet}>
      <PressableArea
        accessible={false}
        tabIndex={-1}
        disabled={!onPressListItem}
        onPress={onPressListItem}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {hasCheckbox && (
          <View style={styles.checkbox}>
            <ItemCheckbox
              itemId={transversalListItem?.id}
              description={longName ?? ''}
              isTicked={checkboxChecked}
              onTick={onPressCheckbox}
              onRemove={onRemove}
              testID={`shoppingListItemCompletedCheckbox_${technicalArticleNumber || longName}`}
            />
          </View>
        )}
        {image?.thumbnail ? (
          <ProductImage source={{ uri: image.thumbnail }} size={imageSize} />
        ) : (
          <View style={[styles.placeholder, { width: imageSize, height: imageSize }]}>
            <ProductImage size={ProductIconSize.Small} />
          </View>
        )}
        <View style={styles.info}>
          <View style={styles.name}>
            {badge && <ProductBadge {...badge} />}
            <TileName name={longName} onPress={onPressListItem} />
            {titleActionButton && <View style={styles.titleAction}>{titleActionButton}</View>}
          </View>
          {availabilityChannels}
        </View>
        <View style={styles.actions}>
          <View>{favoriteButton}</View>
          {hasLists &&
            (hasAmount ? (
              <ActionInfoButton
                title={describeAmount(transversalListItem, t)}
                disabled={disabledActionInfoButton}
                onPress={onPressActionInfoButton}
                testID={makeTestID('productInfoButton')}
              />
            ) : (
              <ActionIconButton
                accessibilityLabel={t('accessibility:Products.List.Add')}
                onPress={onPressAddToList}
                testID={makeTestID('addProductButton')}
              />
            ))}
        </View>
      </PressableArea>
    </ActionSheetHost>
  );
});

/**
 * The height is a minimum, so long names and large letters can stretch the row. The text and
 * button columns stretch with it, and their space-between pushes the channels and the list button
 * to the bottom edge.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: TRANSVERSAL_LIST_ITEM_HEIGHT,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
  pressed: { backgroundColor: colors.colorNeutral100 },
  checkbox: { marginRight: spacing.s },
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral100,
  },
  info: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    gap: spacing.xs,
    marginHorizontal: spacing.m,
  },
  name: { gap: spacing.xs },
  titleAction: { alignItems: 'flex-start' },
  actions: { alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'space-between' },
}));
