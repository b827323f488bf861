/*
 * Stands between the link and the invitation and shows one of four things: a spinner, the view of
 * a full list, the request to sign in, or the children. The limit is checked before the account,
 * so nobody is asked to sign in for a list that is full.
 */
import type { ReactNode } from 'react';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import type { InvitationKind } from './ListInvitation';
import { MaxParticipantsReachedView } from './MaxParticipantsReachedView';
import { useIsParticipantLimitReached } from './useIsParticipantLimitReached';

type InvitationGateProps = { kind: InvitationKind; code?: string; children: ReactNode };

/**
 * These must be the names of the routes that the two accepting screens read their code from.
 */
const SCREENS = {
  DKM: 'MODAL_SHARE_DKM_LIST_ONBOARDING_SCREEN',
  Transversal: 'MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN',
} as const;

/** Lets a customer with an account see an invitation, as long as the list has room. */
export function InvitationGate({ kind, code, children }: InvitationGateProps) {
  const { t } = useTranslation();
  const { isLoading, isParticipantlimitReached } = useIsParticipantLimitReached({ code });
  // Has to come first: until the answer is there, a full list would pass for one with room.
  if (isLoading) return <ActivityIndicator />;
  if (isParticipantlimitReached)
    return <MaxParticipantsReachedView type={kind === 'DKM' ? ListSubTypeV2.Dkm : undefined} />;
  return (
    <UnauthorizedGuard
      title={t('ShoppingLists.ShareList.DKM.UnauthorizedState.Title')}
      description={t('ShoppingLists.ShareList.DKM.UnauthorizedState.Body')}
      onSignedIn={() =>
        UNSAFE_NAV_REF_STATIC.navigate('MODAL_NAVIGATOR', {
          screen: SCREENS[kind],
          params: { code },
        })
      }
    >
      {children}
    </UnauthorizedGuard>
  );
}
