/*
 * Checks what the customer is told when a link leads back from the provider's pages. `returnWith`
 * mounts a navigator with one screen, whose parameters play the part of the link, and then reads
 * the toast, the error and whether the set-up callback ran. Both pages are marked as awaited
 * before each test, because a link counts only for who went there. The stores outlive a render, so
 * `returnWith` clears the messages first.
 */
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { useStore } from '@/app/store/useStore';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { showLanguage } from '@/i18n/engine';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { awaitReturn, type OutsidePage } from '@/navigation/links/awaitedReturns';
import { useToastStore } from '@/ui/toasts/toastStore';
import { useAccountSetupResultMessages } from './useAccountSetupResultMessages';

const Stack = createStackNavigator<{ PROFILE_MANAGE: object | undefined }>();
const setUp = jest.fn();

/**
 * Prints its parameters, so a test can see whether the hook has taken them away.
 */
function Screen() {
  const { params } = useRoute();
  useAccountSetupResultMessages(setUp);
  return <Text>{JSON.stringify(params)}</Text>;
}

async function returnWith(initialParams: object) {
  // One test calls this several times; a message left from the call before would pass for a new
  // one.
  useToastStore.getState().actions.setToast({ text: '', visible: false });
  useStore.getState().clearErrors();
  setUp.mockClear();
  render(
    <PhoneWindow>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="PROFILE_MANAGE" component={Screen} initialParams={initialParams} />
        </Stack.Navigator>
      </NavigationContainer>
    </PhoneWindow>,
  );
  // Lets the effects and their promises finish. Several cases expect silence, so there is no text
  // to wait for.
  await act(async () => {});
  return {
    toast: useToastStore.getState().toast.text,
    error: useStore.getState().currentError?.message,
    isSetUp: setUp.mock.calls.length > 0,
  };
}

beforeAll(() => showLanguage('en'));

const PAGES: OutsidePage[] = ['passwordChange', 'mfaSetup'];
beforeEach(() => {
  // Comes before the marks, which count only for the customer who was signed in when they were
  // made.
  useEncryptedStore.setState({ platformID: 'emma' });
  PAGES.forEach(awaitReturn);
});

const NOTHING = { toast: '', error: undefined, isSetUp: false };

// An error outweighs a code: `mfaSetup` with both tells the failure. Cancelling, an unknown page,
// and a link with neither code nor error all stay silent.
test.each([
  [
    { returnFrom: 'passwordChange', code: '1' },
    { ...NOTHING, toast: 'Your password has been changed' },
  ],
  [
    { returnFrom: 'mfaSetup', code: '1' },
    { toast: '2-Step Verification has been set up', error: undefined, isSetUp: true },
  ],
  [
    { returnFrom: 'mfaSetup', code: '1', error: 'access_denied' },
    { ...NOTHING, error: 'Something went wrong when setting up 2-Step Verification' },
  ],
  [
    {
      returnFrom: 'passwordChange',
      error: 'access_denied',
      error_description: 'AADB2C90091: The user has cancelled entering self-asserted information.',
    },
    NOTHING,
  ],
  [{ returnFrom: 'notReturned', code: '1' }, NOTHING],
  [{ returnFrom: 'passwordChange' }, NOTHING],
])('%j tells %j', async (result, told) => {
  expect(await returnWith(result)).toEqual(told);
});

test('what was told is gone from the address, so a reload tells nothing', async () => {
  await returnWith({ returnFrom: 'passwordChange', code: '1' });
  expect(screen.getByText('{}')).toBeTruthy();
});

test('a link tells nothing to who hasn’t been there, has heard it already, or is another customer', async () => {
  const link = { returnFrom: 'mfaSetup', code: '1' };
  useEncryptedStore.setState({ platformID: 'jonas' });
  // The silent visit by `jonas` doesn't use up the mark: the same link still speaks to `emma`
  // afterwards, but only once.
  expect(await returnWith(link)).toEqual(NOTHING);
  useEncryptedStore.setState({ platformID: 'emma' });
  expect(await returnWith(link)).not.toEqual(NOTHING);
  expect(await returnWith(link)).toEqual(NOTHING);
});

test('a link tells nothing to who went there more than an hour ago', async () => {
  // 3,601,000 milliseconds are an hour and a second, just past the limit. The clock moves only
  // after `beforeEach` has marked the pages at the real time.
  const later = Date.now() + 3_601_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await returnWith({ returnFrom: 'passwordChange', code: '1' })).toEqual(NOTHING);
  jest.restoreAllMocks();
});
