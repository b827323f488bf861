import { openSystemLink } from './systemLinks';

/** Only the end of an address can change here. */
const PAGE = 'http://localhost/#page';

test.each([
  ['beside the app for who has just pressed', true, [[PAGE, '_blank', 'noopener']], ''],
  ['in its place for who pressed a while ago, whose browser would block it', false, [], '#page'],
])('a page opens %s', async (_how, isActive, opened, hash) => {
  location.hash = '';
  Object.assign(navigator, { userActivation: { isActive } });
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  open.mockClear();
  await openSystemLink(PAGE);
  expect([open.mock.calls, location.hash]).toEqual([opened, hash]);
});
