import type { ListSubTypeV2 } from '@/api/schema';
import { Analytics } from '@/identity/analytics/analytics';
import { getListKind } from './listNames';

type Shared = {
  listId: string;
  listSubType?: ListSubTypeV2 | null;
  /** Where the invitation went, as the phone's share sheet tells. */
  activityType?: string | null;
};

export const handleShareSheetTracking = ({ listId, listSubType, activityType }: Shared) =>
  Analytics.trackEvent({
    event_name: 'share click',
    share_name: `${getListKind(listSubType)} shopping list`,
    share_platform: activityType,
    list_id: listId,
  });

export const handleResponseSharedListInvitationTracking = ({
  accepted,
  buttonCopy,
}: {
  accepted: boolean;
  buttonCopy: string;
}) =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: `click: ${accepted ? 'accept' : 'decline'} shared list invitation`,
    event_details1: buttonCopy,
  });
