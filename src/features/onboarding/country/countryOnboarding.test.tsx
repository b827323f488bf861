import { act, fireEvent, render, screen } from '@testing-library/react';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useStore } from '@/app/store/useStore';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { showLanguage } from '@/i18n/engine';
import { getNavigator } from '@/navigation/createNavigators';
import { NavContainer } from '@/navigation/NavContainer';
import { registerScreens } from '@/navigation/registry';
import { OnboardingCountryWrapper } from './OnboardingCountryWrapper';

type Profile = { phone?: object[]; missingMandatoryData?: string[] };

let mockProfile: Profile | undefined;
jest.mock('@/features/profile', () => ({
  ...jest.requireActual('@/features/profile'),
  useSelectProfile: () => ({ data: mockProfile && { profile: mockProfile } }),
  useMandatoryDataCheck: () => undefined,
}));

const SignedInStack = getNavigator('LoggedInNavigator');
const Tabs = () => <OnboardingCountryWrapper>the tabs</OnboardingCountryWrapper>;

const mobile = (countryCode: string) => ({ phone: [{ type: 'mobile', countryCode }] });
const flags = { yeltoFrance: true, countrySelection: true };

async function open(profile: Profile | undefined, state: object = {}, unregistered = false) {
  mockProfile = profile;
  useStore.setState({ ...useStore.getInitialState(), debugFlags: flags });
  useStore.setState({ appCountry: 'BE', appCountryStatus: 'initialized', ...state });
  useEncryptedStore.setState({ accessToken: 'token', refreshToken: 'token', unregistered });
  registerScreens([{ screens: { LOGGED_IN_APP_NAVIGATOR: Tabs } }]);
  render(
    <PhoneWindow>
      <NavContainer>
        <SignedInStack initialRoute="LOGGED_IN_APP_NAVIGATOR" />
      </NavContainer>
    </PhoneWindow>,
  );
  await act(async () => {});
}

/** The country that is proposed, or what is there in place of the question. */
const shown = () => {
  if (screen.queryByText('the tabs')) return 'tabs';
  const choice = screen.queryByRole('radio', { checked: true });
  return choice?.getAttribute('aria-label') ?? 'waiting';
};

beforeAll(async () => {
  await showLanguage('en');
  useA11yStore.setState({ reduceMotionEnabled: true });
});

test.each<[string, string, Profile | undefined, object?, boolean?]>([
  ['a French number', 'France', mobile('33')],
  ['a number of a country without shops', 'Belgium', mobile('31')],
  ['a Belgian number', 'tabs', mobile('32')],
  ['a fixed number only', 'tabs', { phone: [{ type: 'fixed', countryCode: '33' }] }],
  ['no profile', 'tabs', undefined],
  ['a country chosen before', 'tabs', mobile('33'), { appCountryStatus: 'userDefined' }],
  ['one shop country', 'tabs', mobile('33'), { debugFlags: { countrySelection: true } }],
  ['no account', 'tabs', { ...mobile('33'), missingMandatoryData: ['phone'] }, {}, true],
  ['missing data', 'waiting', { ...mobile('33'), missingMandatoryData: ['phone'] }],
])('%s: %s', async (_name, expected, profile, state = {}, unregistered = false) => {
  await open(profile, state, unregistered);
  expect(shown()).toBe(expected);
});

test('the country that the app has already is kept as the answer, and nothing starts afresh', async () => {
  await open(mobile('33'), { preferredStoreID: '1' });
  fireEvent.click(screen.getByRole('radio', { name: 'Belgium' }));
  fireEvent.click(screen.getByRole('button', { name: 'Ready' }));
  const { appCountry, appCountryStatus, preferredStoreID } = useStore.getState();
  expect([appCountry, appCountryStatus, preferredStoreID]).toEqual(['BE', 'userDefined', '1']);
  expect(shown()).toBe('tabs');
});
