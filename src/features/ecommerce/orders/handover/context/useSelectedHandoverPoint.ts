import { useState } from 'react';
import { PektoShopName, ServiceType } from '@/api/schema/enums';
import {
  isHomeDeliveryService,
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextIsAmendingOrder,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import { getHandoverDetailsFromContactDetail } from '../address/getHandoverDetailsFromContactDetail';
import { usePektoGetContactDetails } from '../address/usePektoGetContactDetails';
import type { ChosenPoint } from '../point/selectPoint';
import type { UnavailableForPoint } from '../refusals';
import type { PointOfWindow } from '../windows/useSelectedHandoverWindow';
import { useSelectHomeDelivery } from './useSelectHomeDelivery';

/** A pick-up point that was found for an order being changed. A new record is a new choice. */
export type FoundPoint = { id: string; name: string };

type Options = {
  foundPoint?: FoundPoint;
  handleUnavailableOrderItems: (details: UnavailableForPoint) => void;
};

/**
 * Where the groceries are handed over. For a new basket a choice counts at once. That for an order being changed stays
 * here until its time is confirmed.
 */
export function useSelectedHandoverPoint({ foundPoint, handleUnavailableOrderItems }: Options) {
  const pointOfBasket = usePektoBasketContextHandoverPoint();
  const isAmendingOrder = usePektoBasketContextIsAmendingOrder() ?? false;
  const shopName = usePektoBasketContextShopName();
  const { contactDetails, isLoading, hasFailed, refetch } = usePektoGetContactDetails();
  const { handleSelectHomeDelivery, isSelectingHandoverPoint } = useSelectHomeDelivery({
    handleUnavailableOrderItems,
  });

  const [choice, setChoice] = useState<{ address: ChosenPoint; after: FoundPoint | undefined }>();
  const address = isAmendingOrder && choice?.after === foundPoint ? choice?.address : undefined;
  const selectedHandoverPoint: PointOfWindow | null | undefined = address
    ? {
        id: address.handoverPointId,
        name: address.handoverPointName,
        serviceType: address.handoverPointService,
      }
    : isAmendingOrder && foundPoint
      ? { ...foundPoint, serviceType: ServiceType.Collect }
      : pointOfBasket;

  return {
    handleSelectHomeDeliveryAddress: (chosen: ChosenPoint) =>
      isAmendingOrder
        ? setChoice({ address: chosen, after: foundPoint })
        : handleSelectHomeDelivery(chosen),
    homeDeliveryAddresses: address
      ? contactDetails.map((contact) => ({
          ...contact,
          isPrimary:
            getHandoverDetailsFromContactDetail(contact).contactNickname ===
            address.contactNickname,
        }))
      : contactDetails,
    isHomeDeliverySelectable: contactDetails.length > 0 && shopName !== PektoShopName.Tervbe,
    isHomeDeliverySelected: isHomeDeliveryService(selectedHandoverPoint?.serviceType),
    isLoadingHomeDeliveryAddresses: isLoading,
    hasFailedHomeDeliveryAddresses: hasFailed,
    refetchHomeDeliveryAddresses: refetch,
    isSelectingHandoverPoint,
    selectedHandoverPoint,
  };
}
