/*
 * Runs the two hooks behind a store choice without their screens: the check of a tapped store with
 * the server, and the making of a brand's list. The fetch, the alert and the list call are mocks.
 * The error store is the real one, because a retry travels through it.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { MessageType } from '@/api/schema/enums';
import { useStore } from '@/app/store/useStore';
import type { ListedPlace } from '@/features/stores';
import type { Brand } from '../brand';
import { useCheckedChoice } from './useCheckedChoice';
import { useRequiredList } from './useRequiredList';

/**
 * Jest lifts jest.mock above the imports and lets a factory refer to outer variables only when
 * their names begin with "mock". They are read when a hook is called, by which time they are set.
 */
const mockFetchPlace = jest.fn();
jest.mock('@/features/stores', () => ({
  // The default covers a place without messages: nothing is found, so it doesn't count as closed.
  getStoreMessage: (type: string, messages: { messageType: { id: string } }[] = []) =>
    messages.find(({ messageType }) => messageType.id === type),
  useFreshPlace: () => mockFetchPlace,
}));
const mockShowAlert = jest.fn();
jest.mock('@/ui/alerts/useAlert', () => ({ useAlert: () => mockShowAlert }));
const mockCreateList = jest.fn();
jest.mock('@/features/lists', () => ({
  useShoppingListActions: () => ({ handleCreateOrUpdateList: mockCreateList }),
}));

beforeEach(() => {
  // This forgets the calls but keeps the implementations, so a test that fetches sets its own
  // answer.
  jest.clearAllMocks();
  useStore.getState().clearErrors();
});

const GENT = { placeId: '6001', isActive: true } as ListedPlace;
const HALLE = { placeId: '6091', isActive: true } as ListedPlace;

function openFinder() {
  const onChosen = jest.fn();
  const brand = { name: 'dkm' } as Brand;
  const { result } = renderHook(() => useCheckedChoice({ brand, onChosen }));
  // All taps start before the first answer is handled, and they share the choose of one render.
  // Only a ref, not state, can tell them of each other.
  const choose = (...places: ListedPlace[]) =>
    act(async () => void (await Promise.all(places.map(result.current.choose))));
  return { onChosen, choose };
}

test('a store that the list shows as open is refused when it has closed since', async () => {
  const { onChosen, choose } = openFinder();
  // The place is still active here, so the message alone makes it closed.
  const messages = [{ messageType: { id: MessageType.TemporaryClosure }, messageText: 'Works' }];
  mockFetchPlace.mockResolvedValue({ ...GENT, messages });
  await choose(GENT);
  expect(mockShowAlert).toHaveBeenCalledWith(expect.objectContaining({ description: 'Works' }));
  expect(onChosen).not.toHaveBeenCalled();
});

test('of several taps the last store counts, once', async () => {
  const { onChosen, choose } = openFinder();
  mockFetchPlace.mockImplementation(async (placeId: string) => ({ placeId, isActive: true }));
  // 6001 is noted first, then 6091 replaces it, and the second tap on 6091 returns at once. The
  // answer for 6001 finds 6091 noted and is dropped, which leaves a single call.
  await choose(GENT, HALLE, HALLE);
  expect(onChosen.mock.calls).toEqual([[HALLE]]);
});

test('a store that can’t be checked can be tried again', async () => {
  const { onChosen, choose } = openFinder();
  mockFetchPlace.mockRejectedValueOnce(new Error('no answer')).mockResolvedValue(GENT);
  await choose(GENT);
  expect(onChosen).not.toHaveBeenCalled();
  act(() => void useStore.getState().currentError?.retryAction?.());
  await waitFor(() => expect(onChosen).toHaveBeenCalledWith(GENT));
});

// The number is how often a list is made. Only the first row has no id, no request under way and
// no failure.
test.each([
  ['there is none', {}, 1],
  ['there is one', { listId: 'list' }, 0],
  ['the answer is on its way', { isListLoading: true }, 0],
  ['nobody knows', { hasListFailed: true }, 0],
])('a brand’s list is made only when %s', (_name, known, times) => {
  const brand = { list: {}, ...known } as Brand;
  renderHook(() => useRequiredList(brand));
  expect(mockCreateList).toHaveBeenCalledTimes(times);
});
