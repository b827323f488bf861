import { View, type StyleProp, type ViewStyle } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** The warning that the law asks for beside alcohol. */
export function ProductAlcoholBanner({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View testID={makeTestID('productAlcoholBanner')} style={[styles.band, containerStyle]}>
      <View style={styles.arc} />
      <Text.Body style={styles.text}>{t('ProductDetail.ProductAlcoholBanner.Title')}</Text.Body>
      <Icon source="FunctionalAlcoholGlasses" size={60} color={theme.colors.colorPrimary500} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorPrimary100,
  },
  // Only its upper left edge can be seen.
  arc: {
    position: 'absolute',
    right: -105,
    bottom: -128,
    width: 134,
    height: 134,
    borderRadius: 67,
    transform: [{ rotate: '25deg' }, { scaleX: 2.53 }],
    backgroundColor: colors.colorPrimary200,
  },
  text: { flex: 1, paddingVertical: spacing.xs, color: colors.colorPrimary800 },
}));
