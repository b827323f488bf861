/*
 * Draws one mini shop as a logo in a circle with its name below, and leaves the press to the
 * caller. An item with a partner shows that partner's picture and name; any other is a store of
 * our own, with a built-in logo and translated texts.
 */
import { View } from 'react-native';
import { capitalize } from '@/app/text/casing';
import { getStoreLogoIcon } from '@/features/stores';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import { PartnerIcon } from '../partners/PartnerIcon';
import { MINI_SHOP_BUTTON_LOGO_SIZE, miniShopButtonStyles } from './miniShopButtonStyles';
import type { MiniShopItem } from './useHomeScreenMiniShopData';

type Props = { shop: MiniShopItem; onPress: () => void };

export function HomeScreenMiniShopButton({ shop, onPress }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { name, hint } = useShopTexts(shop);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      accessibilityHint={hint}
      testID={shop.testID}
      onPress={onPress}
      style={styles.button}
    >
      <View style={styles.circle}>
        {'partner' in shop ? (
          <PartnerIcon partnerSvgUri={shop.partner.assets?.iconImageSVG} />
        ) : (
          <Icon
            source={getStoreLogoIcon(shop.store, 'freeform')}
            size={MINI_SHOP_BUTTON_LOGO_SIZE}
            color={theme.colors.homeScreenMiniShopLabelTextColor}
          />
        )}
      </View>
      <Text.Subtext medium style={styles.name}>
        {name}
      </Text.Subtext>
    </Pressable>
  );
}

function useShopTexts(shop: MiniShopItem) {
  const { t } = useTranslation();
  // In this branch name and a11yHint are translation keys, while a partner's name is shown as it
  // is delivered.
  if (!('partner' in shop)) return { name: t(shop.name), hint: t(shop.a11yHint) };
  const { name, slug } = shop.partner;
  // The slug picks the text: 'abc' ends the key in 'Abc'.
  const hintKey = `accessibility:Home.NavButton.MiniShop.Partner.AccessibilityHint.${capitalize(slug)}`;
  // The key is put together at run time, so the compiler can't check it and needs the cast. If the
  // text is missing, t gives back the key, perhaps without 'accessibility:'; endsWith recognises
  // both forms, and an empty text counts as no hint too.
  const hint = t(hintKey as TextKey);
  // A partner that came after this version of the app has none, and its key says nothing to anybody.
  return { name: name ?? undefined, hint: hintKey.endsWith(hint) ? undefined : hint };
}

const themedStyles = ThemedStyleSheet.create((theme) => ({
  button: { alignItems: 'center' },
  circle: miniShopButtonStyles(theme),
  name: { color: theme.colors.homeScreenMiniShopLabelTextColor },
}));
