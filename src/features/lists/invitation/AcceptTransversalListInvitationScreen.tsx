import { type RouteProp, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { RouteParameters } from '@/navigation/routeParameters';
import { openList } from '../actions/openList';
import { findSummary } from '../data/findShownList';
import { InvitationGate } from './InvitationGate';
import { ListInvitation } from './ListInvitation';

/** Where the link to somebody's list leads. The second brand's lists come this way too. */
export function AcceptTransversalListInvitationScreen() {
  const client = useQueryClient();
  const { params } =
    useRoute<RouteProp<RouteParameters, 'MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN'>>();
  const code = params?.code;
  return (
    <InvitationGate kind="Transversal" code={code}>
      <ListInvitation
        kind="Transversal"
        code={code}
        onJoined={(listId) =>
          openList({ listId, listSubType: findSummary(client, listId)?.subType })
        }
      />
    </InvitationGate>
  );
}
