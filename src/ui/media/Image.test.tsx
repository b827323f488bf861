/*
 * Checks that a picture which failed while offline is asked for once more when the connection
 * returns, and not again after that. Connection and requests are both faked, so the test decides
 * when each fails.
 */
import { act, render } from '@testing-library/react';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { Image } from './Image';

jest.mock('@/app/internet/InternetStatusProvider');
const setReachable = (isInternetReachable: boolean) =>
  jest.mocked(useInternetStatus).mockReturnValue({ isInternetReachable } as never);

const picture = () => <Image source={{ uri: 'https://pictures.example/shop.png' }} />;

test('a picture that a lost connection kept away comes once that is back', () => {
  const asked: { onerror?: () => void }[] = [];
  // Keeps each request, so that the test can call its `onerror` by hand.
  jest.spyOn(window, 'Image').mockImplementation(() => {
    const request = {};
    asked.push(request);
    return request as HTMLImageElement;
  });
  setReachable(false);
  const { rerender } = render(picture());
  act(() => asked[0]!.onerror!());
  expect(asked).toHaveLength(1);

  setReachable(true);
  rerender(picture());
  expect(asked).toHaveLength(2);
  // Rendering again with the connection unchanged must not start a third request.
  rerender(picture());
  expect(asked).toHaveLength(2);
});
