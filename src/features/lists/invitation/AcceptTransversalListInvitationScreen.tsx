/*
 * Takes the code from the route, shows the invitation behind InvitationGate and opens the list
 * once joined. The sub type comes from the joined list and isn't fixed here, since the link may
 * lead to a list of either sort.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParameters } from '@/navigation/routeParameters';
import { openList } from '../actions/openList';
import { InvitationGate } from './InvitationGate';
import { ListInvitation } from './ListInvitation';

/** Where the link to somebody's list leads. The second brand's lists come this way too. */
export function AcceptTransversalListInvitationScreen() {
  const { params } =
    useRoute<RouteProp<RouteParameters, 'MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN'>>();
  const code = params?.code;
  return (
    <InvitationGate kind="Transversal" code={code}>
      <ListInvitation
        kind="Transversal"
        code={code}
        onJoined={({ id, subType }) => openList({ listId: id, listSubType: subType })}
      />
    </InvitationGate>
  );
}
