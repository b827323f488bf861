import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { showLanguage } from '@/i18n/engine';
import type { Brand } from '../brand';
import { OnboardedGuard } from './OnboardedGuard';
import { RiloOnboardedGuard } from './RiloOnboardedGuard';

const mockOpenInfo = jest.fn();
jest.mock('../storeSelection/useStoreNavigation', () => ({
  useStoreNavigation: () => ({ openInfo: mockOpenInfo }),
}));
jest.mock('../storeSelection/StoreInfoContent', () => ({ StoreInfoContent: () => 'invitation' }));
jest.mock('@/features/onboarding', () => ({
  Greeting: ({ children }: { children: string }) => children,
  useOnboardingVisibility: () => ({ isVisible: true, shouldAnimate: false }),
}));
jest.mock('../home/brandSigns', () => ({ BRAND_SIGNS: {}, BRAND_NAMES: {} }));

const mockIsRegistered = jest.fn();
jest.mock('@/identity/session/authAccessors', () => ({
  useIsUserRegistered: () => mockIsRegistered(),
}));
jest.mock('@/identity/guards/CustomGuard', () => ({
  CustomGuard: ({ visible, children }: { visible: boolean; children: string }) =>
    visible ? 'account' : children,
}));
jest.mock('../brand', () => ({
  useRiloBrand: () => brandOf({ store: { hasPreferredStore: false } }),
}));

const OPEN = { isActive: true };
const CLOSED = { isActive: false };

type Customer = Partial<Omit<Brand, 'preferredStore'>> & { store?: object };

const brandOf = ({ store, ...rest }: Customer) =>
  ({
    name: 'dkm',
    listId: 'list',
    carousel: { isDue: false },
    refetchList: jest.fn(),
    preferredStore: { hasPreferredStore: true, preferredStorePlace: OPEN, ...store },
    ...rest,
  }) as unknown as Brand;

const Stack = createStackNavigator();

function Before() {
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  return <Text onPress={() => navigation.navigate('shop')}>before</Text>;
}

function enter(customer: Customer) {
  const brand = brandOf(customer);
  const Shop = () => (
    <OnboardedGuard brand={brand}>
      <Text>shop</Text>
    </OnboardedGuard>
  );
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: true, animation: 'none' }}>
        <Stack.Screen name="before" component={Before} />
        <Stack.Screen name="shop" component={Shop} options={{ title: 'Harvel' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.click(screen.getByText('before', { selector: 'div' }));
  return brand;
}

const seen = () =>
  ['shop', 'invitation', 'Try again'].filter((text) => screen.queryByText(text) !== null);

beforeAll(() => showLanguage('en'));
beforeEach(() => mockOpenInfo.mockClear());

test.each<[string, Customer, string[]]>([
  ['store and list are there', {}, ['shop']],
  ['no store yet', { store: { hasPreferredStore: false } }, ['invitation']],
  ['no list yet', { listId: undefined }, ['invitation']],
  [
    'whether there is a list is unknown: nobody chooses again',
    { listId: undefined, hasListFailed: true },
    ['Try again'],
  ],
  ['the store is unknown', { store: { hasPreferredStore: false, isError: true } }, ['Try again']],
  ['an old answer is enough', { store: { isError: true }, hasListFailed: true }, ['shop']],
  ['the shop itself has asked for the store again', { store: { isLoading: true } }, ['shop']],
  [
    'closed yesterday, and asked again',
    { store: { preferredStorePlace: CLOSED, isPlaceLoading: true } },
    [],
  ],
])('a customer enters: %s', (_name, customer, expected) => {
  enter(customer);
  expect(seen()).toEqual(expected);
  expect(mockOpenInfo).not.toHaveBeenCalled();
});

test('a closed store leads out of the shop, to the reason, once', () => {
  enter({ store: { preferredStorePlace: CLOSED } });
  expect(seen()).toEqual([]);
  expect(mockOpenInfo).toHaveBeenCalledTimes(1);
});

test.each([
  [false, 'account'],
  [true, 'invitation'],
])('the second brand asks for an account first: registered %s', (isRegistered, expected) => {
  mockIsRegistered.mockReturnValue(isRegistered);
  const { container } = render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="rilo">
          {() => <RiloOnboardedGuard>shop</RiloOnboardedGuard>}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(container.textContent).toContain(expected);
});
