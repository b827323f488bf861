import { useNavigation } from '@react-navigation/native';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { dkmColors, pektoColors, yeltoColors } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';

type Contact = {
  storeType: string;
  icon: IconSource;
  color: string;
  title: TextKey;
  subtitle: TextKey;
};

const CONTACTS: readonly Contact[] = [
  {
    storeType: 'yelto',
    icon: 'ShopYelto',
    color: yeltoColors.colorPrimary500,
    title: 'Profile.CustomerServices.ContactUsOverview.MenuCardTitle.Yelto',
    subtitle: 'Profile.CustomerServices.ContactUsOverview.MenuCardSubtitle.Yelto',
  },
  {
    storeType: 'harvel',
    icon: 'ShopHarvel',
    color: dkmColors.colorPrimary500,
    title: 'Profile.CustomerServices.ContactUsOverview.MenuCardTitle.Dkm',
    subtitle: 'Profile.CustomerServices.ContactUsOverview.MenuCardSubtitle.Dkm',
  },
  {
    storeType: 'pekto',
    icon: 'ShopPikwell',
    color: pektoColors.colorPrimary500,
    title: 'Profile.CustomerServices.ContactUsOverview.MenuCardTitle.Pekto',
    subtitle: 'Profile.CustomerServices.ContactUsOverview.MenuCardSubtitle.Pekto',
  },
];

/** Each brand has a customer service of its own. */
export function ContactUsOverviewScreen() {
  const { t } = useTranslation();
  const { theme } = useThemedStyles();
  const navigation = useNavigation();
  return (
    <MenuPage>
      {CONTACTS.map(({ storeType, icon, color, title, subtitle }) => (
        <ListItem
          key={storeType}
          bottomDivider
          accessibilityRole="button"
          accessibilityLabel={t(title)}
          accessibilityHint={t(subtitle)}
          onPress={() => navigation.navigate('PROFILE_SERVICES_CONTACTUS', { storeType })}
        >
          <ListItem.Icon source={icon} color={color} size={theme.spacing.xl} />
          <ListItem.Content>
            <ListItem.Title>{t(title)}</ListItem.Title>
            <ListItem.Subtitle>{t(subtitle)}</ListItem.Subtitle>
          </ListItem.Content>
          <ListItem.Chevron />
        </ListItem>
      ))}
    </MenuPage>
  );
}
