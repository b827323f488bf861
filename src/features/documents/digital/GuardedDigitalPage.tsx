import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { useOnGuardClose } from '@/identity/guards/useOnGuardClose';

type Props = {
  documents: 'Receipts' | 'Warranties';
  /** The overview goes back to a page that the customer may see. */
  onCloseGuard: () => void;
  children: ReactNode;
};

/** Only customers with an account and a confirmed address get documents from the shops. */
export function GuardedDigitalPage({ documents, onCloseGuard, children }: Props) {
  const { t } = useTranslation();
  const { onClose } = useOnGuardClose({ stayOnScreen: true });
  const guard = {
    stayOnScreen: true,
    onClose: () => {
      onClose();
      onCloseGuard();
    },
  };
  const texts = `Profile.${documents}.Overview.Digital.UnauthorizedState` as const;
  return (
    <UnauthorizedGuard
      {...guard}
      title={t(`${texts}.Unregistered.HeroMessage`)}
      description={t(`${texts}.Unregistered.BodyCopy`)}
    >
      <UnconfirmedGuard
        {...guard}
        title={t(`${texts}.Unconfirmed.HeroMessage`)}
        description={t(`${texts}.Unconfirmed.BodyCopy`)}
      >
        {children}
      </UnconfirmedGuard>
    </UnauthorizedGuard>
  );
}
