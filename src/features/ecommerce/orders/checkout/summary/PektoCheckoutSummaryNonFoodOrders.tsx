import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { ListItem } from '@/ui/lists/ListItem';

type PektoCheckoutSummaryNonFoodOrdersProps = {
  isNonFoodPartnersEnabled: boolean;
  onToggleNonFoodPartners: () => void;
};

/** What waits for the customer from the group's wine shop is handed over along with the order. */
export function PektoCheckoutSummaryNonFoodOrders({
  isNonFoodPartnersEnabled,
  onToggleNonFoodPartners,
}: PektoCheckoutSummaryNonFoodOrdersProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const title = t('pekto:Checkout.Summary.Vinoteq.Title');
  return (
    <ListItem
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      accessibilityState={{ checked: isNonFoodPartnersEnabled }}
      onPress={onToggleNonFoodPartners}
    >
      <ListItem.Content style={styles.question}>
        <ListItem.Title>{title}</ListItem.Title>
      </ListItem.Content>
      {/* The row is the control. */}
      <ListItem.Switch
        {...HIDDEN_FROM_SCREEN_READERS}
        tabIndex={-1}
        value={isNonFoodPartnersEnabled}
        onValueChange={onToggleNonFoodPartners}
      />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({ question: { flex: 1 } }));
