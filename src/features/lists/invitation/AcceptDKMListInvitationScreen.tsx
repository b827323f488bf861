/*
 * Takes the code from the route and shows the invitation behind InvitationGate, then opens the
 * joined list as a Dkm list. The theme wraps only the invitation, because the view of a full list
 * brings its own.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { openList } from '../actions/openList';
import { InvitationGate } from './InvitationGate';
import { ListInvitation } from './ListInvitation';

/** Where the link to somebody's list of the main brand leads. */
export function AcceptDKMListInvitationScreen() {
  const { params } =
    useRoute<RouteProp<RouteParameters, 'MODAL_SHARE_DKM_LIST_ONBOARDING_SCREEN'>>();
  // Without params the code is undefined, and the button to join stays disabled.
  const code = params?.code;
  return (
    <InvitationGate kind="DKM" code={code}>
      <ThemeProvider theme="dkm">
        <ListInvitation
          kind="DKM"
          code={code}
          onJoined={({ id }) => openList({ listId: id, listSubType: ListSubTypeV2.Dkm })}
        />
      </ThemeProvider>
    </InvitationGate>
  );
}
