/*
 * Puts a question to the server between the tap on a store and its acceptance. Each checked tap
 * ends in one of three ways: an error with a retry, an alert that the store is closed, or
 * onChosen. The ref lastId is shared by all calls and decides whose answer still counts, while
 * checkedId tells the caller which store is being checked.
 */
import { useEffect, useRef, useState } from 'react';
import { MessageType } from '@/api/schema/enums';
import { useSetUserError } from '@/app/store/useUserError';
import { getStoreMessage, type ListedPlace, type Place, useFreshPlace } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';
import type { Brand } from '../brand';

type Options = { brand: Brand; onChosen: (place: ListedPlace) => void };

/** Lists can be a day old, so the server is asked about each store that is chosen. A closed one is refused. */
export function useCheckedChoice({ brand: { name }, onChosen }: Options) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const setUserError = useSetUserError();
  const fetchPlace = useFreshPlace();
  const [checkedId, setCheckedId] = useState<string>();
  // Only the last tap counts, and only while the list is there.
  const lastId = useRef<string>(undefined);
  // With the id gone, an answer that comes after unmounting fails the comparison in choose, so it
  // can neither show an alert nor choose a store.
  useEffect(() => () => void (lastId.current = undefined), []);

  async function choose(place: ListedPlace) {
    const { placeId } = place;
    // A second tap during the check is ignored. Once the check has ended the id is cleared, and
    // the same store can be chosen again.
    if (lastId.current === placeId) return;
    lastId.current = placeId;
    setCheckedId(placeId);
    let error: unknown;
    // A failure becomes null and its reason is kept, so that a rejected request and an empty
    // answer take the same path below.
    const fresh = await fetchPlace(placeId).catch((failure: unknown) => {
      error = failure;
      return null;
    });
    // An outdated answer must also leave checkedId alone, which by now belongs to the later store.
    if (lastId.current !== placeId) return;
    // Cleared before the outcome is handled: otherwise the retry, which calls choose with the same
    // place, would be stopped by the first check.
    lastId.current = undefined;
    setCheckedId(undefined);
    // The tapped place is passed on, not the fresh one, which serves only for the check and the
    // alert.
    if (!fresh) setUserError({ error, retryAction: () => void choose(place) });
    else if (isClosed(fresh)) refuse(fresh);
    else onChosen(place);
  }

  // The server's own words come first. With || an empty text also gives way to the translation.
  function refuse(place: Place) {
    const message = getClosure(place);
    showAlert({
      icon: 'error',
      title:
        message?.messageType?.description || t(`${name}:Stores.StoreFinder.StoreClosure.Title`),
      description:
        message?.messageText ||
        t(`${name}:Stores.StoreFinder.StoreClosure.BodyCopy`, { shop: place.commercialName ?? '' }),
      buttons: [{ text: t(`${name}:ChooseStore.TertiaryButton`), style: 'primary' }],
      tracking: { topic: name === 'dkm' ? 'Dkm: store closed' : 'rilo: store closed' },
    });
  }
  return { choose, checkedId };
}

const getClosure = ({ messages }: Place) => getStoreMessage(MessageType.TemporaryClosure, messages);
/**
 * Either sign is enough: an active store with a closure message is closed, and so is an inactive
 * one without a message.
 */
const isClosed = (place: Place) => !place.isActive || getClosure(place) !== undefined;
