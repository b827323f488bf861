import { fireEvent, render, screen } from '@testing-library/react';
import { withInsets } from '@/app/testing/withInsets';
import { BottomBar } from './BottomBar';

const explain = jest.fn();
const total = { headerCopy: '€ 12,30', onHeaderPress: explain, buttonTitle: 'Check out' };

test('the total leads to its explanation', () => {
  render(<BottomBar {...total} />, withInsets());
  fireEvent.click(screen.getByText('€ 12,30'));
  expect(explain).toHaveBeenCalledTimes(1);
});

test('while the total is worked out one can go on', () => {
  const checkOut = jest.fn();
  render(<BottomBar {...total} onButtonPress={checkOut} isLoading />, withInsets());
  expect(screen.queryByText('€ 12,30')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Check out' }));
  expect(checkOut).toHaveBeenCalledTimes(1);
});

test('a loader of the caller stands for the texts', () => {
  render(<BottomBar {...total} headerLoader={<i>one moment</i>} />, withInsets());
  expect(screen.getByRole('button', { name: 'one moment' })).toBeTruthy();
  expect(screen.queryByText('€ 12,30')).toBeNull();
});
