import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useCameraPermission } from '@/app/device/useCameraPermission';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { ProductSearchButton } from '@/ui/search/ProductSearchButton';

type PektoShopSearchbarProps = {
  isBarcodeScanningAllowed?: boolean;
  showPromotionsOnly?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The way to the web shop's search, and to its scanner. */
export const PektoShopSearchbar = memo(function PektoShopSearchbar({
  isBarcodeScanningAllowed = true,
  showPromotionsOnly = false,
  containerStyle,
}: PektoShopSearchbarProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { validateCameraPermission } = useCameraPermission();

  const openScanner = async () => {
    const permission = await validateCameraPermission().catch(() => 'denied');
    showOutcome(() =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PEKTO_BARCODE_NAVIGATOR',
        params: {
          screen:
            permission === 'granted'
              ? 'PEKTO_PRODUCT_SEARCH_BY_BARCODE_SCREEN'
              : 'PEKTO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN',
        },
      }),
    );
  };
  return (
    <View style={containerStyle}>
      <ProductSearchButton
        placeholder={t('pekto:Home.Search.Input.Placeholder')}
        onPress={() => navigation.navigate('PEKTO_PRODUCT_SEARCH_SCREEN', { showPromotionsOnly })}
        isBarcodeScanningAllowed={isBarcodeScanningAllowed}
        onPressBarcodeScan={() => void openScanner()}
        accessibilityLabelScan={t('accessibility:Shops.Pekto.Home.BarcodeScan.AccessibilityLabel')}
        accessibilityHintScan={t('accessibility:Shops.Pekto.Home.BarcodeScan.AccessibilityHint')}
        testIDBarcodeScan={makeTestID('openBarcodeScannerButton')}
      />
    </View>
  );
});
