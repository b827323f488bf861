import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BottomBar } from './BottomBar';

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 34, left: 0 },
};
const show = (bar: ReactElement) =>
  render(<SafeAreaProvider initialMetrics={METRICS}>{bar}</SafeAreaProvider>);

const explain = jest.fn();
const total = { headerCopy: '€ 12,30', onHeaderPress: explain, buttonTitle: 'Check out' };

test('the total leads to its explanation', () => {
  show(<BottomBar {...total} />);
  fireEvent.click(screen.getByText('€ 12,30'));
  expect(explain).toHaveBeenCalledTimes(1);
});

test('while the total is worked out one can go on', () => {
  const checkOut = jest.fn();
  show(<BottomBar {...total} onButtonPress={checkOut} isLoading />);
  expect(screen.queryByText('€ 12,30')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Check out' }));
  expect(checkOut).toHaveBeenCalledTimes(1);
});

test('a loader of the caller stands for the texts', () => {
  show(<BottomBar {...total} headerLoader={<i>one moment</i>} />);
  expect(screen.getByRole('button', { name: 'one moment' })).toBeTruthy();
  expect(screen.queryByText('€ 12,30')).toBeNull();
});
