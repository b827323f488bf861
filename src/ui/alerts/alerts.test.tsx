/*
 * Shows alerts through the portal and sheet providers and checks what each way of leaving one does
 * and reports. Presses and the mocked `trackEvent` can write into one shared list, so its content
 * also proves their order. Timers are faked: what waits for one happens when `comeToRest` runs
 * them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { withInsets } from '@/app/testing/withInsets';
import { Analytics } from '@/identity/analytics/analytics';
import { PortalProvider } from '../portal/PortalProvider';
import { BottomSheetProvider } from '../sheets/BottomSheetProvider';
import { type AlertRequest, useAlert } from './useAlert';

const comeToRest = () => act(() => jest.runAllTimers());

function showAlert(request: AlertRequest) {
  // Filled while Screen renders, so that the hook's function can be called from outside a
  // component.
  let show!: ReturnType<typeof useAlert>;
  function Screen() {
    show = useAlert();
    return null;
  }
  render(
    <PortalProvider>
      <BottomSheetProvider>
        <Screen />
      </BottomSheetProvider>
    </PortalProvider>,
    withInsets(),
  );
  show(request);
  comeToRest();
}

const tracking = { topic: 'delete list' };
const events: unknown[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  events.length = 0;
  jest.spyOn(Analytics, 'trackEvent').mockImplementation((event) => void events.push(event));
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Every style but "cancel" reports a confirmation.
test.each([
  ['destructive', 'action confirmation'],
  ['secondary', 'action confirmation'],
  ['default', 'action confirmation'],
  ['cancel', 'action cancel'],
] as const)('a %s button acts once, then reports "%s"', (style, event_name) => {
  const onPress = () => events.push('pressed');
  showAlert({ title: 'Delete?', buttons: [{ text: 'Yes', style, onPress }], tracking });
  const button = screen.getByRole('button', { name: 'Yes' });
  fireEvent.click(button);
  // No timer has run since the first click, so the button is still there; `isAnswered` drops this
  // one.
  fireEvent.click(button);
  expect(events).toEqual([
    'pressed',
    {
      event_name,
      action_name: 'delete list',
      action_method: 'click: button',
      action_button: 'Yes',
    },
  ]);
  comeToRest();
  expect(screen.queryByRole('dialog')).toBeNull();
});

// No button was pressed, so the report carries no `action_button`.
test.each([
  ['a tap beside it', 'bottomSheetOverlay'],
  ['its close control for screen readers', 'accessibilityButton'],
])('%s cancels, without a button to name', (_way, control) => {
  const onOverlayPress = jest.fn();
  showAlert({ title: 'Delete?', onOverlayPress, tracking });
  fireEvent.click(screen.getByTestId(control));
  comeToRest();
  expect(onOverlayPress).toHaveBeenCalledTimes(1);
  expect(events).toEqual([
    {
      event_name: 'action cancel',
      action_name: 'delete list',
      action_method: 'click: outside box',
    },
  ]);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('the way back closes it whatever the request answers, and nothing is reported', () => {
  const onClosed = jest.fn();
  // The sheet is told to close before this answer is asked for, so false can't keep it open.
  showAlert({ title: 'Delete?', onBackButtonPress: () => false, onClosed, tracking });
  fireEvent.keyDown(document.body, { key: 'Escape' });
  comeToRest();
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(events).toEqual([]);
});
