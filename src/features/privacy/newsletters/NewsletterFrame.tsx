/*
 * Puts all newsletter screens behind one guard, which gets the title and the description meant for
 * customers who are still unconfirmed.
 */
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { useTranslation } from '@/i18n/useTranslation';
import type { Frame } from '@/navigation/registry';

export const NewsletterFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  return (
    <UnconfirmedGuard
      title={t('Profile.UnauthorizedState.Newsletters.Unconfirmed.HeroMessage')}
      description={t('Profile.UnauthorizedState.Newsletters.Unconfirmed.BodyCopy')}
    >
      <Stack />
    </UnconfirmedGuard>
  );
};
