import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PektoShopName, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { getStoreLogoIcon, STORE_TYPE_LABELS } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { useSetSelectedShop } from '../../data/useSetSelectedShop';

const SHOPS = [
  {
    shopName: PektoShopName.Reduz,
    storeType: StoreType.Harvel,
    subtitle: 'pekto:ShopSelection.MenuCardSubtitle.Harvel',
    hint: 'accessibility:Shops.Pekto.ShopSelection.AccessibilityHint.Harvel',
  },
  {
    shopName: PektoShopName.Tervbe,
    storeType: StoreType.Terravi,
    subtitle: 'pekto:ShopSelection.MenuCardSubtitle.Terravi',
    hint: 'accessibility:Shops.Pekto.ShopSelection.AccessibilityHint.Terravi',
  },
] as const;

export function ShopChoice() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const insets = useSafeAreaInsets();
  const { t } = useTranslation();
  const setSelectedShop = useSetSelectedShop();
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: insets.bottom }]}
    >
      <Text.Header4 style={styles.question}>{t('pekto:ShopSelection.HeroMessage')}</Text.Header4>
      <View style={styles.shops}>
        {SHOPS.map(({ shopName, storeType, subtitle, hint }) => {
          const title = t(STORE_TYPE_LABELS[storeType]!);
          return (
            <ListItem
              key={shopName}
              bottomDivider
              accessibilityLabel={title}
              accessibilityHint={t(hint)}
              onPress={() => setSelectedShop({ shopName })}
            >
              <ListItem.Icon
                source={getStoreLogoIcon(storeType, 'freeform')}
                size={theme.metrics.gridSize * 5.5}
                color={theme.colors.colorNeutral900}
              />
              <ListItem.Content>
                <ListItem.Title>{title}</ListItem.Title>
                <ListItem.Subtitle>{t(subtitle)}</ListItem.Subtitle>
              </ListItem.Content>
              <ListItem.Chevron />
            </ListItem>
          );
        })}
      </View>
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { flexGrow: 1, justifyContent: 'center' },
  question: { width: '50%', marginVertical: spacing.l, alignSelf: 'center', textAlign: 'center' },
  shops: { borderTopWidth: 1, borderColor: colors.colorNeutral200 },
}));
