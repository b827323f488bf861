import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { type ContactNickName, PektoShopName } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import {
  usePektoBasketContext,
  usePektoBasketContextIsDefined,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Foot } from '@/ui/bars/Foot';
import { Button } from '@/ui/buttons/Button';
import { FailureState } from '@/ui/states/FailureState';
import {
  type ContactDetail,
  getHandoverDetailsFromContactDetail,
  YELTO_ADDRESS,
} from '../address/getHandoverDetailsFromContactDetail';
import { PektoSelectHomeDeliveryAddress } from '../address/PektoSelectHomeDeliveryAddress';
import { findBanner } from '../banners/findBanner';
import { PektoHandoverContextHomeDeliveryBanner } from '../banners/PektoHandoverContextHomeDeliveryBanner';
import { usePektoLandingPageHomeDelivery } from '../banners/usePektoLandingPageHomeDelivery';
import { PektoSelectHandoverPoint } from '../picker/PektoSelectHandoverPoint';
import {
  type CostActionsProps,
  PektoSelectHandoverWindow,
} from '../picker/PektoSelectHandoverWindow';
import type { UnavailableForPoint } from '../refusals';
import type { HandoverWindow, TimeSlot } from '../windows/chosenWindow';
import {
  type PointOfWindow,
  useSelectedHandoverWindow,
} from '../windows/useSelectedHandoverWindow';
import { DELIVERY, HandoverKindControl, PICK_UP } from './HandoverKindControl';
import { type FoundPoint, useSelectedHandoverPoint } from './useSelectedHandoverPoint';

/** What was chosen when the customer confirms. */
export type HandoverChoice = {
  selectedHandoverWindow: HandoverWindow | undefined;
  selectedTimeSlot: TimeSlot | null;
  selectedHandoverPoint: PointOfWindow | null | undefined;
  selectedZipCode: string | undefined;
  /** Only where the postal code doesn't tell which of the customer's addresses it is. */
  selectedContactNickname: ContactNickName | undefined;
};

type PektoHandoverContextProps = CostActionsProps & {
  /** Reserves the time, or remembers it: that is up to the screen. */
  handleSelectTimeslot: (choice: HandoverChoice) => void;
  handleUnavailableOrderItems: (details: UnavailableForPoint) => void;
  onAddPrimaryAddress: () => void;
  onNavigateToAlternativeAddressScreen: () => void;
  onPressHandoverPoint: () => void;
  foundPoint?: FoundPoint;
  /** Keeps the button away from the lower edge of the device. */
  isModal?: boolean;
  /** Otherwise a time has to be chosen first. */
  isPrimaryButtonDisabled?: boolean;
  isPrimaryButtonLoading?: boolean;
  scrollToTimeSlots?: boolean;
  selectHOPHeaderTitle?: string;
  selectHOWHeaderTitle?: string;
};

