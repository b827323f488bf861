/*
 * Tests reading and changing the main brand's store together, against a small server kept in
 * variables of this module. `request` answers queries and changes from those variables: a test
 * sets them, acts through the hooks, and waits for what the hooks give back. The cache and the
 * app's store outlive a single test, so they are cleared around each one. StoreOfDevice is drawn
 * beside the hooks, because it moves the device's store to the account.
 */
import { focusManager, onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { ClientError } from '@/app/server/clientError';
import { GraphQLClientContext } from '@/app/server/useGraphQLClient';
import { useStore } from '@/app/store/useStore';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { StoreOfDevice } from './StoreOfDevice';
import { useDKMChangePreferredStore } from './useDKMChangePreferredStore';
import { useDKMPreferredStore } from './useDKMPreferredStore';

/**
 * The account keeps the branch ('600') while the hook gives the place ('6001'), so a mix-up of the
 * two ids fails here.
 */
const GENT = { placeId: '6001', branchId: '600', commercialName: 'Harvel Gent' };
const HALLE = { placeId: '6091', branchId: '609', commercialName: 'Harvel Halle' };
const PLACES = [GENT, HALLE];

/** What the server keeps, and whether it accepts changes. */
let preferences: { code: string; value: string }[];
let isRefusing: boolean;
/**
 * Fails only the request by branch; the one by place id still answers.
 */
let isPlaceMissing: boolean;
/**
 * Names of the operations in order of arrival. Refused ones count too, since the name is noted
 * before the answer is made.
 */
let sent: string[];

async function request({ document, variables }: { document: string; variables: never }) {
  const { placeId, branchId, code, value } = variables as Record<string, string>;
  // The name after `query` or `mutation` picks the answer below, so a renamed operation needs its
  // case renamed as well.
  const name = /(?:query|mutation) (\w+)/.exec(document)![1]!;
  sent.push(name);
  switch (name) {
    case 'customerPreferences':
      return { customerPreferences: [...preferences] };
    case 'getPlaceByPlaceId':
      return { placeDetailByPlace: PLACES.find((place) => place.placeId === placeId) };
    case 'getPlaceByBranchAndPlaceType':
      if (isPlaceMissing) throw new Error('no answer');
      return {
        placeDetailByBranchAndPlaceType: PLACES.find((place) => place.branchId === branchId),
      };
    default:
      // Anything but the three queries is taken for a change. The throw comes before the
      // assignment, so a refused change leaves the preferences as they were.
      if (isRefusing) throw new ClientError({ status: 422, errors: [{}] }, { query: '' });
      preferences = [{ code: code!, value: value! }];
      return { updateCustomerPreference: preferences[0] };
  }
}

const useBoth = () => ({ store: useDKMPreferredStore(), change: useDKMChangePreferredStore() });

/**
 * Gives back `result`, whose `current` is replaced with each render: read it anew after each wait.
 */
function render() {
  const server = { graphQLClient: { request }, withDefaultHeaders: () => ({}) };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLClientContext.Provider value={server as never}>
      <QueryClientProvider client={client}>
        <StoreOfDevice />
        {children}
      </QueryClientProvider>
    </GraphQLClientContext.Provider>
  );
  return renderHook(useBoth, { wrapper }).result;
}

const known = (value: string) => ({ is: 'some', value });

/**
 * The token is there in both cases; only `unregistered` tells a customer without an account from
 * one with.
 */
const signIn = (unregistered: boolean) =>
  useEncryptedStore.setState({ accessToken: 'token', unregistered });

beforeEach(() => {
  onlineManager.setOnline(true);
  openChangesOf(String(Math.random()));
  // Queries go through the client in the context, changes through this function. Both end in
  // `request`, so `sent` lists them together.
  sendChangesWith(
    (document, variables) =>
      request({ document: String(document), variables: variables as never }) as never,
  );
  preferences = [];
  isRefusing = false;
  isPlaceMissing = false;
  sent = [];
  // With no store on the device, the next StoreOfDevice to be drawn also forgets which one it has
  // moved. Without that, the last test might not move HALLE, which an earlier test may have tried
  // already.
  useStore.getState().resetDKMSlice();
  useStore.getState().clearErrors();
});

afterEach(() => client.clear());

