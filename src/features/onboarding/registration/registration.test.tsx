/*
 * Walks through the registration by pressing and typing in the rendered navigator, with camera,
 * permissions, bot check and sign-in replaced by mocks. The server is replaced lower down, at
 * fetch, so the card mutation and its error handling run for real. Before each test the stored
 * place, errors and mock calls are cleared, and the walk starts on the card number step. The
 * helpers press, type, openScanner and scan stand for what a customer does.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { useA11yStore } from '@/app/device/useA11yStore';
import { setupI18n } from '@/app/language/setupI18n';
import { GraphQLClientProvider } from '@/app/server/GraphQLClientProvider';
import { AppStorage } from '@/app/storage/appStorage';
import { useStore } from '@/app/store/useStore';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { Analytics } from '@/identity/analytics/analytics';
import { getNavigator } from '@/navigation/createNavigators';
import { NavContainer } from '@/navigation/NavContainer';
import { registerScreens } from '@/navigation/registry';
import type { BarcodeCameraProps } from '@/platform/barcodeCamera';
import { BottomSheetActionsContext } from '@/ui/sheets/bottomSheetContexts';
import { screens } from '../screens';

jest.mock('@/platform/antiBot', () => ({ getToken: async () => 'not a bot' }));
// With the permission granted at once, useOpenCardScanner goes on to the scanner and not to its
// alert.
jest.mock('@/platform/permissions', () => ({
  cameraPermission: { check: async () => 'granted', request: async () => 'granted' },
}));

/**
 * Holds the callback of the camera rendered last, so that scan can play a code into it. The name
 * has to start with mock: Jest lifts jest.mock above the declarations and lets a factory use outer
 * variables only with that prefix.
 */
let mockSee: BarcodeCameraProps['onBarcodeScanned'];
jest.mock('@/platform/barcodeCamera', () => ({
  BarcodeCamera: ({ onBarcodeScanned }: BarcodeCameraProps) => {
    mockSee = onBarcodeScanned;
    return null;
  },
}));

/**
 * Both resolve to a falsy result, so the form does not go on to leave the registration and the
 * screen stays for the checks.
 */
const mockLogin = jest.fn(async (_parameters: { my_email: string }) => null);
const mockRegister = jest.fn(async (_card: object) => false);
jest.mock('@/identity/session/useAuthenticateUser', () => ({
  useAuthenticateUser: () => ({ handleLogin: mockLogin, handleRegister: mockRegister }),
}));

const RegisterNavigator = getNavigator('RegisterNavigator');
const sheets = {
  showBottomSheet: jest.fn(),
  closeBottomSheet: jest.fn(),
  onBottomSheetClosed: jest.fn(),
};

const press = async (name: string) => {
  // Takes the last match, because a screen further down the stack may still be rendered with a
  // button of the same name, such as Confirm on both card steps.
  const button = (await screen.findAllByRole('button', { name })).at(-1)!;
  await act(async () => fireEvent.click(button));
};
const type = async (name: string, text: string) =>
  fireEvent.change(await screen.findByRole('textbox', { name }), { target: { value: text } });
const openScanner = async () => {
  // Without the reset, a second opening would find the callback of the first camera and not wait
  // for the new one.
  mockSee = undefined;
  await press('Scan barcode');
  await waitFor(() => expect(mockSee).toBeDefined());
};
const scan = (data: string) => act(async () => mockSee?.({ type: 'qr', data }));

beforeEach(async () => {
  // Where the test before this one was: a browser's tab comes back to it.
  sessionStorage.clear();
  window.history.replaceState(null, '', '/');
  await setupI18n();
  AppStorage.setString('IS_IMPERVA_REACHABLE', true);
  useA11yStore.setState({ reduceMotionEnabled: true });
  // An error left by one row of the table would make hasFailed true in the next.
  useStore.getState().clearErrors();
  // Forgets the calls but keeps the implementations, so the two sign-in mocks go on answering.
  jest.clearAllMocks();
  // Without frames the navigator runs without RegisterFrame, and so without its redirect to LOGIN.
  registerScreens([{ ...screens, frames: {} }]);
  render(
    <PhoneWindow>
      <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
        <GraphQLClientProvider language="en">
          <BottomSheetActionsContext value={sheets}>
            <NavContainer>
              <RegisterNavigator />
            </NavContainer>
          </BottomSheetActionsContext>
        </GraphQLClientProvider>
      </QueryClientProvider>
    </PhoneWindow>,
  );
  await press('I have an Yelto card');
});

