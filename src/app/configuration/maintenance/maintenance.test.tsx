import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { env } from '@/app/buildSettings';
import { AppStorage } from '@/app/storage/appStorage';
import { reloadApp } from '@/platform/reloadApp';
import { ThemeProvider } from '@/theme/ThemeProvider';
import type { AlertRequest } from '@/ui/alerts/useAlert';
import type { RemoteValues } from '../defaultRemoteConfig';
import { RemoteConfig } from '../RemoteConfig';
import { ForcedUpdateWrapper } from './ForcedUpdateWrapper';
import { MaintenanceWrapper } from './MaintenanceWrapper';
import { provideUsableQRCodeView } from './UsableQRCode';

let mockAlert: AlertRequest | undefined;
jest.mock('@/ui/alerts/useAlert', () => ({
  useAlert: () => (request: AlertRequest) => {
    mockAlert = request;
  },
}));

jest.mock('@/platform/reloadApp', () => ({ reloadApp: jest.fn() }));

let mockTell: (data: string) => void;
jest.mock('@/platform/serverEvents', () => ({
  followServerEvents: (_url: string, tell: (data: string) => void) => {
    mockTell = tell;
  },
}));

const configure = (values: RemoteValues) => act(() => mockTell(JSON.stringify(values)));

const build = env as { isDebugBuild: boolean };

const show = (children: ReactNode) =>
  render(
    <SafeAreaProvider>
      <ThemeProvider>{children}</ThemeProvider>
    </SafeAreaProvider>,
  );

const app = <Text>The app</Text>;

beforeAll(async () => {
  globalThis.fetch = jest.fn(() => Promise.reject(new Error('dead')));
  await RemoteConfig.init();
  provideUsableQRCodeView(() => <Text>QR code</Text>);
});

beforeEach(() => {
  build.isDebugBuild = false;
  mockAlert = undefined;
  AppStorage.clearStorage();
  configure({});
});

test('maintenance closes the app, leaves the QR code and ends by itself', () => {
  show(<MaintenanceWrapper>{app}</MaintenanceWrapper>);
  configure({ maintenanceMode: true });
  expect(screen.queryByText('The app')).toBeNull();
  screen.getByText('QR code');
  configure({ maintenanceMode: false });
  screen.getByText('The app');
});

test.each([
  ['the installed version', env.versionNumber, false],
  ['a text that is no version', 'soon', false],
  ['a higher version, which came as a number,', 99, true],
])('%s as the lowest supported one', (_name, minSupportedVersion, isForced) => {
  configure({ minSupportedVersion, reqSupportedVersion: minSupportedVersion });
  show(<ForcedUpdateWrapper>{app}</ForcedUpdateWrapper>);
  expect(screen.queryByText('The app') === null).toBe(isForced);
  expect(screen.queryByText('QR code') !== null).toBe(isForced);
  expect(mockAlert).toBeUndefined();
  // Nobody is closed out by what comes later, and a mistake can be taken back.
  configure({ minSupportedVersion: isForced ? undefined! : 99 });
  screen.getByText('The app');
});

test('in a browser the new version comes with the page', async () => {
  configure({ minSupportedVersion: '99.0' });
  show(<ForcedUpdateWrapper>{app}</ForcedUpdateWrapper>);
  fireEvent.click(await screen.findByTestId('forcedUpdate'));
  expect(reloadApp).toHaveBeenCalledTimes(1);
});

test('developers are let through', () => {
  build.isDebugBuild = true;
  configure({ maintenanceMode: true, minSupportedVersion: '99.0' });
  show(
    <MaintenanceWrapper>
      <ForcedUpdateWrapper>{app}</ForcedUpdateWrapper>
    </MaintenanceWrapper>,
  );
  screen.getByText('The app');
});

test.each([
  ['a press beside it', () => mockAlert!.onOverlayPress!()],
  ['the back button', () => void mockAlert!.onBackButtonPress!()],
])('an update is recommended until the customer declines it with %s', (_way, decline) => {
  configure({ reqSupportedVersion: '99.0' });
  const wrapper = <ForcedUpdateWrapper>{app}</ForcedUpdateWrapper>;
  show(wrapper).unmount();
  act(decline);
  mockAlert = undefined;
  show(wrapper);
  screen.getByText('The app');
  expect(mockAlert).toBeUndefined();
});
