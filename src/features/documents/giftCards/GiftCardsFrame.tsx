import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import type { Frame } from '@/navigation/registry';

/** Around all screens of the gift cards: they belong to an account, and who has it must be known. */
export const GiftCardsFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  const getTexts = (state: 'Unregistered' | 'Unconfirmed') => ({
    title: t(`Profile.UnauthorizedState.GiftCards.${state}.HeroMessage`),
    description: t(`Profile.UnauthorizedState.GiftCards.${state}.BodyCopy`),
  });
  return (
    <UnauthorizedGuard {...getTexts('Unregistered')}>
      <UnconfirmedGuard {...getTexts('Unconfirmed')}>
        <Stack />
      </UnconfirmedGuard>
    </UnauthorizedGuard>
  );
};
