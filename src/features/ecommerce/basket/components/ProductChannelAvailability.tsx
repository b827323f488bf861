import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { EnsignChannelV2 } from '@/api/schema';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { isNotNullish } from '@/app/helpers/values';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { getStoreTypesFromChannels } from '@/features/products';
import { getStoreLogoIcon, STORE_TYPE_LABELS } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Text } from '@/ui/text/Text';
import { useShowPektoBasket } from '../useShowPektoBasket';

type ProductChannelAvailabilityProps = {
  channelAvailability?: readonly EnsignChannelV2[] | null;
  variant?: 'large' | 'small' | 'x-small';
  containerStyle?: StyleProp<ViewStyle>;
};

/** The logos of the shops that sell a product; the web shop's only if its chosen shop does. */
export function ProductChannelAvailability({
  channelAvailability,
  variant = 'large',
  containerStyle,
}: ProductChannelAvailabilityProps) {
  const { t } = useTranslation();
  const { appLanguage } = useAppLanguage();
  const { styles, theme } = useThemedStyles(themedStyles);
  const canGoIntoBasket = useShowPektoBasket({ channelAvailability });

  const storeTypes = getStoreTypesFromChannels(channelAvailability ?? EMPTY_ARRAY).filter(
    (storeType) => canGoIntoBasket || storeType !== StoreType.Pikwell,
  );
  const names = storeTypes.map((storeType) => STORE_TYPE_LABELS[storeType]).filter(isNotNullish);
  const logos = (
    <View
      {...accessibilityProps(
        {
          accessible: names.length > 0,
          accessibilityLabel: names.map((name) => t(name)).join(', '),
        },
        'img',
      )}
      style={[styles.logos, variant !== 'large' && [styles.smallFrame, containerStyle]]}
    >
      {storeTypes.map((storeType) => (
        <Icon
          key={storeType}
          source={getStoreLogoIcon(storeType, 'freeform', appLanguage)}
          color={theme.colors.colorNeutral900}
          size={variant === 'x-small' ? undefined : 4 * theme.metrics.gridSize}
        />
      ))}
    </View>
  );
  if (variant !== 'large') return logos;
  return (
    <View style={[styles.largeFrame, containerStyle]}>
      <Text.Subtext>{t('ProductDetail.Availability.Title')}</Text.Subtext>
      {logos}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  logos: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
  smallFrame: { marginRight: spacing.s, paddingVertical: spacing.m },
  largeFrame: {
    gap: spacing.m,
    width: '100%',
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.m,
  },
}));
