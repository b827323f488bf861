import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SegmentedControl } from '@/ui/choices/SegmentedControl';

export const PICK_UP = 0;
export const DELIVERY = 1;

type HandoverKindControlProps = { segment: number; onChange: (segment: number) => void };

/** Fetched by the customer, or brought to them? */
export function HandoverKindControl({ segment, onChange }: HandoverKindControlProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <SegmentedControl
      containerStyle={styles.segments}
      selectedIndex={segment}
      onChange={({ nativeEvent }) => onChange(nativeEvent.selectedSegmentIndex)}
      values={[
        {
          text: t('pekto:HandoverPoints.SegmentedControl.CollectionPoint'),
          iconSource: 'FunctionalLocationPickup',
        },
        {
          text: t('pekto:HandoverPoints.SegmentedControl.HomeDelivery'),
          iconSource: 'FunctionalDeliveryAddress',
        },
      ]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  segments: { paddingVertical: spacing.m },
}));
