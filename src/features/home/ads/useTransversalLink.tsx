/*
 * Returns a function that takes a banner's product link to a shop. With the pekto flag on, a sheet
 * asks for the brand and its answer runs the same choose step that otherwise runs at once with
 * dkm. That step rebuilds the link for the brand and opens it.
 */
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  isDKMInMaintenanceMode,
  isPektoInMaintenanceMode,
} from '@/app/configuration/maintenanceModes';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { openUrl } from '@/app/links/openUrl';
import { CollectionPicker } from '@/features/products';
import { STORE_TYPE_LABELS } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { type AdBrand, getProductsLink } from './advertisedProducts';

/** Opens the products that a banner advertises, in the shop that the customer picks. */
export function useTransversalLink() {
  const hasWebShop = useFeatureFlag('pekto');
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  return (link: string) => {
    const choose = (brand: AdBrand) => {
      const productsLink = getProductsLink(link, brand);
      // A link without parameters names no products, so there is nothing to open in either shop.
      if (!productsLink) return;
      // Only the flag's branch opened a sheet, so only then is there one to close before leaving.
      if (hasWebShop) closeBottomSheet();
      // It holds its escapes already.
      void openUrl(productsLink, {});
    };
    if (hasWebShop) showBottomSheet({ component: <BrandPicker onChoose={choose} /> });
    else choose('dkm');
  };
}

/**
 * A shop in maintenance stays visible but can't be picked. Both modes are read here, within the
 * sheet, not by the hook that opens it.
 */
function BrandPicker({ onChoose }: { onChoose: (brand: AdBrand) => void }) {
  const { t } = useTranslation();
  const isHarvelClosed = useRemoteConfig(isDKMInMaintenanceMode);
  const isPikwellClosed = useRemoteConfig(isPektoInMaintenanceMode);
  return (
    <CollectionPicker>
      <CollectionPicker.Header
        title={t('GlobalComponents.MediaSellingBanner.TransversalProducts.BottomSheet.Title')}
      />
      <CollectionPicker.Item
        bottomDivider
        title={t(STORE_TYPE_LABELS[StoreType.Harvel]!)}
        icon="ShopHarvel"
        disabled={isHarvelClosed}
        onPress={() => onChoose('dkm')}
      />
      <CollectionPicker.Item
        bottomDivider
        title={t(STORE_TYPE_LABELS[StoreType.Pikwell]!)}
        icon="ShopPikwell"
        disabled={isPikwellClosed}
        onPress={() => onChoose('pekto')}
      />
    </CollectionPicker>
  );
}
