/*
 * Leads from the converted items to the brand's list. A press on the footer passes up to two
 * questions, first whether the brand's list may be emptied and then whether items may be left out
 * or go as mere words, and ends in move, which converts and deals with the result. The connection
 * is checked at the press and again before converting. Full success replaces the screen; otherwise
 * the customer stays with what is left.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { nameSome } from '@/app/text/nameSome';
import { AddProductsFooter } from '@/features/ecommerce/toBasket';
import { useDKMTransversalListConversionActions } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItemContentLoaders } from '@/ui/loaders/ListItemContentLoader';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { FailureState } from '@/ui/states/FailureState';
import { useToast } from '@/ui/toasts/useToast';
import type { ShoppingList } from '../domain/listTypes';
import { ConvertedItems } from './ConvertedItems';
import { TransversalListToDkmListStepsConfirmUnavailableBottomSheet } from './TransversalListToDkmListStepsConfirmUnavailableBottomSheet';
import { useConfirmConversion } from './useConfirmConversion';
import { useConvertedItems } from './useConvertedItems';
import { useRoomOnDkmList } from './useRoomOnDkmList';

type Props = {
  list: ShoppingList;
  /** The customer knows that what is on the brand's list goes. */
  mayEmptyList?: boolean;
};

/** The last look at what a list becomes in the customer's store. */
export function TransversalListToDkmListStepsConfirm({ list, mayEmptyList }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { showToast } = useToast();
  const { performOnline } = useOfflineToast();
  const { showBottomSheet, closeBottomSheet, onBottomSheetClosed } = useBottomSheetActions();
  const { deleteTransversalConversionItem } = useDKMTransversalListConversionActions();

  const conversion = useConvertedItems({ listId: list.id });
  const { availableItems, unavailableItems, textItems } = conversion;
  // Unavailable items are left out, text items go along. The count on the button, the room needed
  // and the items converted all rest on this one array: 5 available, 2 text and 1 unavailable make
  // 7.
  const items = [...availableItems, ...textItems];
  const { hasRoom, askToEmptyList } = useRoomOnDkmList({ itemsAmount: items.length });
  const { convert, isConfirmLoading } = useConfirmConversion({ listId: list.id });

  // The question before it can stand for long.
  const move = useLatestCallback(async () => {
    // No result counts as nothing moved, so the checks below can rely on an array.
    const moved = (await performOnline({ onSuccess: () => convert({ items, hasRoom }) })) ?? [];
    // The customer may have left meanwhile.
    if (!navigation.isFocused()) return;
    // The message of a failure would stand behind it.
    closeBottomSheet();
    // Comes before the comparison of lengths, so that nothing moved is never taken for success.
    // The items stay as they are for another try.
    if (moved.length === 0) return;
    if (moved.length === items.length) {
      // Nobody comes back to what has moved.
      navigation.dispatch(
        StackActions.replace('DKM_TRANSVERSAL_LIST_TO_DKM_LIST_SUCCESS_SCREEN', { list }),
      );
      return;
    }
    // With 3 of 5 moved, those 3 leave the conversion, or they would be sent again at the next
    // confirmation. The other 2 are named in the message. They are found by comparing objects, so
    // convert has to return the very items it was given, not copies.
    for (const { id } of moved) deleteTransversalConversionItem({ listItemId: id });
    showToast({
      text: t('Global.Changes.Refused', {
        changes: nameSome(
          items.filter((item) => !moved.includes(item)).map(({ description }) => description),
        ),
      }),
      tracking: { topic: 'Some items were converted to dkm list items' },
    });
  });
  // Text items alone are enough for the question, though leavesOut is then false because nothing
  // is dropped. With neither kind there is nothing to ask and the move starts at once.
  function askToLeaveOut() {
    if (unavailableItems.length + textItems.length === 0) {
      void move();
      return;
    }
    showBottomSheet({
      component: (
        <TransversalListToDkmListStepsConfirmUnavailableBottomSheet
          leavesOut={unavailableItems.length > 0}
          onCancel={closeBottomSheet}
          onConfirmAsync={move}
        />
      ),
      props: { draggable: false },
    });
  }
  // Consent given earlier skips the first question but doesn't change hasRoom, which convert still
  // receives as it is. When both questions are due, the second is kept until the sheet of the
  // first has closed.
  function confirm() {
    if (hasRoom || mayEmptyList) askToLeaveOut();
    // Some products turned up only now.
    else askToEmptyList(() => onBottomSheetClosed(askToLeaveOut));
  }

  // The early returns have to stay below the hooks, which React needs to be called in the same
  // order at each render.
  if (conversion.isLoading) return <ListItemContentLoaders />;
  if (conversion.isError) return <FailureState onRetry={conversion.refetch} />;
  return (
    <View style={styles.page}>
      <ConvertedItems {...conversion} list={list} />
      <AddProductsFooter
        title={t('dkm:TransversalListToDKMList.Steps.Confirm.PrimaryButton.Label', {
          count: items.length,
        })}
        hasIcon={false}
        isDisabled={items.length === 0}
        isLoading={isConfirmLoading}
        onPress={() => performOnline({ onSuccess: confirm })}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
