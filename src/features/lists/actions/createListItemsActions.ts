import { Keyboard } from 'react-native';
import { ListSubTypeV2, OrderUnit, Unit } from '@/api/schema';
import { getCustomer } from '@/app/cache/changes/customer';
import type { useUndoableChange } from '@/app/cache/changes/useUndoableChange';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { useStore } from '@/app/store/useStore';
import { mapUnitToOrderUnit } from '@/features/products';
import { translate } from '@/i18n/engine';
import { UsabillaCampaignEventType } from '@/identity/feedback/campaignEvents';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import { haptics } from '@/platform/haptics';
import {
  type ListItemTracking,
  trackCheckListItemEvent,
  trackCreateListItemEvent,
  trackDeleteListItemEvent,
  trackSwapListItemEvent,
  trackUpdateListItemEvent,
} from '../analytics/trackListItemEvents';
import type { deleteItem } from '../changes/itemChanges';
import { findShownList, untilListIsShown } from '../data/findShownList';
import { getItemName } from '../domain/getItemName';
import { selectShoppingListItem, selectTextListItemByDescription } from '../domain/listSelectors';
import { type ListableProduct, toListProduct } from '../domain/listableProduct';
import type { ShoppingListItem, ShoppingListItemProduct } from '../domain/listTypes';
import { afterwards } from './afterwards';
import { addItem, changeAmount, describeChange, swapItem, toggleItem } from './itemActions';
import { showAddedToList } from './showAddedToList';

type List = { listId: string; listSubType?: ListSubTypeV2 | null };
type RemoveWithUndo = ReturnType<
  typeof useUndoableChange<Parameters<typeof deleteItem>[0], unknown>
>;

type Action<Variables> = { variables: Variables; tracking?: ListItemTracking };
type Pressed = Action<{ item?: ShoppingListItem | null; isSwipeAction?: boolean }>;
type Create = Action<{ product: ListableProduct; quantity?: number | null; unit?: Unit | null }>;
type CreateText = Action<{ name: string }> & {
  /** Who adds them all says so, once. */
  isOneOfMany?: boolean;
};
type Update = Action<{
  item?: ShoppingListItem | null;
  quantity?: number | null;
  unit?: Unit | null;
}> & {
  /** Once it shows. */
  optimisticAction?: () => void;
  /** Once the server has agreed. */
  onSuccess?: () => void;
};
type Swap = Action<{ swappedItem: ShoppingListItem; deletedListItem?: ShoppingListItem }>;

/** The customer's own words. */
const TEXT: ShoppingListItemProduct = {
  technicalArticleNumber: '',
  quantity: 1,
  unitCode: Unit.Piece,
  orderUnit: OrderUnit.Piece,
  data: null,
};

