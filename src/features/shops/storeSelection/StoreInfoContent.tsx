/*
 * Stands between what a customer wanted to do and the store it needs: first the brand's carousel
 * while it is due, then a modal about choosing a store. The wish waits as an action held by the
 * brand. Once store, list and carousel are settled and the screen has focus, the action is dropped
 * from the brand and run; cancelling or closing drops it without running it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { ImageCTAModal } from '@/ui/media/ImageCTAModal';
import type { Brand } from '../brand';
import { BrandCarousel } from './BrandCarousel';
import { ChosenStore } from './ChosenStore';
import { useStoreNavigation } from './useStoreNavigation';

type Props = {
  brand: Brand;
  onActionButtonPressed: () => void;
  /** In place of going back. */
  onClose?: () => void;
};

/** Invites the customer to choose a store, or tells them that theirs is closed. */
export function StoreInfoContent({ brand, onActionButtonPressed, onClose }: Props) {
  const { t } = useTranslation();
  const { goBack, leave } = useStoreNavigation(brand);
  const { name, preferredStore, listId, carousel, heldAction, holdAction } = brand;
  const { preferredStorePlace: place, hasPreferredStore, isLoading } = preferredStore;
  // Both flags are false while isActive is null or there is no place. The held action then keeps
  // waiting, and the modal shows the plain invitation.
  const isOpen = place?.isActive === true;
  const isClosed = place?.isActive === false;

  // All that was missing has come in the meantime: on to what the customer wanted to do. Not from under the finder,
  // where the choice ends with a page of its own.
  const isReady =
    useIsFocused() &&
    hasPreferredStore &&
    !isLoading &&
    Boolean(listId) &&
    isOpen &&
    !carousel.isDue;
  // An effect event reads the latest held action without being a dependency, so the effect below
  // runs when isReady changes and not whenever the brand object does.
  const goOn = useEffectEvent(() => {
    if (!heldAction) return;
    // The order matters: going back first can't undo a navigation that the action makes, and
    // clearing the hold before the call can't wipe something that the action holds anew.
    goBack();
    holdAction(null);
    heldAction();
  });
  useEffect(() => {
    if (isReady) goOn();
  }, [isReady]);

  const track = (answer: 'confirm' | 'cancel' | 'close') =>
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: `click: ${name} store selection onboarding ${answer}`,
    });
  // Returns a handler, so that both ways out measure the answer, drop the held action and only
  // then close.
  const giveUp = (answer: 'cancel' | 'close', close: () => void) => () => {
    track(answer);
    holdAction(null);
    close();
  };

  // Stands below the hooks, which have to run on every render. Without onClose the carousel falls
  // back to its own way back.
  if (carousel.isDue) return <BrandCarousel brand={brand} onBack={onClose} />;
  // Close and cancel differ only without onClose: close then goes back in any case, while cancel
  // calls leave if the store is open and goes back if it is closed, unknown or missing.
  return (
    <ImageCTAModal
      hasCloseButton
      image={brand.image}
      title={t(
        isClosed
          ? `${name}:Stores.StoreFinder.PlaceListItem.TempClosed`
          : `${name}:Onboarding.PreferredStoreAndList.Start.Title`,
      )}
      subTitle={
        isClosed
          ? t(`${name}:Stores.StoreFinder.StoreClosure.BodyCopy`, {
              shop: place.commercialName ?? '',
            })
          : t(`${name}:Onboarding.PreferredStoreAndList.Start.Body`)
      }
      closeButtonCallback={giveUp('close', onClose ?? goBack)}
      actionButtonProps={{
        label: t(`${name}:Onboarding.PreferredStoreAndList.Start.PrimaryButton`),
        testID: makeTestID(`${name}OnboardingActionButton`),
        onPress() {
          track('confirm');
          onActionButtonPressed();
        },
      }}
      cancelButtonProps={{
        label: t(`${name}:Onboarding.PreferredStoreAndList.Start.TertiaryButton`),
        testID: makeTestID(`${name}OnboardingCancelButton`),
        onPress: giveUp('cancel', onClose ?? (isOpen ? leave : goBack)),
      }}
    >
      {place && !isLoading && <ChosenStore brand={brand} place={place} />}
    </ImageCTAModal>
  );
}
