/*
 * Draws the wrapper and checks the two kinds of failure it deals with. Failed requests are put
 * into the store as `currentError` and have to come out as a toast; errors thrown while drawing
 * have to end in a new request or in the page that replaces the screen. The store outlives a test,
 * so the error is cleared before the next one.
 */
import { onlineManager, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { env } from '@/app/buildSettings';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { Analytics } from '@/identity/analytics/analytics';
import { Tracing } from '@/identity/tracing/tracing';
import { showLanguage } from '@/i18n/engine';
import { NavContainer } from '@/navigation/NavContainer';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { AuthNavigator } from '@/navigation/rootNavigators';
import { registerScreens } from '@/navigation/registry';
import { BottomSheetStateContext } from '@/ui/sheets/bottomSheetContexts';
import { UNSAFE_QUERY_CLIENT_REF as client } from '../cache/queryClient';
import { useNoteRead } from '../cache/readAnswers';
import type { UserError } from '../store/slices/errorSlice';
import { useStore } from '../store/useStore';
import { ErrorBoundary } from './ErrorBoundary';
import { ErrorWrapper } from './ErrorWrapper';

const openApp = () =>
  render(
    <PhoneWindow>
      <ErrorWrapper>The screen</ErrorWrapper>
    </PhoneWindow>,
  );
/**
 * Each call puts a new object into the store, and a failure is recognised by its object: the same
 * words twice are two failures.
 */
const fail = (error: Partial<UserError>) =>
  act(async () => useStore.setState({ currentError: { error: new Error('no'), ...error } }));

beforeAll(() => showLanguage('en'));
beforeEach(() => useStore.setState({ currentError: null }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a failed request is told for three seconds, each in its own time', async () => {
  jest.useFakeTimers();
  openApp();
  const onSeen = jest.fn();
  await fail({ onSeen });
  screen.getByText('Something went wrong');
  // Without a `retryAction` the toast offers nothing to press.
  expect(screen.queryByRole('button')).toBeNull();

  await act(async () => jest.advanceTimersByTime(100));
  // Seen means that the toast has finished appearing, which takes longer than these 100 ms.
  expect(onSeen).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(2_800));
  expect(onSeen).toHaveBeenCalledTimes(1);
  // 2,900 of the first toast's 3,000 ms are over. The new error starts the time again: its toast
  // still stands after another 2,900 ms and is gone after 3,100. Had the old time gone on, it
  // would have vanished after 100.
  await fail({ message: 'The basket could not be loaded' });
  await act(async () => jest.advanceTimersByTime(2_900));
  screen.getByText('The basket could not be loaded');
  await act(async () => jest.advanceTimersByTime(200));
  expect(screen.queryByRole('alert')).toBeNull();
  screen.getByText('The screen');
});

test('a failure below an open sheet waits until it can be read', async () => {
  const renderApp = (isOpen: boolean) => (
    <PhoneWindow>
      <BottomSheetStateContext value={{ isOpen }}>
        <ErrorWrapper />
      </BottomSheetStateContext>
    </PhoneWindow>
  );
  const { rerender } = render(renderApp(true));
  await fail({});
  expect(screen.queryByRole('alert')).toBeNull();
  // The error has stayed in the store, not yet counted as seen, so closing the sheet is enough to
  // show it.
  rerender(renderApp(false));
  screen.getByRole('alert');
});

test('what every tab shows has been seen once', async () => {
  jest.useFakeTimers();
  const trackEvent = jest.spyOn(Analytics, 'trackEvent');
  // Two wrappers at once, as with two tabs. Both show the toast for the same error object, and the
  // first to appear reports it for both.
  openApp();
  openApp();
  await fail({});
  await act(async () => jest.advanceTimersByTime(2_000));
  expect(trackEvent).toHaveBeenCalledTimes(1);
});

test('a second try begins without the first failure', async () => {
  const trackEvent = jest.spyOn(Analytics, 'trackEvent');
  // Looked at from inside the retry, because the order matters: if the store were cleared
  // afterwards, a failure that the retry reports at once would be wiped out with the old one.
  const retryAction = jest.fn(() => expect(useStore.getState().currentError).toBeNull());
  openApp();
  await fail({ retryAction, tracking: { topic: 'no basket' } });
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Retry' })));
  expect(retryAction).toHaveBeenCalledTimes(1);
  expect(trackEvent).toHaveBeenCalledWith(
    expect.objectContaining({ event_name: 'notification click', notification_name: 'no basket' }),
  );
});

test.each([true, false])(
  'a screen that fails gives way to a page that leads home; developers (%p) read why',
  async (canDebug) => {
    // `restoreAllMocks` puts the real value back after the test.
    jest.replaceProperty(env, 'canDebug', canDebug);
    // React writes render errors to the console even when a boundary catches them.
    jest.spyOn(console, 'error').mockImplementation();
    const traceException = jest.spyOn(Tracing, 'traceException');
    // Outside the component, so that the screen can be mended while the app stays open.
    let isBroken = true;
    const Login = () => {
      if (isBroken) throw new Error('No such field');
      return 'Welcome';
    };
    registerScreens([
      {
        screens: {
          LOGIN: () => (
            <ErrorWrapper>
              <Login />
            </ErrorWrapper>
          ),
        },
      },
    ]);
    render(
      <PhoneWindow>
        <NavContainer>
          <AuthNavigator />
        </NavContainer>
      </PhoneWindow>,
    );
    const button = await screen.findByRole('button', { name: 'Go back to the home screen' });
    // The page shows the error through `String`, which puts "Error: " before the message.
    expect(screen.queryByText('Error: No such field') !== null).toBe(canDebug);
    expect(traceException).toHaveBeenCalledWith(
      expect.any(Error),
      expect.objectContaining({ isRenderError: true }),
    );

    isBroken = false;
    // The boundary that failed stays on its fallback for good. The reset builds LOGIN anew with a
    // fresh boundary, and the greeting proves it: the route's name was LOGIN before as well.
    await act(async () => fireEvent.click(button));
    expect(UNSAFE_NAV_REF_STATIC.getCurrentRoute()?.name).toBe('LOGIN');
    await screen.findByText('Welcome');
  },
);

test('an answer that can’t be drawn is asked for anew, once', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // A query pauses while the manager believes the device to be offline.
  onlineManager.setOnline(true);
  // The first answer breaks the screen and is thrown away, the second draws 'Halle'. The third
  // comes with the refetch and breaks it again within a minute, so the failure is final and the
  // fourth is never fetched.
  const answers = [{ names: null }, { names: ['Halle'] }, { names: null }, { names: null }];
  const queryFn = jest.fn(async () => answers.shift());
  const queryKey = ['stores'];
  const Stores = () => {
    useNoteRead(queryKey);
    const { data } = useQuery({ queryKey, queryFn }, client);
    // With `names: null` this throws while drawing, as a malformed answer would.
    return data ? data.names!.join() : 'waiting';
  };
  render(
    <ErrorBoundary FallBack={() => 'failed'}>
      <Stores />
    </ErrorBoundary>,
  );
  await screen.findByText('Halle');
  expect(queryFn).toHaveBeenCalledTimes(2);
  await act(async () => client.refetchQueries({ queryKey }));
  await screen.findByText('failed');
  expect(queryFn).toHaveBeenCalledTimes(3);
});
