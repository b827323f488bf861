/*
 * Offers two floor levels as a radio group, each as a row with title and subtitle, and ticks the
 * current one. A press only passes the level to onSelect: the sheet neither saves nor closes
 * itself, and the tick follows the deliveryFloorLevel it was given. In DeliveryMethod, the
 * callback does the closing and the saving.
 */
import { View } from 'react-native';
import { DeliveryFloorLevel } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

type PektoSelectHomeDeliveryAddressBottomSheetProps = {
  /**
   * Null or undefined matches neither row, so the sheet opens without a tick.
   */
  deliveryFloorLevel: DeliveryFloorLevel | null | undefined;
  onSelect: (level: DeliveryFloorLevel) => void;
};

/**
 * Rows appear in this order. The name goes into the translation keys, so 'Floor' needs both a
 * Title and a Subtitle there; as const keeps the names literal, which lets those keys be typed
 * exactly.
 */
const LEVELS = [
  { level: DeliveryFloorLevel.GroundLevel, name: 'FrontDoor' },
  { level: DeliveryFloorLevel.FirstLevel, name: 'Floor' },
] as const;

/** At the front door or upstairs. */
export function PektoSelectHomeDeliveryAddressBottomSheet({
  deliveryFloorLevel,
  onSelect,
}: PektoSelectHomeDeliveryAddressBottomSheetProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <>
      <View style={styles.words}>
        <Text.Header5>
          {t('pekto:HomeDelivery.SelectHomeDelivery.DeliveryMethod.Title')}
        </Text.Header5>
        <Text.Body>{t('pekto:HomeDelivery.SelectHomeDelivery.DeliveryMethod.Subtitle')}</Text.Body>
      </View>
      {LEVELS.map(({ level, name }) => {
        // Drives both the checked state for screen readers and the visible tick, so the two can't
        // disagree.
        const isSelected = level === deliveryFloorLevel;
        // The selected row can be pressed too and calls onSelect with the same level again.
        return (
          <ListItem
            key={level}
            topDivider
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            onPress={() => onSelect(level)}
          >
            <ListItem.Content>
              <ListItem.Title>
                {t(`pekto:HomeDelivery.SelectHomeDelivery.DeliveryMethod.${name}.Title`)}
              </ListItem.Title>
              <ListItem.Subtitle>
                {t(`pekto:HomeDelivery.SelectHomeDelivery.DeliveryMethod.${name}.Subtitle`)}
              </ListItem.Subtitle>
            </ListItem.Content>
            {isSelected && (
              <ListItem.Icon source="FunctionalCheck" color={theme.colors.colorPrimary500} />
            )}
          </ListItem>
        );
      })}
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  words: { gap: spacing.s, paddingHorizontal: spacing.m, paddingVertical: spacing.m },
}));
