import { useEffect } from 'react';
import { View } from 'react-native';
import { useDKMHasClosedRecycleBagBanner } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { getReadableSuccess } from '@/theme/readableSuccess';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { Text } from '@/ui/text/Text';
import { containsFruitOrVegetablesProducts } from '../../domain/listItems';
import type { ShoppingListItem } from '../../domain/listTypes';

/** For fruit and vegetables one needs bags. Once closed, it comes back with the next list that has some. */
export function ShoppingListRecycleBagBanner({ items }: { items: readonly ShoppingListItem[] }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { hasClosedRecycleBagBanner: isClosed, setHasClosedRecycleBagBanner: setIsClosed } =
    useDKMHasClosedRecycleBagBanner();
  const needsBags = containsFruitOrVegetablesProducts(items);
  useEffect(() => {
    if (!needsBags) setIsClosed(false);
  }, [needsBags, setIsClosed]);
  if (isClosed || !needsBags) return null;
  return (
    <View style={styles.strip}>
      <View style={styles.box}>
        <Icon source="FunctionalRecycleBag" color={theme.colors.colorSuccess500} />
        <Text.Subtext style={styles.text}>
          {t('ShoppingLists.Detail.FruitAndVegetablesBanner.Message')}
        </Text.Subtext>
        <CloseButton
          accessibilityLabel={t('accessibility:Global.Close')}
          onClose={() => setIsClosed(true)}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }, isDark) => ({
  strip: { padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.s,
    borderRadius: borderRadius.m,
    backgroundColor: shadeInDark(colors.colorSuccess100, isDark),
  },
  text: { flex: 1, color: getReadableSuccess(colors, isDark) },
}));
