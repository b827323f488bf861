/*
 * Runs the real form, its rules and its navigation, and replaces what lies at the edges:
 * permissions, camera, connection, alerts, the request and the way out. Cards are refused through
 * mockAdd, and codes are scanned by calling the handler that the camera mock has caught. The first
 * test follows refusals from number to number, the second follows scans. Both use one mounted form
 * per test, since refusals and settled scans live in its state.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { setupI18n } from '@/app/language/setupI18n';
import { ClientError } from '@/app/server/clientError';
import { useStore } from '@/app/store/useStore';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { getNavigator } from '@/navigation/createNavigators';
import { NavContainer } from '@/navigation/NavContainer';
import { registerScreens } from '@/navigation/registry';
import type { BarcodeCameraProps } from '@/platform/barcodeCamera';
import { screens } from '../../screens';

jest.mock('@/platform/permissions', () => ({
  cameraPermission: { check: async () => 'granted', request: async () => 'granted' },
}));
/**
 * Holds the handler of the camera rendered last. Jest lifts its mocks above the imports and lets
 * their factories use outer variables only if the names begin with "mock".
 */
let mockSee: BarcodeCameraProps['onBarcodeScanned'];
jest.mock('@/platform/barcodeCamera', () => ({
  BarcodeCamera: ({ onBarcodeScanned }: BarcodeCameraProps) => {
    mockSee = onBarcodeScanned;
    return null;
  },
}));
jest.mock('@/app/internet/useOfflineToast', () => ({
  useOfflineToast: () => ({
    // Acts as if the device were online, calling onSuccess straight away.
    performOnline: ({ onSuccess }: { onSuccess: () => void }) => onSuccess(),
  }),
}));
jest.mock('@/ui/alerts/useAlert', () => ({ useAlert: () => jest.fn() }));
const mockAdd = jest.fn();
// The arrow function delays the access to mockAdd until a card is sent; the factory itself may run
// before that constant is set.
jest.mock('./addGiftCard', () => ({ addGiftCard: (card: unknown) => mockAdd(card) }));
const mockFinish = jest.fn();
jest.mock('./useFinishAdding', () => ({ useFinishAdding: () => mockFinish }));

const AddGiftCardsNavigator = getNavigator('AddGiftCardsNavigator');

/**
 * Rejects the next call alone. After it mockAdd returns undefined again, which the form takes for
 * success.
 */
const refuse = (status: number, type = '') =>
  mockAdd.mockRejectedValueOnce(
    new ClientError({ status, errors: [{ extensions: { status, type } }] }, { query: '' }),
  );

const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
/**
 * Awaiting an async act() lets the validation that a change sets off finish before the test goes
 * on.
 */
const type = (name: string, text: string) =>
  act(async () => fireEvent.change(field(name), { target: { value: text } }));
const press = (button: HTMLElement) => act(async () => fireEvent.click(button));
const getButton = () => screen.getByRole('button', { name: 'Add voucher' });
const getError = () => useStore.getState().currentError?.message;
const isOff = () => getButton().getAttribute('aria-disabled') === 'true';

const BLOCKED = /your voucher is blocked for 24 hours/;
const UNKNOWN = /We don't recognise this barcode/;
const MISREAD = /This isn't the barcode of a voucher/;

beforeEach(async () => {
  sessionStorage.clear();
  jest.clearAllMocks();
  await setupI18n();
  // The store outlives a single test, so an error left in it would satisfy getError() in the next.
  useStore.getState().clearErrors();
  registerScreens([{ ...screens, frames: {} }]);
  render(
    <PhoneWindow>
      <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
        <NavContainer>
          <AddGiftCardsNavigator />
        </NavContainer>
      </QueryClientProvider>
    </PhoneWindow>,
  );
  await screen.findByRole('textbox', { name: 'Barcode' });
});

test('a blocked card stays blocked, and an unknown one tried next is only unknown', async () => {
  await type('Barcode', '6299 0000 0000 0017');
  await type('Security code', '1234');
  // Both fields are filled, but the terms aren't ticked yet.
  expect(isOff()).toBe(true);
  await press(screen.getByRole('checkbox'));

  refuse(400, '/problem/bad-request/wrong-combination');
  await press(getButton());
  await waitFor(() => expect(getError()).toMatch(/doesn't match with the card number/));
  await waitFor(() => expect(isOff()).toBe(false));

  refuse(403);
  await press(getButton());
  await screen.findByText(BLOCKED);
  // The blanks typed above are gone by the time the card is sent.
  expect(mockAdd).toHaveBeenLastCalledWith({
    physicalGiftCardNumber: '6299000000000017',
    securityCode: '1234',
  });

  // Another number lifts the refusal, as refusals are kept by number.
  await type('Barcode', '1');
  await waitFor(() => expect(isOff()).toBe(false));
  refuse(404);
  await press(getButton());
  await screen.findByText(UNKNOWN);
  // Nothing is sent here: the message comes from the refusal remembered for this number, even
  // though '1' was refused in between.
  await type('Barcode', '6299000000000017');
  await screen.findByText(BLOCKED);
  expect(isOff()).toBe(true);

  // A proxy that takes the app for a robot knows nothing of cards.
  await type('Barcode', '2');
  await waitFor(() => expect(isOff()).toBe(false));
  // The same status as for a blocked card, but '2' must not be marked as blocked, so the button
  // comes back. The next press succeeds.
  refuse(403, '/problem/protection');
  await press(getButton());
  await waitFor(() => expect(isOff()).toBe(false));
  await press(getButton());
  await waitFor(() => expect(mockFinish).toHaveBeenCalledTimes(1));
});

const scan = async (data: string) => {
  // Reset first, so that waitFor() can't be satisfied by the handler of an earlier scan.
  mockSee = undefined;
  await press(screen.getByRole('button', { name: 'Scan barcode' }));
  await waitFor(() => expect(mockSee).toBeDefined());
  await act(async () => mockSee?.({ type: 'code128', data }));
  await screen.findByRole('textbox', { name: 'Barcode' });
};

test('the camera fills in numbers alone, and each code once', async () => {
  await scan('0042');
  expect(field('Barcode').value).toBe('0042');
  await scan('TICKET');
  expect(field('Barcode').value).toBe('0042');
  expect(screen.getByRole('textbox', { name: 'Barcode', description: MISREAD })).toBeTruthy();
  await type('Barcode', '43');
  expect(screen.queryByRole('textbox', { description: MISREAD })).toBeNull();
  // Differs from 'TICKET', the scan before it, so it replaces the typed 43. The next '0042' equals
  // its predecessor and leaves 44 alone.
  await scan('0042');
  await type('Barcode', '44');
  await scan('0042');
  expect(field('Barcode').value).toBe('44');
});
