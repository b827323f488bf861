/*
 * Tests the sheets from the outside, by what a screen can call and what then stands in the
 * document. A small app renders the provider and passes the actions and the open state out to the
 * test through one object. Requests don't show by themselves here: time is faked, so a test asks
 * for a sheet, lets the timers run and then looks. The last two tests leave the provider out and
 * try the focus hook alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { Text, TextInput, View } from 'react-native';
import { withInsets } from '@/app/testing/withInsets';
import { useThemedStyles } from '@/theme/themedStyles';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Modal } from '../modals/Modal';
import { PortalProvider } from '../portal/PortalProvider';
import { BottomSheetProvider } from './BottomSheetProvider';
import { useBottomSheetActions } from './useBottomSheetActions';
import { useBottomSheetState } from './useBottomSheetState';
import { useModalFocus } from './useModalFocus';

type Sheets = ReturnType<typeof useBottomSheetActions>;

const Brand = () => <Text>{useThemedStyles().themeName}</Text>;

/** Gives the test the actions of a screen in the given brand. */
function renderApp(theme = 'yelto') {
  // Written to while the components draw, so a test reads what the last drawing saw. Read its
  // fields afresh after each step; a copy taken earlier goes stale.
  const app = { sheets: undefined as unknown as Sheets, isOpen: false, screenDrawings: 0 };
  function Screen() {
    app.sheets = useBottomSheetActions();
    app.screenDrawings++;
    return null;
  }
  // Apart from Screen on purpose: a component that reads the open state is drawn again when it
  // changes, and that would spoil the count in screenDrawings.
  function State() {
    app.isOpen = useBottomSheetState().isOpen;
    return null;
  }
  render(
    <PortalProvider>
      <BottomSheetProvider>
        <ThemeProvider theme={theme}>
          <Screen />
          <State />
        </ThemeProvider>
      </BottomSheetProvider>
    </PortalProvider>,
    withInsets(),
  );
  return app;
}

/**
 * Gives undefined when there is no dialog, and throws when there are several, so it also checks
 * that one sheet has replaced the other.
 */
const getShown = () => screen.queryByRole('dialog')?.textContent;
/**
 * Runs the wait before a sheet shows as well as the slides, including timers that are set on the
 * way. Inside act, React has drawn the outcome before the next line looks.
 */
const comeToRest = () => act(() => jest.runAllTimers());
const pressEscape = () => fireEvent.keyDown(document.body, { key: 'Escape' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the screen that opens a sheet is not drawn again, and the sheet has its brand', () => {
  const app = renderApp('dkm');
  app.sheets.showBottomSheet({ component: <Brand /> });
  // Asking alone shows nothing yet; the sheet comes with the timers.
  expect(screen.queryByRole('dialog')).toBeNull();

  comeToRest();
  expect(screen.getByRole('dialog').textContent).toBe('dkm');
  // One drawing is the first one: opening the sheet has added none.
  expect(app).toMatchObject({ isOpen: true, screenDrawings: 1 });
});

test('what has to be answered first can be, though a sheet has come since', () => {
  const app = renderApp();
  // A second root, outside the providers of the app, so the modal isn't part of what the sheet's
  // provider draws.
  render(
    <Modal isVisible accessibilityLabel="Terms">
      <Text>Agree</Text>
    </Modal>,
  );
  app.sheets.showBottomSheet({ component: <Text>News</Text> });
  comeToRest();
  expect(screen.getByText('News')).toBeTruthy();
  // An inert ancestor would take clicks and focus away from the button text, though it could still
  // be found.
  expect(screen.getByText('Agree').closest('[inert]')).toBeNull();
});

test('closing tells the request first, then the callback of the flow, once', () => {
  const events: string[] = [];
  const app = renderApp();
  app.sheets.showBottomSheet({ props: { onClosed: () => events.push('request') } });
  comeToRest();
  act(() => app.sheets.closeBottomSheet());
  // Registered after closing has begun but before the timers run, which is still in time. The
  // second callback replaces this one, so its event must not turn up in the list.
  app.sheets.onBottomSheetClosed(() => events.push('replaced'));
  app.sheets.onBottomSheetClosed(() => events.push(`flow, open: ${app.isOpen}`));
  comeToRest();
  // The callback still sees the sheet as open: it runs before State is drawn with the new value,
  // which the next line finds.
  expect(events).toEqual(['request', 'flow, open: true']);
  expect(app.isOpen).toBe(false);

  // A second sheet would bring out a callback that had been kept: the list would then grow beyond
  // its two events.
  app.sheets.showBottomSheet({});
  comeToRest();
  expect(events).toHaveLength(2);
});

test('a sheet asked for while another one closes, or once it has closed, stays', () => {
  const onClosed = jest.fn();
  const app = renderApp();
  app.sheets.showBottomSheet({ component: <Text>one</Text>, props: { onClosed } });
  comeToRest();
  // Both calls come before the timers run. Closing applies to the first sheet, which is open, and
  // not to the second, which is still waiting.
  act(() => {
    app.sheets.showBottomSheet({ component: <Text>two</Text> });
    app.sheets.closeBottomSheet();
  });
  comeToRest();
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('dialog').textContent).toBe('two');

  act(() => app.sheets.closeBottomSheet());
  // Asks for a sheet from inside the closing of another. If the end of closing reset the state
  // after the callback, the third sheet would be lost.
  app.sheets.onBottomSheetClosed(() =>
    app.sheets.showBottomSheet({ component: <Text>three</Text> }),
  );
  comeToRest();
  expect(screen.getByRole('dialog').textContent).toBe('three');
  expect(app.isOpen).toBe(true);
});

