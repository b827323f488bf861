/*
 * Builds frames that put a navigation stack inside two guards, with the registration guard outside
 * the confirmation guard. The area chooses the texts that the guards show.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import type { Frame } from '@/navigation/registry';

/** Around screens that belong to an account: who has it must be known. */
const createAccountFrame = (area: 'GiftCards' | 'PurchaseStatistics'): Frame =>
  function AccountFrame({ Stack }) {
    const { t } = useTranslation();
    // For GiftCards and Unregistered the title key becomes
    // Profile.UnauthorizedState.GiftCards.Unregistered.HeroMessage, so a new area needs texts for
    // both states.
    const getTexts = (state: 'Unregistered' | 'Unconfirmed') => ({
      title: t(`Profile.UnauthorizedState.${area}.${state}.HeroMessage`),
      description: t(`Profile.UnauthorizedState.${area}.${state}.BodyCopy`),
    });
    return (
      <UnauthorizedGuard {...getTexts('Unregistered')}>
        <UnconfirmedGuard {...getTexts('Unconfirmed')}>
          <Stack />
        </UnconfirmedGuard>
      </UnauthorizedGuard>
    );
  };

/**
 * Made once, when the module loads. A frame created during a render would be a new component type
 * each time, and React would mount its stack anew.
 */
export const GiftCardsFrame = createAccountFrame('GiftCards');
export const PurchaseStatisticsFrame = createAccountFrame('PurchaseStatistics');
