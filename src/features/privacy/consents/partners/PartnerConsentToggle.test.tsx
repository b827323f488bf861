import { act, fireEvent, render, screen } from '@testing-library/react';
import { setupI18n } from '@/app/language/setupI18n';
import type { AlertRequest } from '@/ui/alerts/useAlert';
import { PartnerConsentToggle } from './PartnerConsentToggle';

jest.mock('@/app/internet/useOfflineToast', () => ({
  useOfflineToast: () => ({ performOnline: ({ onSuccess }: never) => (onSuccess as () => void)() }),
}));
const mockShowAlert = jest.fn<void, [AlertRequest]>();
jest.mock('@/ui/alerts/useAlert', () => ({ useAlert: () => mockShowAlert }));

const onToggle = jest.fn();

async function press(isConsentGiven: boolean) {
  await setupI18n();
  onToggle.mockClear();
  render(
    <PartnerConsentToggle
      isConsentGiven={isConsentGiven}
      partnerName="Medivo"
      onToggle={onToggle}
    />,
  );
  fireEvent.click(screen.getByRole('switch'));
}
const isOn = () => screen.getByRole('switch').getAttribute('aria-checked') === 'true';

test('a consent is given with one press', async () => {
  await press(false);
  expect(onToggle.mock.calls).toEqual([[true]]);
});

test('a withdrawal waits for the answer, and any way out of the question is a no', async () => {
  await press(true);
  const question = mockShowAlert.mock.lastCall![0];
  expect(isOn()).toBe(false);
  fireEvent.click(screen.getByRole('switch'));
  expect(mockShowAlert).toHaveBeenCalledTimes(1);
  act(() => question.onClosed?.());
  expect(isOn()).toBe(true);
  expect(onToggle).not.toHaveBeenCalled();

  fireEvent.click(screen.getByRole('switch'));
  const { buttons, onClosed } = mockShowAlert.mock.lastCall![0];
  act(() => {
    buttons!.find(({ style }) => style === 'destructive')!.onPress!();
    onClosed?.();
  });
  expect(isOn()).toBe(false);
  expect(onToggle.mock.calls).toEqual([[false]]);
});
