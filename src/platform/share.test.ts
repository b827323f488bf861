import { Platform, Share } from 'react-native';
import { share as shareInBrowser } from './share';

const { share } = jest.requireActual<typeof import('./share')>('./share.ts');

const request = { url: 'https://x', message: 'Look ', subject: 'List' };

test.each([
  ['android', { title: 'List', message: 'Look https://x' }],
  ['ios', { title: 'List', message: 'Look ', url: 'https://x' }],
] as const)('what %s is given to share', async (system, content) => {
  jest.replaceProperty(Platform, 'OS', system as 'web');
  const sheet = jest.spyOn(Share, 'share').mockResolvedValue({
    action: 'sharedAction',
    activityType: undefined,
  });
  await share(request);
  expect(sheet).toHaveBeenCalledWith(content, { dialogTitle: 'List', subject: 'List' });
});

test('a browser without a share sheet copies, and a closed sheet is no failure', async () => {
  const writeText = jest.fn(async () => {});
  Object.assign(navigator, { clipboard: { writeText } });
  expect(await shareInBrowser(request)).toEqual({ action: 'copiedAction' });
  expect(writeText).toHaveBeenCalledWith('Look https://x');

  const sheet = jest.fn().mockRejectedValue(new DOMException('closed', 'AbortError'));
  Object.assign(navigator, { share: sheet });
  expect(await shareInBrowser(request)).toEqual({ action: 'dismissedAction' });
});
