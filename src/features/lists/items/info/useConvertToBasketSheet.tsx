import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { DKMConvertToPektoBasketSheet } from './DKMConvertToPektoBasketSheet';

/** What the sheet shows, tied to the screen that asks for it: a sheet itself stands above all screens. */
export function useConvertToBasketSheet(listId?: string) {
  const navigation = useNavigation();
  const { closeBottomSheet } = useBottomSheetActions();
  return useMemo(
    () => (
      <DKMConvertToPektoBasketSheet
        onProceed={() => {
          if (!listId) return;
          closeBottomSheet();
          navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_SHOPPING_LIST_TO_BASKET_NAVIGATOR',
            params: { screen: 'SHOPPING_LIST_TO_BASKET_STEPS_SCREEN', params: { listId } },
          });
        }}
        onPressMoreInfo={() => {
          closeBottomSheet();
          navigation.navigate('DKM_CONVERT_TO_PEKTO_BASKET_INFO_SCREEN');
        }}
      />
    ),
    [closeBottomSheet, listId, navigation],
  );
}
