import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PektoShopName, ServiceType } from '@/api/schema/enums';
import {
  isHomeDeliveryService,
  usePektoBasketContextDeliveryAddress,
  usePektoBasketContextHandoverPoint,
  usePektoBasketContextIsAmendingOrder,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import {
  type ContactDetail,
  getHandoverDetailsFromContactDetail,
} from '../address/getHandoverDetailsFromContactDetail';
import { usePektoGetContactDetails } from '../address/usePektoGetContactDetails';
import type { ChosenPoint } from '../point/selectPoint';
import type { UnavailableForPoint } from '../refusals';
import type { PointOfWindow } from '../windows/useSelectedHandoverWindow';
import { markPresent } from './markPresent';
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
  const { contactDetails: contacts, isLoading, hasFailed, refetch } = usePektoGetContactDetails();
  const goesTo = usePektoBasketContextDeliveryAddress();
  const contactDetails = isAmendingOrder ? markPresent(contacts, goesTo) : contacts;
  const { handleSelectHomeDelivery, isSelectingHandoverPoint } = useSelectHomeDelivery({
    handleUnavailableOrderItems,
  });

  const wasHomeDelivery = isHomeDeliveryService(pointOfBasket?.serviceType);
  // Whoever has moved can live where nobody brings anything: that is no point to follow to.
  const present = wasHomeDelivery
    ? contactDetails.find(({ isPrimary, serviceType }) => isPrimary && serviceType)
    : undefined;
  useFollowAddress(isAmendingOrder ? undefined : present, handleSelectHomeDelivery);

  const [choice, setChoice] = useState<{ address: ChosenPoint; after: FoundPoint | undefined }>();
  const nickname = choice?.after === foundPoint ? choice?.address.contactNickname : undefined;
  const contact = nickname
    ? contactDetails.find((each) => toPoint(each).contactNickname === nickname)
    : foundPoint
      ? undefined
      : present;
  // The address can have been changed since, to another town.
  const isNew = contact && (nickname || contact.defaultHandoverPointId !== pointOfBasket?.id);
  const address = isAmendingOrder && isNew ? toPoint(contact) : undefined;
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
      ? contactDetails.map((each) => ({ ...each, isPrimary: each === contact }))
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

function toPoint(contact: ContactDetail): ChosenPoint {
  const { contactNickname, handoverPointId, handoverPointName, handoverPointService, zipCode } =
    getHandoverDetailsFromContactDetail(contact);
  return { contactNickname, handoverPointId, handoverPointName, handoverPointService, zipCode };
}

/** Whoever changes the address that the groceries go to may live in the area of another point from then on. */
function useFollowAddress(
  contact: ContactDetail | undefined,
  selectHomeDelivery: (point: ChosenPoint) => void,
) {
  const before = useRef(contact);
  const follow = useEffectEvent((present: ContactDetail) => {
    const { nickName, defaultHandoverPointId } = before.current ?? present;
    before.current = present;
    if (present.nickName === nickName && present.defaultHandoverPointId !== defaultHandoverPointId)
      selectHomeDelivery(toPoint(present));
  });
  useEffect(() => {
    if (contact) follow(contact);
  }, [contact]);
}
