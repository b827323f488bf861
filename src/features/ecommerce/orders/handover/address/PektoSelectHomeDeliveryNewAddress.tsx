import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

/** For a customer without any address. */
export function PektoSelectHomeDeliveryNewAddress({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { theme } = useThemedStyles();
  const title = t('pekto:HomeDelivery.SelectHomeDelivery.NoAddress.Title');
  return (
    <ListItem
      bottomDivider
      onPress={onPress}
      accessibilityLabel={title}
      accessibilityHint={t('accessibility:Shops.Pekto.AddHomeDeliveryAddress.AccessibilityHint')}
    >
      <ListItem.Icon source="FunctionalDeliveryAddress" color={theme.colors.colorPrimary500} />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle>
          {t('pekto:HomeDelivery.SelectHomeDelivery.NoAddress.Subtitle')}
        </ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}
