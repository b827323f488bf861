import { ListSubTypeV2 } from '@/api/schema/enums';
import type { Translate } from '@/i18n/engine';

type Named = { subType?: ListSubTypeV2 | null; name?: string | null };

/** A brand's list goes by its brand: its own name is a technical one. */
export function getListTitle({ subType, name }: Named, t: Translate): string {
  if (subType === ListSubTypeV2.Dkm) return t('ShoppingList.Dkm.ListTitle');
  if (subType === ListSubTypeV2.Rilo) return t('ShoppingList.Rilo.ListTitle');
  return name ?? '';
}
