/*
 * Tests the developer badge, its menu and the change of environment from the login screen, with
 * the app's own store and bottom sheet. `openLogin` draws just the badge's slot as the login
 * screen, and `press` then goes from button to button by name. The push device that a test
 * provides is called during a reset, which lets the test hold the reset up or note the state at
 * that moment.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { env } from '@/app/buildSettings';
import { setupI18n } from '@/app/language/setupI18n';
import { providePushDevice } from '@/app/store/reset/pushDevice';
import { useStore } from '@/app/store/useStore';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { DebugWidgetSlot, provideDebugWidget } from '@/features/onboarding/login/DebugWidgetSlot';
import { B2CService } from '@/identity/provider/B2CService';
import { AZURE_TENANTS } from '@/identity/provider/tenants';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { getNavigator } from '@/navigation/createNavigators';
import { NavContainer } from '@/navigation/NavContainer';
import { registerScreens } from '@/navigation/registry';
import { PortalProvider } from '@/ui/portal/PortalProvider';
import { BottomSheetProvider } from '@/ui/sheets/BottomSheetProvider';
import { screens } from '../screens';
import { DebugWidget } from './DebugWidget';

const AuthNavigator = getNavigator('AuthNavigator');

/**
 * Settings, widget, screens and texts must all be in place before the first render.
 */
async function openLogin(settings: Partial<typeof env>) {
  Object.assign(env, settings);
  provideDebugWidget(DebugWidget);
  registerScreens([{ screens: { LOGIN: DebugWidgetSlot } }, screens]);
  await setupI18n();
  render(
    <PhoneWindow>
      <NavContainer>
        <PortalProvider>
          <BottomSheetProvider>
            <AuthNavigator />
          </BottomSheetProvider>
        </PortalProvider>
      </NavContainer>
    </PhoneWindow>,
  );
  // Lets pending promises and effects settle. It can't wait for a button, since some builds show
  // none.
  await act(async () => {});
}

const press = async (name: RegExp) => {
  // Waits for the button, because a sheet or screen may still be opening after the press before.
  fireEvent.click(await screen.findByRole('button', { name }));
  await act(async () => {});
};

test('builds for customers have no badge', async () => {
  await openLogin({ canDebug: false, canChangeEnv: false });
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  [{ canDebug: true, canChangeEnv: false }, ['Force refetch remote config', 'Reset app']],
  [
    { canDebug: false, canChangeEnv: true },
    ['Change environment', 'Force refetch remote config', 'Reset app'],
  ],
])('a build with %j offers %j', async (settings, rows) => {
  await openLogin(settings);
  // The badge is labelled "Developer menu, Local", so the name of the environment finds it.
  await press(/Local/);
  await screen.findByText(rows[0]!);
  const menu = screen.getByRole('dialog');
  const buttons = [...menu.querySelectorAll('[role=button]')].map((row) => row.textContent);
  // Buttons without text are dropped; the rest must match in number and order.
  expect(buttons.filter(Boolean)).toEqual(rows);
  // Nothing sets the remote text here, so the brackets are empty.
  expect(menu.textContent).toContain(`${env.versionNumber} ()`);
});

test('the menu closes once the app has been reset', async () => {
  // The reset waits for this promise, and calling `end` resolves it, so the test decides when the
  // reset is over.
  let end: () => void;
  providePushDevice(() => () => new Promise<void>((resolve) => (end = resolve)));
  // Gives the reset something to clear: the null at the end would prove nothing without it.
  useEncryptedStore.setState({ accessToken: 'a' });
  await openLogin({ canDebug: true });
  await press(/Local/);
  await press(/Reset app/);
  // The reset still hangs here, so the sheet has to be open.
  expect(screen.getByRole('dialog')).toBeTruthy();
  await act(async () => end());
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(useEncryptedStore.getState().accessToken).toBeNull();
});

test('a session ends where it began, and then the app moves to the other environment', async () => {
  const endedIn: string[] = [];
  // Notes which environment the store holds at the moment the session ends.
  providePushDevice(() => async () => endedIn.push(useStore.getState().apiEnv));
  useEncryptedStore.setState({ accessToken: 'a' });
  await openLogin({ canDebug: true, canChangeEnv: true });
  await press(/Local/);
  await press(/Change environment/);
  // Anchored, to pick the row that begins with the name.
  await press(/^SYST/);

  // Not anchored, as the badge's label begins with "Developer menu".
  expect(await screen.findByRole('button', { name: /SYST/ })).toBeTruthy();
  // "Local" and not "SYST" proves that the session ended before the environment changed.
  expect(endedIn).toEqual(['Local']);
  expect(useEncryptedStore.getState().accessToken).toBeNull();
  expect(B2CService.tenant).toBe(AZURE_TENANTS.SYST);
});
