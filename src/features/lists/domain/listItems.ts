import { Unit } from '@/api/schema';
import { isValidISOTimestamp } from '@/app/dates/parseDate';
import { isValidString } from '@/app/text/isString';
import type { ShoppingListItem } from './listTypes';

type Items = readonly ShoppingListItem[] | null;

/** The category of the shop that customers weigh things in. */
const FRUIT_AND_VEGETABLES = '1675';

const isCheckedOff = ({ completedAt }: ShoppingListItem) =>
  isValidString(completedAt) && isValidISOTimestamp(completedAt);

export const getUncheckedItems = (items?: Items) =>
  (items ?? []).filter((item) => !isCheckedOff(item));

export const areAllItemsCheckedOff = (items?: Items) =>
  !!items && items.length > 0 && items.every(isCheckedOff);

export const containsFruitOrVegetablesProducts = (items?: Items) =>
  getUncheckedItems(items).some(
    ({ product }) => product?.data?.topCategoryId === FRUIT_AND_VEGETABLES,
  );

export const isListItem = (value?: { id?: unknown } | null) => isValidString(value?.id);

/** What a row shows of its item. */
export const getItemData = ({ item }: { item?: ShoppingListItem | null }) => ({
  quantity: item?.product?.quantity,
  unit: item?.product?.unitCode,
  canChooseUnits: item?.product?.data?.orderUnit === Unit.PieceOrKilogram,
  isTextItem: !item?.product?.technicalArticleNumber,
  isCompleted: !!item?.completedAt,
});

export const getListItem = ({ listItems, id }: { listItems?: Items; id?: string | null }) =>
  listItems?.find(({ product }) => product?.technicalArticleNumber === id);
