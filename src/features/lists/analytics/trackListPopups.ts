import type { ListSubTypeV2 } from '@/api/schema';
import { Analytics } from '@/identity/analytics/analytics';
import { getListKind } from './listNames';

/** The sheet opens; its confirmation is pressed; it is dismissed. */
export type PopupEvent = 'popup impression' | 'popup action' | 'popup close';

type SubType = ListSubTypeV2 | null | undefined;

type Popup = { name: string; details: string; kind: string; action?: string };

const track = (event: PopupEvent, { name, details, kind, action = 'click: button' }: Popup) =>
  Analytics.trackEvent({
    event_name: event,
    popup_name: `shopping list sharing: ${name}`,
    popup_type: 'confirmation request',
    popup_style: 'bottom sheet',
    popup_action_name: action,
    popup_action_details1: details,
    popup_action_details2: kind,
  });

export const handleClearListBottomSheetTracking = (event: PopupEvent, subType: SubType) =>
  track(event, { name: 'empty list', details: 'Clear list', kind: getListKind(subType) });

export const handleDeleteSharedListBottomSheetTracking = (event: PopupEvent) =>
  track(event, { name: 'delete list', details: 'Delete list', kind: 'transversal' });

export const handleStopListSharingBottomSheetTracking = (
  event: PopupEvent,
  isOwner: boolean,
  subType: SubType,
) =>
  track(event, {
    name: isOwner ? 'stop sharing list' : 'leave list',
    details: 'Stop list sharing',
    kind: getListKind(subType),
  });

export const handleManageListSharingBottomSheetTracking = (event: PopupEvent, subType: SubType) =>
  track(event, {
    name: 'view shared users',
    details: 'View shared list participants',
    kind: getListKind(subType),
  });

export const handleRemoveListShareMemberTracking = (event: PopupEvent, subType: SubType) =>
  track(event, {
    name: 'manage shared users',
    details: 'Remove user from shared list',
    kind: getListKind(subType),
    action: 'click: confirm',
  });

export const handleShareListBottomsheetTracking = (event: PopupEvent, subType: SubType) =>
  track(event, { name: 'share list', details: 'Share list', kind: getListKind(subType) });
