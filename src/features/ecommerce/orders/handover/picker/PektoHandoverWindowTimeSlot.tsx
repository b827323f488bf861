/*
 * Draws one time slot as a row with a radio button, the hours and a pill with the price. Whether
 * the slot is available decides most of the rest: the text in the pill, the coloured dot, the
 * background and whether the row can be pressed. The selection is kept by the parent.
 */
import { View } from 'react-native';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RadioButton } from '@/ui/choices/RadioButton';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { TimeSlot } from '../windows/chosenWindow';
import { CircleShape } from './CircleShape';

type PektoHandoverWindowTimeSlotProps = {
  timeSlot: TimeSlot;
  isSelected: boolean;
  onSelectTimeSlot: () => void;
};

/** A time, and what a handover then costs in all. */
export function PektoHandoverWindowTimeSlot({
  timeSlot: { start, end, available, serviceCostFee, deliveryFee, colorCode },
  isSelected,
  onSelectTimeSlot,
}: PektoHandoverWindowTimeSlotProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The two fees are added up, and a missing one counts as zero: 4 and null give 4 euro, 4 and 3
  // give 7. A slot that is not available shows a word here instead of an amount.
  const price = available
    ? formatPriceAmount({ amount: (serviceCostFee ?? 0) + (deliveryFee ?? 0), currency: 'EUR' })
    : t('pekto:HandoverWindows.TimeSlot.Unavailable');
  // The row carries the role, the state and the press for the whole slot, while the radio button
  // inside just shows them. The price is passed as the value, so it is read out apart from the
  // hours.
  return (
    <ListItem
      topDivider
      disabled={!available}
      onPress={onSelectTimeSlot}
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, selected: isSelected }}
      accessibilityLabel={`${start}, ${end}`}
      accessibilityValue={{ text: price }}
      containerStyle={!available && styles.soldOut}
    >
      <RadioButton checked={isSelected} disabled={!available} containerStyle={styles.radio} />
      <ListItem.Content>
        <Text.Body medium={isSelected}>{`${start} - ${end}`}</Text.Body>
      </ListItem.Content>
      <View style={styles.pill}>
        {available && <CircleShape backgroundColor={`#${colorCode}`} />}
        <Text.Body medium={isSelected}>{price}</Text.Body>
      </View>
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  radio: { alignSelf: 'center' },
  soldOut: { backgroundColor: colors.colorNeutral100 },
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.max,
  },
}));
