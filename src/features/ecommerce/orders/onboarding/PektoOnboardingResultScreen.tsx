/*
 * Shows the point just picked while its selection may still be running, and asks the customer to
 * confirm it. The place comes from the route parameters, so it can be drawn at once; the basket
 * context tells later whether the selection held. Confirming marks the onboarding as completed and
 * closes it, while the other button and a refusal both lead back to the previous screen.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { getStoreLogoIcon, PlaceListItem } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { imagePektoOnboardingSelection } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ImageCTAModal } from '@/ui/media/ImageCTAModal';
import { useIsSelectingHandoverPoint } from '../handover/point/usePektoSelectHandoverPoint';
import { usePektoOnboardingCompleted } from '../state/accessors';
import { useHandoverPointId } from './useHandoverPointId';

/** The point that was chosen, and whether it is the right one. */
export function PektoOnboardingResultScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { place } = useRoute<RouteProp<RouteParameters, 'PEKTO_ONBOARDING_RESULT_SCREEN'>>().params;
  const { setIsPektoOnboardingCompleted } = usePektoOnboardingCompleted();

  // "Ready to shop?" would be wrong after a refusal, which a toast explains.
  const isSelecting = useIsSelectingHandoverPoint();
  // Undefined while the context isn't known, and an empty string for a customer without a point.
  const pointId = useHandoverPointId();
  // Say 12 was picked and the context still holds 7. While selecting this is false; if the
  // selection ends and 7 is still there, it is true; if 12 has arrived, it is false. An unknown
  // point doesn't count as a refusal, but an empty one does.
  const isRefused = pointId !== undefined && pointId !== place.branchId && !isSelecting;
  // Navigating changes state outside this component, so it waits for an effect and doesn't happen
  // during render.
  useEffect(() => {
    if (isRefused) navigation.goBack();
  }, [isRefused, navigation]);

  const openStore = () =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_DKM_STORE_NAVIGATOR',
      params: {
        screen: 'DKM_STORE_DETAIL_SCREEN',
        params: { placeId: place.placeId, commercialName: place.commercialName ?? undefined },
      },
    });
  return (
    <ImageCTAModal
      image={imagePektoOnboardingSelection}
      title={
        place.isActive
          ? t('pekto:Onboarding.HandoverPointAndList.Result.Title')
          : t('Global.Places.TempClosed')
      }
      actionButtonProps={{
        label: t('pekto:Onboarding.HandoverPointAndList.Result.PrimaryButton.Success'),
        testID: makeTestID('completeOnboardingButton'),
        // The flag is what usePektoOnboarding waits for before it runs a held action, so it is set
        // before leaving.
        onPress: () => {
          setIsPektoOnboardingCompleted(true);
          // Goes back on the parent navigator, which leaves the onboarding as a whole. A plain
          // goBack would return to the list of points.
          navigation.getParent()?.goBack();
        },
      }}
      cancelButtonProps={{
        label: t('pekto:Onboarding.HandoverPointAndList.Result.TertiaryButton.Success'),
        testID: makeTestID('backToStoreSelectionButton'),
        // Goes one screen back, to choose another point. The completed flag is left alone.
        onPress: () => navigation.goBack(),
      }}
    >
      <View style={styles.frame}>
        <PlaceListItem
          storeLogo={getStoreLogoIcon(StoreType.Pikwell, 'freeform')}
          storeLogoColor={theme.colors.colorPrimary500}
          storeName={place.commercialName}
          address={place.address}
          isActive={place.isActive}
          subtitle={place.isActive ? undefined : t('pekto:HandoverPoints.PlaceListItem.TempClosed')}
          topDivider={false}
          bottomDivider={false}
          onPress={openStore}
        />
      </View>
    </ImageCTAModal>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  frame: {
    overflow: 'hidden',
    marginTop: spacing.s,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.l,
  },
}));
