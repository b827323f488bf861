import { useTranslation } from '@/i18n/useTranslation';
import { ListItem } from '@/ui/lists/ListItem';

/** Leads to everything that stands on the package. */
export function ProductInformation({ onPressMoreInfo }: { onPressMoreInfo: () => void }) {
  const { t } = useTranslation();
  return (
    <ListItem accessible accessibilityRole="link" onPress={onPressMoreInfo}>
      <ListItem.Content>
        <ListItem.Title>{t('ProductDetail.MoreInfo.Title')}</ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron source="FunctionalExternalLink" />
    </ListItem>
  );
}
