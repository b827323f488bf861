import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { usePektoBasketContextHandoverPoint } from '../data/basketContextSelectors';
import { isHomeDeliveryService } from '../domain/isHomeDeliveryService';

const TOPICS = [
  { name: 'QuantityWeight', icon: 'FunctionalWeight' },
  { name: 'Price', icon: 'FunctionalEuro' },
  { name: 'Discounts', icon: 'FunctionalStar' },
  { name: 'ServiceCost', icon: 'FunctionalDiscount' },
  { name: 'DeliveryCost', icon: 'FunctionalDelivery' },
  { name: 'FoldingBoxes', icon: 'FunctionalBox' },
  { name: 'CardboardBox', icon: 'FunctionalCardboardBox', flag: 'pektoDeliveryCarrierType' },
  { name: 'PromotionCode', icon: 'FunctionalPromoCouponDefault', flag: 'pektoPromotionCodes' },
] as const;

/** Why the total is an estimate, one reason at a time. */
export function PektoBasketPriceDetailInfo() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const insets = useSafeAreaInsets();
  const { t } = useTranslation();
  const flags = {
    pektoDeliveryCarrierType: useFeatureFlag('pektoDeliveryCarrierType'),
    pektoPromotionCodes: useFeatureFlag('pektoPromotionCodes'),
  };
  const isHomeDelivery = isHomeDeliveryService(usePektoBasketContextHandoverPoint()?.serviceType);
  return (
    <ScrollView
      // There is nothing to press in it, and the keyboard has to scroll it too.
      tabIndex={0}
      style={styles.page}
      contentContainerStyle={[
        COLUMN,
        styles.content,
        { paddingBottom: theme.spacing.l + insets.bottom },
      ]}
    >
      <Text.Body>
        {t(
          isHomeDelivery
            ? 'pekto:Basket.PriceInfo.HomeDelivery.IntroTitle'
            : 'pekto:Basket.PriceInfo.IntroTitle',
        )}
      </Text.Body>
      <Text.Body medium accessibilityRole="header">
        {t('pekto:Basket.PriceInfo.IntroSubTitle')}
      </Text.Body>
      {TOPICS.filter((topic) => !('flag' in topic) || flags[topic.flag]).map(({ name, icon }) => (
        <View key={name} style={styles.topic}>
          <Icon source={icon} color={theme.colors.colorNeutral900} />
          <View style={styles.words}>
            <Text.Body medium accessibilityRole="header">
              {t(`pekto:Basket.PriceInfo.${name}.Title`)}
            </Text.Body>
            <Text.Body>{t(`pekto:Basket.PriceInfo.${name}.Text`)}</Text.Body>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { padding: spacing.m, gap: spacing.m },
  topic: { flexDirection: 'row', gap: spacing.m },
  words: { flex: 1, gap: spacing.xs },
}));
