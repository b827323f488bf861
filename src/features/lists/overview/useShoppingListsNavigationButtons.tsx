import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavButtons } from '@/navigation/header/useNavHeader';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useCreateTransversalList } from '../sheets/useCreateTransversalList';
import { type CollectionKind, CreateCollectionPicker } from './CreateCollectionPicker';

/** The plus of the overview: asks what kind of list it shall be. */
export function useShoppingListsNavigationButtons(): void {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const createTransversalList = useCreateTransversalList();

  const choose = useLatestCallback((kind: CollectionKind) => {
    if (kind === 'transversal') {
      createTransversalList((listId) => {
        closeBottomSheet();
        navigation.navigate('TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN', { listId });
      });
      return;
    }
    closeBottomSheet();
    if (kind === 'dkm') navigation.navigate('DKM_SHOPPING_LIST_ITEMS_SCREEN');
    if (kind === 'rilo') navigation.navigate('RILO_SHOPPING_LIST_ITEMS_SCREEN');
    if (kind === 'pekto') navigation.navigate('PEKTO_NAVIGATOR');
  });

  useNavButtons(
    useMemo(
      () => [
        {
          icon: 'FunctionalPlus',
          accessibilityLabel: t('accessibility:navButtons.createList'),
          testID: makeTestID('optionsNavButtonPlus'),
          action: () =>
            showBottomSheet({
              component: <CreateCollectionPicker onPress={choose} />,
              props: { withHandle: false },
            }),
        },
      ],
      [choose, showBottomSheet, t],
    ),
  );
}
