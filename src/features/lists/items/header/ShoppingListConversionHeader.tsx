import type { ReactNode } from 'react';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { isPektoInMaintenanceMode } from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import {
  trackConvertToPektoBasketPopupCloseEvent,
  trackConvertToPektoBasketPopupImpressionEvent,
} from '../../analytics/trackBasketHint';
import type { ListBrand } from '../storeList/listBrands';
import { HeaderListSelector, type HeaderOption } from './HeaderListSelector';

export type ConversionHeaderProps = {
  brand: ListBrand;
  preferredStoreName?: string;
  onPressChangeStore: () => void;
  /** Says what to know before the list becomes a basket. */
  conversionBottomSheet?: ReactNode;
};

/** Whose store the list is for, and the way to order it instead. */
export function ShoppingListConversionHeader({
  brand,
  preferredStoreName,
  onPressChangeStore,
  conversionBottomSheet,
  listContainsItems,
}: ConversionHeaderProps & { listContainsItems: boolean }) {
  const { t } = useTranslation();
  const { showBottomSheet } = useBottomSheetActions();
  const { performOnline } = useOfflineToast();
  const hasPekto = useFeatureFlag('pekto');
  const isPektoClosed = useRemoteConfig(isPektoInMaintenanceMode);
  if (!preferredStoreName) return null;

  function showConversion() {
    if (!conversionBottomSheet) return;
    showBottomSheet({
      component: conversionBottomSheet,
      props: { draggable: false, onOverlayPress: trackConvertToPektoBasketPopupCloseEvent },
    });
    trackConvertToPektoBasketPopupImpressionEvent();
  }

  const options: HeaderOption[] = [
    {
      title: preferredStoreName,
      icon: getStoreLogoIcon(brand.storeType, 'freeform'),
      onPress: onPressChangeStore,
    },
  ];
  if (hasPekto && !isPektoClosed && brand.storeType === StoreType.Harvel) {
    options.push({
      title: t('ShoppingList.Dkm.Header.OrderOnPekto.Title'),
      icon: listContainsItems ? 'ShopPikwell' : 'LogoFreeFormPektoDisabled',
      onPress: () => performOnline({ onSuccess: showConversion }),
      disabled: !listContainsItems,
    });
  }
  return <HeaderListSelector options={options} />;
}