export function createListItemsActions(list: List, remove: RemoveWithUndo) {
  const { listId, listSubType } = list;
  const event = { id: listId, subType: listSubType };
  const sendDkmEvent = (name: UsabillaCampaignEventType) => {
    if (listSubType === ListSubTypeV2.Dkm) sendCampaignEvent(name);
  };

  function add(
    description: string,
    product: ShoppingListItemProduct,
    { tracking, isOneOfMany }: Pick<CreateText, 'tracking' | 'isOneOfMany'>,
    onSuccess?: () => void,
  ) {
    const { answer, isListFull } = addItem(listId, description, product, isOneOfMany);
    if (!isListFull && !isOneOfMany) showAddedToList(list);
    // The message of a refusal stands where the keyboard is.
    answer.catch(() => Keyboard.dismiss());
    afterwards(answer, () => {
      onSuccess?.();
      trackCreateListItemEvent({ id: listId, description, product, listSubType, tracking });
    });
  }

  function toggle({ variables: { item, isSwipeAction }, tracking }: Pressed) {
    if (!item) return;
    const completed = !item.completedAt;
    const { description, product } = item;
    afterwards(toggleItem(listId, item).answer, () =>
      trackCheckListItemEvent({
        ...event,
        completed,
        description,
        product,
        isSwipeAction,
        tracking,
      }),
    );
  }

  /** For something that is on the list already, ticked off. */
  function uncheckListItem(input: Pressed) {
    if (!input.variables.item?.completedAt) return;
    toggle(input);
    showAddedToList(list);
  }

  /**
   * Nothing comes twice. The screen can't know: a second press is quicker than the drawing of the first, and the list may
   * still be on its way. What is there already only loses its tick.
   */
  async function addOnce(
    select: ReturnType<typeof selectShoppingListItem>,
    tracking: ListItemTracking | undefined,
    addIt: () => void,
  ) {
    const customer = getCustomer();
    const failure = !findShownList(client, listId) && (await untilListIsShown(client, listId));
    // Whoever has signed in since has other lists.
    if (getCustomer() !== customer) return;
    // It may be there already.
    if (failure) return useStore.getState().setUserError({ error: failure });
    const item = select({ list: findShownList(client, listId) ?? null });
    if (item) uncheckListItem({ variables: { item, isSwipeAction: false }, tracking });
    else addIt();
  }

  return {
    createListItem: ({ variables: { product, ...wish }, tracking }: Create) =>
      void addOnce(selectShoppingListItem(product.technicalArticleNumber), tracking, () =>
        add(product.longName ?? '', toListProduct(product, wish), { tracking }, () =>
          sendDkmEvent(UsabillaCampaignEventType.DKMListProductAdded),
        ),
      ),

    createTextListItem({ variables, ...how }: CreateText) {
      // Phones put a blank after each word.
      const name = variables.name.trim();
      const addIt = () => add(name, TEXT, how);
      if (how.isOneOfMany) addIt();
      else void addOnce(selectTextListItemByDescription(name), how.tracking, addIt);
    },

    /** A new amount also takes the tick away: the customer wants some more. */
    updateListItem({ variables, tracking, optimisticAction, onSuccess }: Update) {
      const { item } = variables;
      if (!item?.product || !listId) return;
      const quantity = variables.quantity ?? item.product.quantity;
      const unitCode = variables.unit ?? item.product.unitCode;
      const isSame = quantity === item.product.quantity && unitCode === item.product.unitCode;
      if (isSame && item.completedAt) return;

      const orderUnit = mapUnitToOrderUnit(unitCode) ?? null;
      const product = { ...item.product, quantity, unitCode, orderUnit };
      const { answer, before } = changeAmount(listId, { ...item, completedAt: null, product });
      optimisticAction?.();
      afterwards(answer, () => {
        onSuccess?.();
        trackUpdateListItemEvent({
          id: listId,
          listSubType,
          description: item.description,
          product,
          oldQuantity: before?.product?.quantity ?? 0,
          newQuantity: quantity ?? 0,
          oldUnit: before?.product?.unitCode ?? Unit.PieceOrKilogram,
          newUnit: unitCode ?? Unit.PieceOrKilogram,
          tracking: { list_method: 'click: button', ...tracking },
        });
      });
    },

    deleteListItem({ variables: { item, isSwipeAction }, tracking }: Pressed) {
      if (!item) return;
      const { id, description, createdAt, product } = item;
      haptics.success();
      const { answer } = remove(
        {
          ...describeChange(listId, (items) => items.filter((each) => each.id !== id)),
          item: { id, description, createdAt },
          name: getItemName(item),
        },
        {
          text: translate('ShoppingLists.RemoveFromList.Toast.Title'),
          tracking: { topic: 'Item removed from list with undo' },
          withHapticFeedback: false,
        },
      );
      afterwards(answer, () => {
        sendDkmEvent(UsabillaCampaignEventType.DKMListProductRemoved);
        trackDeleteListItemEvent({ ...event, description, product, isSwipeAction, tracking });
      });
    },

    swapListItem({ variables: { swappedItem, deletedListItem }, tracking }: Swap) {
      const { description, product } = swappedItem;
      afterwards(swapItem(listId, swappedItem).answer, () =>
        trackSwapListItemEvent({
          id: listId,
          description,
          product,
          replacedProduct: deletedListItem?.product,
          tracking,
        }),
      );
    },

    uncheckListItem,

    toggleListItemCompletionStatus: toggle,
  };
}
