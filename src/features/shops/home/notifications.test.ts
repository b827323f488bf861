/*
 * Checks order and filtering of editorial notifications in one mixed list.
 */
import { sortAEMNotificationsByMessageType } from './notifications';

it('shows what is urgent first, in the order of the editors, and nothing that was closed', () => {
  const notifications = [
    { uuid: 'info', messageType: 'Info' },
    { uuid: 'new kind', messageType: 'Party' },
    { uuid: 'first error', messageType: 'Error' },
    { uuid: 'closed', messageType: 'Error' },
    null,
    { uuid: 'warning', messageType: 'Warning' },
    { uuid: 'second error', messageType: 'Error' },
  ];
  // After the filter the ranks are 2, 3, 0, 1 and 0. Sorting is stable, so the two errors keep
  // their order, and the unknown 'Party' ranks behind 'Info'.
  const shown = sortAEMNotificationsByMessageType(notifications, ['closed']);
  expect(shown.map(({ uuid }) => uuid)).toEqual([
    'first error',
    'second error',
    'warning',
    'info',
    'new kind',
  ]);
});
