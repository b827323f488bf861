/*
 * Lists the partners whose products a place sells, each with an icon and a translated name. A
 * missing list leaves the header standing alone, so the caller decides beforehand whether the
 * section belongs on the page.
 */
import type { ShopNameType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { getSellingPartnersData } from '../domain/sellingPartners';

type Props = { header: string; sellingPartners?: readonly ShopNameType[] | null };

/** Whose products can be had here. */
export function PlaceAssortment({ header, sellingPartners }: Props) {
  const { t } = useTranslation();
  const { colorNeutral900 } = useThemedStyles().theme.colors;
  return (
    <>
      <SectionHeader title={header} />
      {sellingPartners?.map((shop) => {
        // A shop for which the lookup gives nothing is skipped without a row. The shop itself is
        // the React key, so it should occur once in the list.
        const partner = getSellingPartnersData(shop);
        return (
          partner && (
            <ListItem key={shop} bottomDivider>
              <ListItem.Icon source={partner.icon} color={colorNeutral900} />
              <ListItem.Content>
                <ListItem.Title>{t(partner.nameTranslationKey)}</ListItem.Title>
              </ListItem.Content>
            </ListItem>
          )
        );
      })}
    </>
  );
}
