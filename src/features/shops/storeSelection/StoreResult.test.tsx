/*
 * Renders the last page of the store choice inside real nested navigators and checks which route
 * is in front once its main button has been pressed. The page sits in a stack of its own within
 * the outer one, so leaving has a parent to go back in. The cases differ in the held action and
 * the route they end on, and the brand is a plain object whose mocks record what the page calls.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import type { ListedPlace } from '@/features/stores';
import { showLanguage } from '@/i18n/engine';
import type { Brand } from '../brand';
import { StoreResult } from './StoreResult';

jest.mock('./ChosenStore', () => ({ ChosenStore: () => null }));
jest.mock('./ListBanner', () => ({ ListBanner: () => null }));
// This status isn't 'failed' and isCreating is absent, so the page offers its main button and
// doesn't disable it.
jest.mock('./useRequiredList', () => ({ useRequiredList: () => ({ status: 'ready' }) }));

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

beforeAll(() => showLanguage('en'));

test.each([
  ['on the screen that asked for a store', () => {}, 'favourites'],
  ['elsewhere', () => navigation.navigate('promotions'), 'promotions'],
  ['nowhere', null, 'favourites'],
])(
  'the choice of a store ends where the customer wanted to go on: %s',
  (_case, heldAction, end) => {
    // Without a preferred store, complete() has to send the choice once more, which the last
    // expectation counts.
    const brand = {
      name: 'dkm',
      preferredStore: { hasPreferredStore: false },
      changePreferredStore: jest.fn(),
      heldAction,
      holdAction: jest.fn(),
      completeOnboarding: jest.fn(),
    };
    const Result = () => (
      <StoreResult brand={brand as unknown as Brand} place={{ isActive: true } as ListedPlace} />
    );
    const Choice = () => (
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="result" component={Result} />
      </Stack.Navigator>
    );
    render(
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="favourites">{() => <Text>prices</Text>}</Stack.Screen>
          <Stack.Screen name="choice" component={Choice} />
          <Stack.Screen name="promotions">{() => <Text>offers</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    // The container starts on favourites, its first screen, so the choice lies on top of it and
    // going back ends there.
    act(() => navigation.navigate('choice'));
    fireEvent.click(screen.getByRole('button', { name: 'Start shopping' }));
    expect(navigation.getCurrentRoute()?.name).toBe(end);
    // It was refused when it was chosen.
    expect(brand.changePreferredStore).toHaveBeenCalledTimes(1);
  },
);
