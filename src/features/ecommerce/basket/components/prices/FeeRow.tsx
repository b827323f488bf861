import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/ui/text/Text';
import { PriceRow } from './PriceRow';
import { PriceSummaryCostView } from './PriceSummaryCostView';

type FeeRowProps = {
  title: string;
  cost: number | null | undefined;
  costDiscount: number | null | undefined;
  /** The fee depends on the time slot, which is still to be chosen. */
  isOpen: boolean;
  onChooseTimeSlot: () => void;
};

/** What the service or the delivery costs, or the way to find out. */
export function FeeRow({ title, cost, costDiscount, isOpen, onChooseTimeSlot }: FeeRowProps) {
  const { t } = useTranslation();
  return (
    <PriceRow title={title} accessible={!isOpen}>
      {isOpen ? (
        <Text.Body medium accessibilityRole="button" onPress={onChooseTimeSlot} style={styles.link}>
          {t('pekto:Checkout.Summary.Price.ServiceCost.ListItem.SelectHandoverWindow')}
        </Text.Body>
      ) : (
        <PriceSummaryCostView cost={cost} costDiscount={costDiscount} />
      )}
    </PriceRow>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