test('a request can be taken back before and while it shows, never what has taken its place', () => {
  const app = renderApp();
  const show = (text: string) => app.sheets.showBottomSheet({ component: <Text>{text}</Text> });

  const takeBackProgress = show('Paying');
  comeToRest();
  const takeBackResult = show('Paid');
  // By now Paid has been asked for but may not show yet, so this covers taking back a request that
  // is about to be replaced. The call further down repeats it once Paid shows; neither may touch
  // Paid.
  act(takeBackProgress);
  comeToRest();
  expect(getShown()).toBe('Paid');
  act(takeBackProgress);
  const takeBackNext = show('Next');
  // Taken back before the timers run, so Next never shows and the open sheet keeps its content.
  takeBackNext();
  comeToRest();
  expect(getShown()).toBe('Paid');

  act(takeBackResult);
  comeToRest();
  expect(getShown()).toBeUndefined();
  expect(app.isOpen).toBe(false);
});

test('a menu stays open until its handler closes it', () => {
  const onPress = jest.fn();
  const app = renderApp();
  app.sheets.showBottomSheet({
    component: <Text>not this</Text>,
    menuItems: [
      { title: 'Rename', onPress },
      { title: 'Delete', disabled: true, onPress },
    ],
  });
  comeToRest();
  const [rename, remove] = screen.getAllByRole('menuitem');
  fireEvent.click(rename!);
  fireEvent.click(remove!);
  // One call from two clicks: the disabled row has swallowed its own.
  expect(onPress).toHaveBeenCalledTimes(1);
  // Shows two things at once: the menu is still open after a press, and the component in the same
  // request was left out.
  expect(screen.getByRole('dialog').textContent).toBe('RenameDelete');
});

// Each row holds the end of the test's name, the settings of the request, the way to leave and the
// number of dialogs left afterwards: 0 for closed, 1 for still open.
test.each([
  [
    'closes by a tap beside it',
    {},
    () => fireEvent.click(screen.getByTestId('bottomSheetOverlay')),
    0,
  ],
  [
    'stays when taps beside it are switched off',
    { closeOnOverlayTap: false },
    () => fireEvent.click(screen.getByTestId('bottomSheetOverlay')),
    1,
  ],
  ['closes by the way back', {}, pressEscape, 0],
  ['leaves the way back to its request', { onBackButtonPress: () => true }, pressEscape, 1],
])('a sheet %s', (_, props, leave, remaining) => {
  const app = renderApp();
  app.sheets.showBottomSheet({ props });
  comeToRest();
  leave();
  comeToRest();
  expect(screen.queryAllByRole('dialog')).toHaveLength(remaining);
});

test('the app below is out of reach meanwhile, and the focus comes back', () => {
  const app = renderApp();
  // Stands outside the rendered app and has the focus before the sheet opens, so there is a
  // definite place for it to return to.
  const opener = document.createElement('button');
  document.body.append(opener);
  opener.focus();
  app.sheets.showBottomSheet({ component: <Text>Hello</Text> });
  comeToRest();
  expect(document.activeElement).toBe(screen.getByRole('dialog'));

  pressEscape();
  comeToRest();
  expect(document.activeElement).toBe(opener);
  opener.remove();
});

test('a sheet that slides away takes no more keys', () => {
  const onPress = jest.fn();
  function Sheet({ isClosing = false }) {
    // While closing, the layer is still shown but no longer active, as it is during a slide.
    const { layer, dialog } = useModalFocus({ isActive: !isClosing, isShown: true, isClosing });
    return (
      <View ref={layer}>
        <View ref={dialog}>
          <TextInput onSubmitEditing={onPress} />
        </View>
      </View>
    );
  }
  const { rerender } = render(<Sheet />);
  const pressEnter = () => fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });
  pressEnter();
  rerender(<Sheet isClosing />);
  // The field is still in the document and gets the key, but its handler must not run: the count
  // stays at the 1 from the first press.
  pressEnter();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a dialog is named after its heading, also when that comes later', async () => {
  const Content = () => {
    const [hasCome, setHasCome] = useState(false);
    // The third argument of setTimeout is passed on, so this calls setHasCome(true). The void
    // keeps the timer's id from being returned to React as a cleanup.
    useEffect(() => void setTimeout(setHasCome, 0, true), []);
    return hasCome && <h2>Harvel</h2>;
  };
  const Dialog = () => {
    const { layer, dialog } = useModalFocus({ isActive: true, isShown: true });
    return (
      <View ref={layer}>
        <View ref={dialog} testID="dialog">
          <Content />
        </View>
      </View>
    );
  };
  render(<Dialog />);
  // Waits until the name is there, and moves the faked time on while it does; at the first drawing
  // there is no heading to take it from.
  await screen.findByLabelText('Harvel');
});
