import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';

type PektoAccountGuardProps = {
  /** Leads back: by then the screen has closed. */
  onSignedIn?: () => void;
  children: ReactNode;
};

/** The web shop is for customers with an account. */
export function PektoAccountGuard({ onSignedIn, children }: PektoAccountGuardProps) {
  const { t } = useTranslation();
  return (
    <UnauthorizedGuard
      title={t('pekto:UnauthorizedState.Unregistered.HeroMessage')}
      description={t('pekto:UnauthorizedState.Unregistered.BodyCopy')}
      onSignedIn={onSignedIn}
    >
      {children}
    </UnauthorizedGuard>
  );
}
