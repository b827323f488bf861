import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';

/** The web shop is for customers with an account. */
export function PektoAccountGuard({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <UnauthorizedGuard
      title={t('pekto:UnauthorizedState.Unregistered.HeroMessage')}
      description={t('pekto:UnauthorizedState.Unregistered.BodyCopy')}
    >
      {children}
    </UnauthorizedGuard>
  );
}
