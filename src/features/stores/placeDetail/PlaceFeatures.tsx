/*
 * Lists the services of a place, each with the icon and name that PLACE_FEATURES holds for its
 * type. The header is shown even for an empty list, so the caller checks that first.
 */
import type { PlaceFeatureType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { PLACE_FEATURES } from '../domain/placeFeatures';

type Props = {
  header: string;
  /**
   * The type may be null, while the id is required because it is the key of the row.
   */
  features?: readonly { id: string; placeFeatureType: PlaceFeatureType | null }[] | null;
};

export function PlaceFeatures({ header, features }: Props) {
  const { t } = useTranslation();
  const { colorNeutral800 } = useThemedStyles().theme.colors;
  return (
    <>
      <SectionHeader title={header} />
      {features?.map(({ id, placeFeatureType }) => {
        // A null type ends the expression before the lookup, and a type without an entry gives
        // undefined. In both cases the row is left out and the others stay.
        const feature = placeFeatureType && PLACE_FEATURES[placeFeatureType];
        return (
          feature && (
            <ListItem key={id} bottomDivider>
              <ListItem.Icon source={feature.icon} color={colorNeutral800} />
              <ListItem.Content>
                <ListItem.Title style={FontStyles.fontStyleBody}>
                  {t(feature.translationKey)}
                </ListItem.Title>
              </ListItem.Content>
            </ListItem>
          )
        );
      })}
    </>
  );
}
