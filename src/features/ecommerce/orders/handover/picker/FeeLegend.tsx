/*
 * Lists each fee of a day beside a dot in its colour, the same kind of dot that marks the price of
 * a time slot. Without fees it draws nothing.
 */
import { View } from 'react-native';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import type { HandoverWindow } from '../windows/chosenWindow';
import { CircleShape } from './CircleShape';

/**
 * A missing amount is written as zero euro.
 */
const inEuro = (amount: number | null | undefined) =>
  formatPriceAmount({ amount: amount ?? 0, currency: 'EUR' });

/** What the colours of the prices stand for. */
export function FeeLegend({ feeSummary }: Pick<HandoverWindow, 'feeSummary'>) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  if (!feeSummary?.length) return null;
  return (
    <View style={styles.box}>
      {feeSummary.map((fee) => {
        // The service fee is named even when it is missing, the delivery fee when it is a number,
        // so zero counts too. With a service fee of 5 and a delivery fee of null one part is left;
        // with a delivery fee of 0 there are two, joined by " + ".
        const costs = [
          t('pekto:HandoverWindows.TimeSlots.FeeSummary.ServiceFee', {
            feeAmount: inEuro(fee?.serviceFee),
          }),
          typeof fee?.deliveryFee === 'number' &&
            t('pekto:HandoverWindows.TimeSlots.FeeSummary.DeliveryFee', {
              feeAmount: inEuro(fee.deliveryFee),
            }),
        ];
        // The code comes without its "#". It is also the key of the line, so a colour stands for
        // one fee.
        return (
          <View key={fee?.colorCode} style={styles.line}>
            <CircleShape backgroundColor={`#${fee?.colorCode}`} />
            <Text.Subtext style={styles.text}>{costs.filter(Boolean).join(' + ')}</Text.Subtext>
          </View>
        );
      })}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  box: {
    gap: spacing.s,
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
  },
  line: { flexDirection: 'row' },
  text: { flex: 1 },
}));
