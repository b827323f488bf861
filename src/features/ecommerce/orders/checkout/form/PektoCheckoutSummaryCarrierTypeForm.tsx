import { View } from 'react-native';
import { PektoDeliveryCarrierType } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RadioButtonItem } from '@/ui/choices/RadioButtonItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';

type PektoCheckoutSummaryCarrierTypeFormProps = {
  carrierTypes: readonly PektoDeliveryCarrierType[];
  selectedCarrierType: PektoDeliveryCarrierType;
  onSelect: (carrierType: PektoDeliveryCarrierType) => void;
};

const TEXTS = {
  [PektoDeliveryCarrierType.PektoBox]: {
    title: 'pekto:Checkout.Summary.CarrierType.PektoBox.Title',
    subtitle: 'pekto:Checkout.Summary.CarrierType.PektoBox.SubTitle',
  },
  [PektoDeliveryCarrierType.CardboardBox]: {
    title: 'pekto:Checkout.Summary.CarrierType.CardboardBox.Title',
    subtitle: 'pekto:Checkout.Summary.CarrierType.CardboardBox.SubTitle',
  },
} as const;

/** The boxes that the groceries come in. */
export function PektoCheckoutSummaryCarrierTypeForm({
  carrierTypes,
  selectedCarrierType,
  onSelect,
}: PektoCheckoutSummaryCarrierTypeFormProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View testID={makeTestID('PektoCarrierTypeSelection')}>
      <SectionHeader title={t('pekto:Checkout.Summary.CarrierType.Title')} />
      {carrierTypes.map((carrierType) => (
        <View key={carrierType} style={styles.row}>
          <RadioButtonItem
            title={t(TEXTS[carrierType].title)}
            checked={carrierType === selectedCarrierType}
            onPress={() => onSelect(carrierType)}
          />
          <Text.Subtext style={styles.subtitle}>{t(TEXTS[carrierType].subtitle)}</Text.Subtext>
        </View>
      ))}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics, spacing }) => ({
  row: {
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  /** Below the title, beside the ring. */
  subtitle: {
    marginLeft: 3 * metrics.gridSize + RadioButtonItem.marginLeft,
    color: colors.colorNeutral600,
  },
}));
