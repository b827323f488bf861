import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { WarningCard } from './WarningCard';

type PektoBasketCalculationEngineDownMessageProps = {
  isCalculationEngineDown: boolean | null | undefined;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The prices shown are too high for now. */
export function PektoBasketCalculationEngineDownMessage({
  isCalculationEngineDown,
  containerStyle,
}: PektoBasketCalculationEngineDownMessageProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { t } = useTranslation();
  if (!isCalculationEngineDown) return null;
  return (
    <WarningCard
      title={t('pekto:Basket.CalculationEngineDownMessage.Title')}
      message={t('pekto:Basket.CalculationEngineDownMessage.Body')}
      containerStyle={[styles.card, containerStyle]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  card: { marginBottom: spacing.s },
}));
