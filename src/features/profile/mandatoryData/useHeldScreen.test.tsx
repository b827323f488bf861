import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import type { GetProfileQuery } from '@/api/schema';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { UNSAFE_NAV_REF_STATIC as navigation } from '@/navigation/containerReference';
import { getNavigator } from '@/navigation/createNavigators';
import { NavContainer } from '@/navigation/NavContainer';
import { registerScreens } from '@/navigation/registry';
import { PROFILE_KEYS } from '../data/queryKeys';
import { useHeldScreen } from './useHeldScreen';

const SignedInStack = getNavigator('LoggedInNavigator');

const client = new QueryClient();
const know = (missingMandatoryData: string[]) =>
  client.setQueryData(PROFILE_KEYS.profile, {
    profile: { missingMandatoryData },
  } as GetProfileQuery);

const signOut = jest.fn();
function Question() {
  useHeldScreen({
    isNeeded: ({ missingMandatoryData }) => Boolean(missingMandatoryData?.length),
    onBackButton: signOut,
  });
  return null;
}

const question = 'MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN';
const openApp = () => navigation.navigate('LOGGED_IN_APP_NAVIGATOR');
const follow = (way: () => void) => {
  act(way);
  return navigation.getCurrentRoute()?.name;
};

test('nothing leads past the question before the profile has the answer', () => {
  registerScreens([
    {
      screens: {
        LOGGED_IN_BOOT_SCREEN: () => null,
        LOGGED_IN_APP_NAVIGATOR: () => null,
        MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN: Question,
      },
    },
  ]);
  render(
    <PhoneWindow>
      <QueryClientProvider client={client}>
        <NavContainer>
          <SignedInStack />
        </NavContainer>
      </QueryClientProvider>
    </PhoneWindow>,
  );
  know(['lastName']);
  follow(openApp);
  expect(follow(() => navigation.navigate('MODAL_NAVIGATOR', { screen: question }))).toBe(question);
  expect(follow(openApp)).toBe(question);
  expect(signOut).not.toHaveBeenCalled();
  expect(follow(() => navigation.goBack())).toBe(question);
  expect(signOut).toHaveBeenCalledTimes(1);

  know([]);
  expect(follow(openApp)).toBe('LOGGED_IN_APP_NAVIGATOR');
});
