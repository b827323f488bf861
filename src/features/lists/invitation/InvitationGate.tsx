import type { ReactNode } from 'react';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import type { InvitationKind } from './ListInvitation';
import { MaxParticipantsReachedView } from './MaxParticipantsReachedView';
import { useIsParticipantLimitReached } from './useIsParticipantLimitReached';

type InvitationGateProps = { kind: InvitationKind; code?: string; children: ReactNode };

/** Lets a customer with an account see an invitation, as long as the list has room. */
export function InvitationGate({ kind, code, children }: InvitationGateProps) {
  const { t } = useTranslation();
  const { isLoading, isParticipantlimitReached } = useIsParticipantLimitReached({ code });
  if (isLoading) return <ActivityIndicator />;
  if (isParticipantlimitReached)
    return <MaxParticipantsReachedView type={kind === 'DKM' ? ListSubTypeV2.Dkm : undefined} />;
  return (
    <UnauthorizedGuard
      title={t('ShoppingLists.ShareList.DKM.UnauthorizedState.Title')}
      description={t('ShoppingLists.ShareList.DKM.UnauthorizedState.Body')}
    >
      {children}
    </UnauthorizedGuard>
  );
}