/** How, where and when the groceries are handed over. */
export function PektoHandoverContext({
  handleSelectTimeslot,
  handleUnavailableOrderItems,
  onAddPrimaryAddress,
  onNavigateToAlternativeAddressScreen,
  onPressHandoverPoint,
  foundPoint,
  isModal = false,
  isPrimaryButtonDisabled,
  isPrimaryButtonLoading = false,
  scrollToTimeSlots = false,
  selectHOPHeaderTitle,
  selectHOWHeaderTitle,
  ...costActions
}: PektoHandoverContextProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const hasHomeDelivery = useFeatureFlag('pektoHomeDelivery');
  const basketContext = usePektoBasketContext();
  const isContextKnown = usePektoBasketContextIsDefined() !== undefined;
  const shopName = usePektoBasketContextShopName();
  const banners = usePektoLandingPageHomeDelivery().data;
  const point = useSelectedHandoverPoint({ foundPoint, handleUnavailableOrderItems });
  const { homeDeliveryAddresses, isHomeDeliverySelected, selectedHandoverPoint } = point;

  const address = homeDeliveryAddresses.find(({ isPrimary }) => isPrimary);
  const selectedZipCode = address?.address?.zipCode ?? undefined;
  const selection = useSelectedHandoverWindow({ selectedHandoverPoint, selectedZipCode });
  const { selectedHandoverWindow, selectedTimeSlot } = selection;

  const [chosenSegment, setChosenSegment] = useState<number>();
  const selectedSegment = isHomeDeliverySelected ? DELIVERY : PICK_UP;
  const segment = hasHomeDelivery ? (chosenSegment ?? selectedSegment) : PICK_UP;
  const isUndeliverable = shopName === PektoShopName.Tervbe || (address && !address.serviceType);
  const showsWindows = segment === selectedSegment && !(segment === DELIVERY && isUndeliverable);
  const isBusy =
    basketContext.isLoading ||
    selection.isLoadingHandoverWindows ||
    point.isLoadingHomeDeliveryAddresses ||
    point.isSelectingHandoverPoint;

  const { isEligibleForHomeDelivery: isEligible } = getHandoverDetailsFromContactDetail(
    homeDeliveryAddresses.find(({ nickName }) => nickName === YELTO_ADDRESS),
  );
  const banner =
    segment === DELIVERY && !point.hasFailedHomeDeliveryAddresses
      ? findBanner(banners, {
          isEligible,
          serviceType: showsWindows ? selectedHandoverPoint?.serviceType : undefined,
        })
      : undefined;
  const bannerElement = (
    <PektoHandoverContextHomeDeliveryBanner banner={banner} isLoading={isBusy} />
  );

  const { scrollView, measureAbove, leaveAlone } = useScrollToTimes(
    scrollToTimeSlots && showsWindows && !isBusy,
  );
  const hasNoTimes = showsWindows && selectedHandoverWindow?.timeSlots?.length === 0;

  // Who has chosen a point would read that there is none.
  if (!isContextKnown && !basketContext.isLoading)
    return <FailureState onRetry={basketContext.refetch} />;
  return (
    // A browser's scroll view would keep the touch to itself.
    <View onStartShouldSetResponderCapture={leaveAlone} style={styles.screen}>
      <ScrollView
        ref={scrollView}
        bounces={false}
        style={styles.page}
        contentContainerStyle={COLUMN}
      >
        <View onLayout={({ nativeEvent }) => measureAbove(nativeEvent.layout.height)}>
          {hasHomeDelivery && <HandoverKindControl segment={segment} onChange={setChosenSegment} />}
          {segment === PICK_UP ? (
            <PektoSelectHandoverPoint
              id={selectedHandoverPoint?.id}
              name={selectedHandoverPoint?.name}
              onPress={onPressHandoverPoint}
              headerTitle={selectHOPHeaderTitle}
              isHomeDeliverySelectable={hasHomeDelivery && point.isHomeDeliverySelectable}
              isHomeDeliverySelected={isHomeDeliverySelected}
              isLoading={basketContext.isLoading}
            />
          ) : point.hasFailedHomeDeliveryAddresses ? (
            <View style={styles.failure}>
              <FailureState onRetry={point.refetchHomeDeliveryAddresses} />
            </View>
          ) : (
            <PektoSelectHomeDeliveryAddress
              contactDetails={homeDeliveryAddresses}
              isHomeDeliverySelected={isHomeDeliverySelected}
              isLoading={basketContext.isLoading || point.isLoadingHomeDeliveryAddresses}
              onSelect={point.handleSelectHomeDeliveryAddress}
              onAddPrimaryAddress={onAddPrimaryAddress}
              onNavigateToAlternativeAddressScreen={onNavigateToAlternativeAddressScreen}
            />
          )}
          {!isEligible && bannerElement}
        </View>
        {showsWindows && (
          <PektoSelectHandoverWindow
            {...costActions}
            selection={selection}
            headerTitle={selectHOWHeaderTitle}
            isLoading={isBusy}
          />
        )}
        {isEligible && bannerElement}
      </ScrollView>
      {!isBusy && !hasNoTimes && (
        <Foot isAboveTabs={!isModal}>
          <Button.Primary
            title={t('pekto:HandoverWindows.TimeSlots.ReserveTimeSlot.Button')}
            testID={makeTestID('confirmTimeslotButton')}
            // What isn't on the screen can't be confirmed. Where there are no tabs, a delivery stays one.
            disabled={
              (hasHomeDelivery && segment !== selectedSegment) ||
              (isPrimaryButtonDisabled ?? (!selectedTimeSlot || !showsWindows))
            }
            loading={isPrimaryButtonLoading || basketContext.isRefetching}
            onPress={() =>
              handleSelectTimeslot({
                selectedHandoverWindow,
                selectedTimeSlot,
                selectedHandoverPoint,
                selectedZipCode,
                selectedContactNickname: findNicknameIfNeeded(address, homeDeliveryAddresses),
              })
            }
          />
        </Foot>
      )}
    </View>
  );
}

const findNicknameIfNeeded = (
  address: ContactDetail | undefined,
  all: readonly ContactDetail[],
): ContactNickName | undefined =>
  address && all.some((other) => other !== address && isSameTown(other, address))
    ? getHandoverDetailsFromContactDetail(address).contactNickname
    : undefined;

const isSameTown = (one: ContactDetail, other: ContactDetail) =>
  one.address?.zipCode === other.address?.zipCode;

/** Brings the times to the top, also when what is above them grows later, until the customer touches the page. */
function useScrollToTimes(isWanted: boolean) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const isTouched = useRef(false);
  const [heightAbove, measureAbove] = useState(0);
  useEffect(() => {
    if (isWanted && heightAbove > 0 && !isTouched.current)
      scrollView.current?.scrollTo({ y: heightAbove });
  }, [heightAbove, isWanted]);
  const leaveAlone = () => {
    isTouched.current = true;
    return false;
  };
  return { scrollView, measureAbove, leaveAlone };
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
  page: { flex: 1 },
  failure: { paddingVertical: spacing.l },
}));
