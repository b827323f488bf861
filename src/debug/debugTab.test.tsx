/*
 * Tests the debug tab through its navigator, screens and store, drawn in a phone window. `openTab`
 * does the whole setup and returns once the first row is there, so a test can query the page at
 * once. The settings and the store are shared by the modules, so a test sets what it depends on
 * before it opens the tab.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { CountryCode } from '@/api/schema/enums';
import { env } from '@/app/buildSettings';
import { setupI18n } from '@/app/language/setupI18n';
import { useStore } from '@/app/store/useStore';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { getNavigator } from '@/navigation/createNavigators';
import { NavContainer } from '@/navigation/NavContainer';
import { registerScreens } from '@/navigation/registry';
import { screens } from './screens';

const DebugNavigator = getNavigator('DebugNavigator');

/**
 * The settings are changed in place and come first, so that the registration and the rendering
 * both see them.
 */
async function openTab(settings: Partial<typeof env> = {}) {
  Object.assign(env, settings);
  registerScreens([screens]);
  await setupI18n();
  render(
    <PhoneWindow>
      <NavContainer>
        <DebugNavigator />
      </NavContainer>
    </PhoneWindow>,
  );
  await screen.findByRole('button', { name: 'App actions' });
}

// Storybook is expected in debug builds only. The whole list of buttons is compared, so an extra
// one or a changed order fails the test.
test.each([
  [true, ['Storage', 'Storybook']],
  [false, ['Storage']],
])(
  'sections stand in the order of their components (debug build: %s)',
  async (isDebugBuild, last) => {
    await openTab({ isDebugBuild });
    expect(screen.getAllByRole('button').map((row) => row.textContent)).toEqual([
      'App actions',
      'Authentication',
      'Dynamic Content',
      'Environments',
      'Feature flags',
      'Deep links & Universal links',
      'Device security',
      'Remote Config',
      ...last,
    ]);
  },
);

test('flags set by hand begin as a copy of the country’s own, each time anew', async () => {
  useStore.setState({ appCountry: CountryCode.Fr });
  await openTab();
  fireEvent.click(screen.getByRole('button', { name: 'Feature flags' }));
  const main = await screen.findByRole('switch', { name: 'Debug flags' });
  // Waiting for `act` lets the store and the switch settle before the next line looks at them.
  const press = async () => act(async () => void fireEvent.click(main));
  await press();
  const copy = useStore.getState().debugFlags!;
  // For France, no name without the suffix may get into the copy.
  expect(Object.keys(copy).filter((name) => !name.endsWith('_france'))).toEqual([]);
  expect(copy).toMatchObject({ yeltoFrance_france: true, lists_france: false });

  // `lists_france` goes from false to true, then the set is switched off and on. The new copy must
  // have false again, which shows that the change was not kept.
  act(() => useStore.getState().setDebugFeatureFlags({ ...copy, lists_france: true }));
  await press();
  expect(useStore.getState().debugFlags).toBeNull();
  await press();
  expect(useStore.getState().debugFlags).toEqual(copy);
});
