import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RoundedCheckbox } from '@/ui/choices/RoundedCheckbox';

type ItemCheckboxProps = {
  itemId?: string;
  /** Of the item. */
  description: string;
  isTicked: boolean;
  onTick: () => void;
  /** For those who can't swipe. */
  onRemove?: () => void;
  testID: string;
};

/** By which a page finds it. */
export const checkboxId = (itemId: string) => `tick-${itemId}`;

/** Made for a thumb that looks at the shelf: all that is left of the item's picture ticks it off. */
export function ItemCheckbox({
  itemId,
  description,
  isTicked,
  onTick,
  onRemove,
  testID,
}: ItemCheckboxProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const texts = 'accessibility:ShoppingLists.AddList.AccessibilityLabel';
  return (
    <RoundedCheckbox
      accessible
      id={itemId && checkboxId(itemId)}
      accessibilityLabel={description}
      accessibilityActions={
        onRemove && [
          { name: 'activate', label: t(`${texts}.Check`) },
          { name: 'remove', label: t(`${texts}.Remove`) },
        ]
      }
      onAccessibilityAction={({ nativeEvent }) =>
        nativeEvent.actionName === 'remove' ? onRemove?.() : onTick()
      }
      checked={isTicked}
      onPress={onTick}
      hitSlop={HIT_SLOP}
      testID={makeTestID(testID)}
      containerStyle={[styles.box, isTicked && styles.ticked]}
    />
  );
}

/** The row cuts it off. */
const HIT_SLOP = { left: 16, right: 12, top: 200, bottom: 200 };

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize } }) => ({
  box: { width: 3 * gridSize, height: 3 * gridSize },
  ticked: { backgroundColor: colors.colorSuccess500, borderColor: colors.colorSuccess500 },
}));
