/*
 * Shows the invitation and handles both answers. Joining is tracked, goes through performOnline to
 * the mutation, and on success hands the list to onJoined by way of showOutcome; declining is
 * tracked and goes back. While joining, both buttons are disabled and the close button simply goes
 * back.
 */
import { useNavigation } from '@react-navigation/native';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { makeTestID } from '@/app/testing/testId';
import { isValidString } from '@/app/text/isString';
import { HighlightedFeatures } from '@/features/home';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { imageShareListDkm, imageShareListTransversal } from '@/theme/illustrations/pictures';
import { handleResponseSharedListInvitationTracking } from '../analytics/trackListSharing';
import type { ShoppingListSummary } from '../domain/listTypes';
import { useAcceptShareListInvitation } from './useAcceptShareListInvitation';

/**
 * The value is also part of the translation keys below and a key of SCREENS in InvitationGate, so
 * a new kind needs its texts and its screen.
 */
export type InvitationKind = 'DKM' | 'Transversal';

type ListInvitationProps = {
  kind: InvitationKind;
  /** A link that has lost it can't be followed. */
  code?: string;
  /**
   * Called with the joined list, from which the screens take the id to open it.
   */
  onJoined: (list: ShoppingListSummary) => void;
};

/** Tells what it means to share a list, and lets the customer join or decline. */
export function ListInvitation({ kind, code, onJoined }: ListInvitationProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { performOnline } = useOfflineToast();
  const { acceptShareListInvitation, isJoining } = useAcceptShareListInvitation({
    code,
    // The next screen is opened inside showOutcome and not straight away, so leaving the
    // invitation and opening the list stay in one hand.
    onSuccess: (list) => showOutcome(() => onJoined(list)),
  });
  const isDkm = kind === 'DKM';
  // Kept apart because the label is used twice: on the button and as the button's copy in the
  // tracking, which therefore follows the customer's language.
  const joinLabel = t(`ShoppingLists.ShareList.${kind}.Onboarding.PrimaryButton`);
  const declineLabel = t(`ShoppingLists.ShareList.${kind}.Onboarding.TertiaryButton`);
  return (
    <HighlightedFeatures
      hasCloseButton
      image={isDkm ? imageShareListDkm : imageShareListTransversal}
      title={t(`ShoppingLists.ShareList.${kind}.Onboarding.Title`)}
      features={[
        t(`ShoppingLists.ShareList.${kind}.Onboarding.Features.PrepareLists`),
        t(`ShoppingLists.ShareList.${kind}.Onboarding.Features.Actions`),
      ]}
      // There is one list of the brand: theirs takes the place of one's own.
      warningTitle={isDkm ? t('ShoppingLists.ShareList.DKM.Onboarding.Warning.Title') : undefined}
      warningBody={isDkm ? t('ShoppingLists.ShareList.DKM.Onboarding.Warning.Body') : undefined}
      actionButtonProps={{
        label: joinLabel,
        testID: makeTestID(
          isDkm ? 'acceptDKMShareListButton' : 'acceptTransversalShareListInvitationButton',
        ),
        disabled: !isValidString(code) || isJoining,
        // The answer is tracked before performOnline, so a press counts even if the request is
        // never made or fails.
        onPress() {
          handleResponseSharedListInvitationTracking({ accepted: true, buttonCopy: joinLabel });
          performOnline({ onSuccess: acceptShareListInvitation });
        },
      }}
      closeButtonCallback={isJoining ? navigation.goBack : undefined}
      cancelButtonProps={{
        label: declineLabel,
        // Nobody can decline what was accepted a moment ago: a brand's list has taken the place of theirs by then.
        disabled: isJoining,
        testID: makeTestID(isDkm ? 'cancelDKMShareListButton' : 'cancelTransversalShareListButton'),
        // Declining sends no request about the invitation, so the same link can be opened again
        // later.
        onPress() {
          handleResponseSharedListInvitationTracking({ accepted: false, buttonCopy: declineLabel });
          navigation.goBack();
        },
      }}
    />
  );
}
