import type { ShoppingListItem, ShoppingListSummary } from '../domain/listTypes';

type Items = readonly ShoppingListItem[];
type Counted = Pick<ShoppingListSummary, 'totalItems' | 'totalUncheckedItems' | 'thumbnails'>;

const MOST_PICTURES = 5;

const isOpen = ({ completedAt }: ShoppingListItem) => !completedAt;

/** The text stands for an item without a picture. */
const pictureOf = ({ product }: ShoppingListItem) => product?.data?.image?.thumbnail ?? '';

/** What the overview says of a list with these items. */
export function summarize(items: Items) {
  const open = items.filter(isOpen);
  return {
    totalItems: items.length,
    totalUncheckedItems: open.length,
    thumbnails: open.slice(0, MOST_PICTURES).map(pictureOf),
  };
}

/**
 * What a change does to the overview, which doesn't know the items: it is found out when the change is made, and
 * can be added to whatever the server says by then.
 */
export type Difference = {
  items: number;
  open: number;
  /** Where in the row of pictures one comes in or goes out. */
  place: number;
  /** The one that comes in, or moves up. */
  picture?: string;
};

export function compare(before: Items, after: Items): Difference {
  const [openBefore, openAfter] = [before.filter(isOpen), after.filter(isOpen)];
  const open = openAfter.length - openBefore.length;
  const [longer, shorter] = open < 0 ? [openBefore, openAfter] : [openAfter, openBefore];
  const place = longer.findIndex((item, index) => item.id !== shorter[index]?.id);
  const entering = openAfter[open < 0 ? MOST_PICTURES - 1 : place];
  return {
    items: after.length - before.length,
    open,
    place,
    picture: entering && pictureOf(entering),
  };
}

const add = (count: number | null, more: number) => Math.max(0, (count ?? 0) + more);

export function addDifference<List extends Counted>(list: List, difference: Difference): List {
  const { items, open, place, picture } = difference;
  return {
    ...list,
    totalItems: add(list.totalItems, items),
    totalUncheckedItems: add(list.totalUncheckedItems, open),
    thumbnails: movePictures(list.thumbnails ?? [], { open, place, picture }),
  };
}

function movePictures(
  pictures: string[],
  { open, place, picture }: Pick<Difference, 'open' | 'place' | 'picture'>,
) {
  if (open === 0 || place >= MOST_PICTURES) return pictures;
  if (open > 0) return pictures.toSpliced(place, 0, picture ?? '').slice(0, MOST_PICTURES);
  const left = pictures.toSpliced(place, 1);
  return picture === undefined ? left : [...left, picture];
}
