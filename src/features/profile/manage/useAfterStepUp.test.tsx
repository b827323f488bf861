import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { useAfterStepUp } from './useAfterStepUp';

jest.mock('@/platform/reloads', () => ({ getKept: () => 'email', keepForReload: jest.fn() }));

const Stack = createStackNavigator();

test('who comes back from the second factor finds the wanted page as soon as it counts', async () => {
  const email = jest.fn();
  function Screen() {
    useAfterStepUp({ email });
    return null;
  }
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="PROFILE_MANAGE" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
  expect(email).not.toHaveBeenCalled();
  const stepUpAmrExpirationDate = new Date(Date.now() + 60_000).toISOString();
  await act(async () => useEncryptedStore.setState({ stepUpAmr: 'mfa', stepUpAmrExpirationDate }));
  expect(email).toHaveBeenCalledTimes(1);
});
