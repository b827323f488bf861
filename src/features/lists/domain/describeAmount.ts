import { Unit } from '@/api/schema/enums';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import type { Translate } from '@/i18n/engine';
import type { ShoppingListItem } from './listTypes';

/** "2 st.", "0,5 kg" */
export function describeAmount({ product }: ShoppingListItem, t: Translate): string {
  const count = product?.quantity ?? 1;
  return `${formatQuantityAmount(count)} ${t(`Global.ListUnits.${product?.unitCode ?? Unit.Piece}`, { count })}`;
}
