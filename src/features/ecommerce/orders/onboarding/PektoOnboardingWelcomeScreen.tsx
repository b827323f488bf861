/*
 * Offers pick-up and, behind a feature flag, home delivery as the two ways to start. Pick-up goes
 * on to the list of points, where the choice is made. Home delivery is selected right here with
 * the address from the contact details, after which the screen is left. That option loads its own
 * data, so pick-up can be chosen while the address is still loading or has failed.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import { toTitleCase } from '@/app/text/casing';
import { useTranslation } from '@/i18n/useTranslation';
import { imagePektoOnboardingSelection } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItemContentLoader } from '@/ui/loaders/ListItemContentLoader';
import { ImageCTAModal } from '@/ui/media/ImageCTAModal';
import {
  getHandoverDetailsFromContactDetail,
  YELTO_ADDRESS,
} from '../handover/address/getHandoverDetailsFromContactDetail';
import { usePektoGetContactDetails } from '../handover/address/usePektoGetContactDetails';
import { usePektoSelectHandoverPoint } from '../handover/point/usePektoSelectHandoverPoint';
import { HandoverOption } from './HandoverOption';

/** Fetched at a point, or brought home. */
export function PektoOnboardingWelcomeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // With the flag off the home delivery option isn't mounted, so its request for contact details
  // isn't made from here either.
  const hasHomeDelivery = useFeatureFlag('pektoHomeDelivery');
  const leave = () => navigation.goBack();
  return (
    <ImageCTAModal
      hasCloseButton
      image={imagePektoOnboardingSelection}
      title={t('pekto:Onboarding.HandoverPointAndList.Welcome.Title')}
      cancelButtonProps={{
        label: t('pekto:Onboarding.HandoverPointAndList.Start.TertiaryButton'),
        onPress: leave,
        testID: makeTestID('cancelButton'),
      }}
    >
      <View style={styles.options}>
        <HandoverOption
          icon="FunctionalShops"
          title={t('pekto:Onboarding.HandoverPointAndList.Welcome.Pickup.Title')}
          subtitle={t('pekto:Onboarding.HandoverPointAndList.Welcome.Pickup.Subtitle')}
          testID={makeTestID('selectHandoverpoint')}
          onPress={() => navigation.navigate('PEKTO_ONBOARDING_HOPFINDER_SCREEN')}
        />
        {hasHomeDelivery && <HomeDeliveryOption onSelected={leave} />}
      </View>
    </ImageCTAModal>
  );
}

/** To the address of the customer's profile. */
function HomeDeliveryOption({ onSelected }: { onSelected: () => void }) {
  const { t } = useTranslation();
  // Loading, failure and a missing address are kept apart: a placeholder, an option that tries
  // again, and a disabled option with a warning.
  const { contactDetails, isLoading, hasFailed, refetch } = usePektoGetContactDetails();
  const { handleSelectHandoverPoint } = usePektoSelectHandoverPoint({
    errorMessage: t('errors:Shops.Pekto.HomeDelivery.SelectFailed'),
  });
  if (isLoading) return <ListItemContentLoader />;
  // Stays pressable, but a press fetches the details again and doesn't select home delivery.
  if (hasFailed) {
    return (
      <HandoverOption
        icon="FunctionalDeliveryAddress"
        title={t('pekto:Onboarding.HandoverPointAndList.Welcome.HomeDelivery.Title')}
        subtitle={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
        testID={makeTestID('retryHomeDelivery')}
        onPress={() => void refetch()}
      />
    );
  }

  // The find gives undefined when no contact has this nickname, and the helper is called with that
  // as well. The address and the eligibility are for display and the check; the rest is for the
  // selection.
  const { address, isEligibleForHomeDelivery, ...details } = getHandoverDetailsFromContactDetail(
    contactDetails.find(({ nickName }) => nickName === YELTO_ADDRESS),
  );
  // Both are needed. An address outside the delivery area is shown with the warning that it is
  // ineligible; without an address the warning is that it is missing, whatever the eligibility
  // says.
  const canDeliver = Boolean(address) && isEligibleForHomeDelivery;
  // Reached through an option that is disabled unless canDeliver is true, so it doesn't check
  // again.
  const select = () => {
    // Picked by name, so that other fields the helper may return don't travel along with the
    // selection.
    const { contactNickname, handoverPointId, handoverPointName, handoverPointService, zipCode } =
      details;
    handleSelectHandoverPoint({
      contactNickname,
      handoverPointId,
      handoverPointName,
      handoverPointService,
      zipCode,
    });
    // Runs without waiting for the selection, so the screen closes at once; a failure has to be
    // told by the selection hook, through the message given above.
    onSelected();
  };
  return (
    <HandoverOption
      icon="FunctionalDeliveryAddress"
      title={t('pekto:Onboarding.HandoverPointAndList.Welcome.HomeDelivery.Title')}
      subtitle={address && toTitleCase(address)}
      warning={
        canDeliver
          ? undefined
          : t(
              address
                ? 'pekto:Onboarding.HandoverPointAndList.Welcome.HomeDelivery.Ineligible'
                : 'pekto:Onboarding.HandoverPointAndList.Welcome.HomeDelivery.MissingAddress',
            )
      }
      disabled={!canDeliver}
      testID={makeTestID('selectHomeDelivery')}
      onPress={select}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  options: { gap: spacing.s, marginTop: spacing.s },
}));