test('a foreign code leads back to the number, the code of a card leads on', async () => {
  const track = jest.spyOn(Analytics, 'trackEvent');
  await openScanner();
  await scan('5400141000012');
  const message = /could not recognise the QR-code/;
  expect(await screen.findByText(message)).toBeTruthy();
  // One typed digit must not take the message away.
  await type('Yelto Card Number', '2');
  expect(screen.getByText(message)).toBeTruthy();

  await openScanner();
  await scan('25001234567800000042');
  expect(await screen.findByDisplayValue('250012345678')).toBeTruthy();
  await press('Confirm');
  expect(track).toHaveBeenLastCalledWith({
    event_name: 'form submit',
    form_name: 'account activation',
    form_details1: 'physical card',
  });
});

test('whoever goes back while the card is being checked is not taken to the provider', async () => {
  // Keeps the server's answer back until the customer has left the screen.
  const answer = Promise.withResolvers<unknown>();
  globalThis.fetch = jest.fn(() => answer.promise) as never;
  await type('Yelto Card Number', '250012345678');
  await press('Confirm');
  await type('Postal Code', '9000');
  await press('Confirm');
  await waitFor(() => expect(globalThis.fetch).toHaveBeenCalled());
  await press('Back');
  // The answer may only come once the screen is gone, since that is what drops the callbacks of
  // the mutate call.
  await waitFor(() => expect(screen.queryByRole('textbox', { name: 'Postal Code' })).toBeNull());
  await act(async () =>
    answer.resolve({ ok: true, status: 200, text: async () => JSON.stringify(accepted('a@b.be')) }),
  );
  expect(mockLogin).not.toHaveBeenCalled();
});

const INVALID = 'Reason = INVALID_COMBINATION';
/**
 * The shape of a GraphQL error, with the detail where isInvalidCombination looks for it.
 */
const refusal = (detail: string) => ({ errors: [{ message: 'no', extensions: { detail } }] });
const accepted = (loginEmailHint: string | null) => ({
  data: { validateCardNumber: { existingAccount: true, loginEmailHint } },
});
/**
 * The row that registers compares with this same object, so the spaces around 9000 have to reach
 * handleRegister as typed.
 */
const card = { cardNumber: '250012345678', postalCode: ' 9000 ', houseNumber: '' };

// Status and detail count together: INVALID is the field's mistake with 400, but a general failure
// with 500.
test.each([
  ['an account with a hint is signed in to', 200, accepted('a@b.be'), { login: 'a@b.be' }],
  ['an account without a hint is registered', 200, accepted(''), { registered: card }],
  ['a wrong pair is the field’s mistake', 400, refusal(INVALID), { isFieldWrong: true }],
  ['another bad request is a failure', 400, refusal('other'), { hasFailed: true }],
  ['another status is a failure', 500, refusal(INVALID), { hasFailed: true }],
])('%s', async (_name, status, body, expected) => {
  globalThis.fetch = jest.fn(async () => ({
    ok: status === 200,
    status,
    text: async () => JSON.stringify(body),
  })) as never;
  await type('Yelto Card Number', card.cardNumber);
  await press('Confirm');
  await type('Postal Code', card.postalCode);
  await press('Confirm');

  await waitFor(() =>
    expect({
      login: mockLogin.mock.lastCall?.[0].my_email,
      registered: mockRegister.mock.lastCall?.[0],
      isFieldWrong: screen.queryByText(/houseNumber is incorrect/) ? true : undefined,
      hasFailed: useStore.getState().currentError ? true : undefined,
    }).toEqual(expected),
  );
});
