/*
 * Presents the invitation to choose a store, with one button to go on and one to cancel. It
 * doesn't know where going on leads: the caller supplies that, so the same content can serve
 * inside a guard or on a screen.
 */
import { useNavigation } from '@react-navigation/native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { imagePektoOnboardingSelection } from '@/theme/illustrations/pictures';
import { ImageCTAModal } from '@/ui/media/ImageCTAModal';

type PektoOnboardingWelcomeProps = {
  /**
   * Has no fallback, unlike cancelling, so a caller must always say what comes next.
   */
  onActionButtonPressed: () => void;
  /** Without it the screen is left. */
  onCancelButtonPressed?: () => void;
};

/** Asks for a store before anything of the web shop can be shown. */
export function PektoOnboardingWelcome({
  onActionButtonPressed,
  onCancelButtonPressed,
}: PektoOnboardingWelcomeProps) {
  const { t } = useTranslation();
  // Needed only when no cancel handler is given, but read each time because a hook can't be called
  // conditionally.
  const navigation = useNavigation();
  return (
    <ImageCTAModal
      hasCloseButton
      image={imagePektoOnboardingSelection}
      title={t('pekto:Onboarding.HandoverPointAndList.Start.Title')}
      subTitle={t('pekto:Onboarding.HandoverPointAndList.Start.Body')}
      actionButtonProps={{
        label: t('pekto:Onboarding.HandoverPointAndList.Start.PrimaryButton'),
        onPress: onActionButtonPressed,
        testID: makeTestID('chooseStoreButton'),
      }}
      cancelButtonProps={{
        label: t('pekto:Onboarding.HandoverPointAndList.Start.TertiaryButton'),
        onPress: onCancelButtonPressed ?? (() => navigation.goBack()),
        testID: makeTestID('cancelButton'),
      }}
    />
  );
}
