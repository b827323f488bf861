import { ListSubTypeV2 } from '@/api/schema/enums';
import { brandThemes } from '@/theme/colorSets';

/** The bar has the brand's colour in the dark as well. */
export const ON_BAR = brandThemes.yelto.white;

/** How the bar above a list looks. */
export const getListBar = (subType?: ListSubTypeV2 | null) => ({
  divider: false,
  style: { backgroundColor: getBrandColors(subType).colorPrimary500 },
  titleStyle: { color: ON_BAR },
  backButtonColor: ON_BAR,
});

function getBrandColors(subType?: ListSubTypeV2 | null) {
  if (subType === ListSubTypeV2.Dkm) return brandThemes.dkm;
  if (subType === ListSubTypeV2.Rilo) return brandThemes.rilo;
  return brandThemes.yelto;
}
