/*
 * Runs the reminder hook on fake timers, with a deadline 35 minutes ahead and the basket,
 * navigation and alert mocked. Whether the alert was already shown still comes from the real code,
 * which is what the "once" rests on.
 */
import { act, renderHook } from '@testing-library/react';
import { usePektoOrderDeadlineAlert } from './usePektoOrderDeadlineAlert';

const MINUTE = 60_000;
const mockShowAlert = jest.fn();
/**
 * Read when the hook renders, so a test has to set it before renderHook.
 */
let mockDeadline: string;

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ navigate: jest.fn() }),
}));
jest.mock('@/ui/alerts/useAlert', () => ({ useAlert: () => mockShowAlert }));
jest.mock('@/features/ecommerce/basket', () => ({
  ...jest.requireActual('@/features/ecommerce/basket'),
  usePektoBasketContextAmendableUntil: () => null,
  usePektoBasketContextHandoverPoint: () => null,
  usePektoBasketContextIsAmendingOrder: () => false,
  usePektoBasketContextOrderableUntil: () => mockDeadline,
}));

afterEach(() => jest.useRealTimers());

test('who stays on the home is reminded in the last half hour, once', () => {
  jest.useFakeTimers();
  mockDeadline = new Date(Date.now() + 35 * MINUTE).toISOString();
  renderHook(usePektoOrderDeadlineAlert);
  // Goes on in steps of six seconds, each in its own act, so that React handles a state change
  // before the next tick.
  const pass = (minutes: number) => {
    for (let minute = 0; minute < minutes; minute += 0.1)
      act(() => jest.advanceTimersByTime(MINUTE / 10));
  };
  pass(5);
  expect(mockShowAlert).not.toHaveBeenCalled();
  pass(20);
  expect(mockShowAlert).toHaveBeenCalledTimes(1);
});