test('a new customer’s first store counts at once and stays', async () => {
  signIn(false);
  const result = render();
  // The request has to be out first: only then does `isLoading` being false mean that the answer
  // has come.
  await waitFor(() => expect(sent).toContain('customerPreferences'));
  await waitFor(() => expect(result.current.store.isLoading).toBe(false));
  expect(result.current.store.hasPreferredStore).toBe(false);

  const onSuccess = jest.fn();
  act(() => result.current.change({ ...GENT, onSuccess }));
  await waitFor(() => expect(result.current.store.preferredStoreID).toEqual(known('6001')));
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(result.current.store.hasPreferredStore).toBe(true);
  expect(preferences).toEqual([{ code: 'PREF_PREFSTORE_REDUZ', value: '600' }]);
});

test('a refused change gives the store before back, and can be tried again', async () => {
  signIn(false);
  preferences = [{ code: 'PREF_PREFSTORE_REDUZ', value: '600' }];
  const result = render();
  await waitFor(() => expect(result.current.store.preferredStoreID).toEqual(known('6001')));

  isRefusing = true;
  act(() => result.current.change(HALLE));
  // The error shows that the refusal has arrived. Checked any earlier, the old store would prove
  // nothing.
  await waitFor(() => expect(useStore.getState().currentError).toBeTruthy());
  expect(result.current.store.preferredStoreID).toEqual(known('6001'));

  isRefusing = false;
  // The retry kept with the error sends the change again; `change` itself isn't called a second
  // time.
  act(() => void useStore.getState().currentError?.retryAction?.());
  await waitFor(() => expect(result.current.store.preferredStoreID).toEqual(known('6091')));
});

test('a store whose place doesn’t come is neither none nor lost: it can be asked for again', async () => {
  signIn(false);
  preferences = [{ code: 'PREF_PREFSTORE_REDUZ', value: '600' }];
  isPlaceMissing = true;
  const result = render();
  // The account does name a store, only its place is missing: that must read as `failed`, not as
  // `none`.
  await waitFor(() => expect(result.current.store.preferredStoreID.is).toBe('failed'));

  isPlaceMissing = false;
  const store = result.current.store.preferredStoreID;
  act(() => void (store.is === 'failed' && store.retry()));
  await waitFor(() => expect(result.current.store.preferredStoreID).toEqual(known('6001')));
});

test('the store of the account counts, whatever this device remembers', async () => {
  signIn(false);
  preferences = [{ code: 'PREF_PREFSTORE_REDUZ', value: '600' }];
  // Refused, so that the device goes on remembering it.
  isRefusing = true;
  useStore.getState().setPreferredStore(HALLE.placeId, HALLE.commercialName);
  const result = render();
  // Covers the places of both account and device. Without this wait the right name could show
  // merely because the device's place wasn't there yet.
  await waitFor(() => expect(result.current.store.isPlaceLoading).toBe(false));
  await waitFor(() => expect(result.current.store.preferredStoreName).toBe('Harvel Gent'));
});

test('a store chosen in another tab counts once the customer is back in this one', async () => {
  signIn(false);
  preferences = [{ code: 'PREF_PREFSTORE_REDUZ', value: '600' }];
  const result = render();
  await waitFor(() => expect(result.current.store.preferredStoreID).toEqual(known('6001')));

  // The server's value changes while the app is out of focus, and nothing tells the app so:
  // getting the focus back has to make it ask again.
  act(() => focusManager.setFocused(false));
  preferences = [{ code: 'PREF_PREFSTORE_REDUZ', value: '609' }];
  act(() => focusManager.setFocused(true));
  await waitFor(() => expect(result.current.store.preferredStoreID).toEqual(known('6091')));
});

test('a store chosen before there was an account moves to it once, and isn’t lost when refused', async () => {
  signIn(true);
  const result = render();
  act(() => result.current.change(HALLE));
  await waitFor(() => expect(result.current.store.preferredStoreID).toEqual(known('6091')));
  expect(sent).not.toContain('customerPreferences');

  isRefusing = true;
  preferences = [{ code: 'PREF_PREFSTORE_REDUZ', value: '600' }];
  // Nobody calls `change` here: StoreOfDevice sends the store by itself once there is an account.
  act(() => signIn(false));
  await waitFor(() => expect(useStore.getState().currentError).toBeTruthy());
  // The device's store is cleared only after success, so a refusal leaves it in place.
  expect(useStore.getState().preferredStoreID).toBe('6091');

  isRefusing = false;
  act(() => void useStore.getState().currentError?.retryAction?.());
  await waitFor(() => expect(useStore.getState().preferredStoreID).toBeNull());
  expect(result.current.store.preferredStoreID).toEqual(known('6091'));
  // One refused, one retried. A third would mean that StoreOfDevice had sent the same store again.
  expect(sent.filter((name) => name === 'updateCustomerPreference')).toHaveLength(2);
});
