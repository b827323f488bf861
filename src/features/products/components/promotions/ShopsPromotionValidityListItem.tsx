import { Image, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { imageLogoYeltoDiscount } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

/** Says how long a promotion of the loyalty card lasts, in the caller's words. */
export function ShopsPromotionValidityListItem({ label }: { label: string }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ListItem bottomDivider containerStyle={styles.row}>
      <View style={styles.texts}>
        <Text.Header6 style={styles.title}>{t('Product.Promotions.WithYelto')}</Text.Header6>
        <Text.Subtext style={styles.label}>{label}</Text.Subtext>
      </View>
      <Image {...HIDDEN_FROM_SCREEN_READERS} source={imageLogoYeltoDiscount} style={styles.logo} />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: {
    gap: 0,
    minHeight: 88,
    paddingHorizontal: 0,
    paddingVertical: 0,
    backgroundColor: colors.colorNeutral100,
  },
  texts: { flex: 1, padding: spacing.m },
  title: { color: colors.colorNeutral800 },
  label: { color: colors.colorNeutral600 },
  logo: { width: 79, height: 77 },
}));
