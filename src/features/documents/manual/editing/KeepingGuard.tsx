import { type ReactNode, useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';

type KeepingGuardProps = {
  kind: 'Receipts' | 'Warranties';
  /** As many are kept as without an account. What counts is how it was when the screen opened. */
  isFull: boolean;
  children: ReactNode;
};

/** Without an account and a confirmed address, customers keep a few documents only. */
export function KeepingGuard({ kind, isFull, children }: KeepingGuardProps) {
  const { t } = useTranslation();
  const [isGuarded] = useState(isFull);
  if (!isGuarded) return children;
  const texts = `Profile.${kind}.Overview.UnauthorizedState` as const;
  return (
    <UnauthorizedGuard
      title={t(`${texts}.Unregistered.HeroMessage`)}
      description={t(`${texts}.Unregistered.BodyCopy`)}
    >
      <UnconfirmedGuard
        title={t(`${texts}.Unconfirmed.HeroMessage`)}
        description={t(`${texts}.Unconfirmed.BodyCopy`)}
      >
        {children}
      </UnconfirmedGuard>
    </UnauthorizedGuard>
  );
}
