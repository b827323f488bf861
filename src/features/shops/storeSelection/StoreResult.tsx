/*
 * Shows the outcome of a store choice and decides where the customer goes from here. The state of
 * the brand's list picks the buttons: after a failure there is only one that leaves, otherwise one
 * that completes the choice and one that goes back to pick another store. Completing ends the
 * onboarding, runs the action the brand was holding and then closes the choice if this page is
 * still in front.
 */
import { makeTestID } from '@/app/testing/testId';
import type { ListedPlace } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { ImageCTAModal } from '@/ui/media/ImageCTAModal';
import type { Brand } from '../brand';
import { ChosenStore } from './ChosenStore';
import { ListBanner } from './ListBanner';
import { useRequiredList } from './useRequiredList';
import { useStoreNavigation } from './useStoreNavigation';

/** The store is chosen; the brand's list is made meanwhile. */
export function StoreResult({ brand, place }: { brand: Brand; place: ListedPlace }) {
  const { t } = useTranslation();
  const { goBack, leave, isInFront } = useStoreNavigation(brand);
  const { name, heldAction, holdAction, completeOnboarding, preferredStore } = brand;
  // A brand that has a listId is never creating, so its button works at once. Otherwise the button
  // stays disabled until there is a list or the attempt has failed.
  const list = useRequiredList(brand);
  const hasFailed = list.status === 'failed';

  // The held action was read from the brand during this render, so clearing it first doesn't lose
  // it. Clearing it afterwards would wipe out whatever the action itself might hold.
  function complete() {
    // The server has refused it: without a store the shop would send its customer back to the beginning.
    if (!preferredStore.hasPreferredStore) brand.changePreferredStore(place);
    completeOnboarding();
    holdAction(null);
    heldAction?.();
    // It may have led elsewhere, which closes this page as well.
    if (isInFront()) leave();
  }
  return (
    <ImageCTAModal
      image={brand.image}
      title={
        place.isActive === false
          ? t('Global.Places.TempClosed')
          : t(`${name}:Onboarding.PreferredStoreAndList.Result.Title`)
      }
      actionButtonProps={
        hasFailed
          ? undefined
          : {
              label: t('dkm:Onboarding.PreferredStoreAndList.Result.PrimaryButton.Success'),
              testID: makeTestID('onboardingShopResultActionButton'),
              disabled: list.isCreating,
              onPress: complete,
            }
      }
      cancelButtonProps={
        hasFailed
          ? {
              label: t('dkm:Onboarding.PreferredStoreAndList.Result.TertiaryButton.Fail'),
              testID: makeTestID('dismissButton'),
              onPress: leave,
            }
          : {
              label: t('dkm:Onboarding.PreferredStoreAndList.Result.TertiaryButton.Success'),
              testID: makeTestID('onboardingShopResultCancelButton'),
              onPress: goBack,
            }
      }
    >
      <ChosenStore brand={brand} place={place} />
      <ListBanner name={name} {...list} />
    </ImageCTAModal>
  );
}
