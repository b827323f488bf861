import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';

/** The second brand knows its customers by their accounts. */
export function RiloAccountGuard({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <UnauthorizedGuard
      title={t('rilo:UnauthorizedState.Unregistered.HeroMessage')}
      description={t('rilo:UnauthorizedState.Unregistered.BodyMessage')}
    >
      {children}
    </UnauthorizedGuard>
  );
}
