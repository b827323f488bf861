/*
 * Checks how the page reacts to the height of its content, and what its close button calls. The
 * scrolling part is replaced by a plain element that hands its size callback to the test, which
 * then reports any height it likes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { withInsets } from '@/app/testing/withInsets';
import type { ScrollableProps } from '../lists/Scrollable';
import { ImageCTAModal } from './ImageCTAModal';

/**
 * Set again whenever the replaced part renders, so the test calls the callback of the latest
 * render.
 */
let reportSize: ScrollableProps['onContentSizeChange'];
jest.mock('../lists/Scrollable', () => ({
  Scrollable: ({ children, onContentSizeChange }: ScrollableProps) => {
    reportSize = onContentSizeChange;
    return <main>{children}</main>;
  },
}));

const isFooterInPage = () =>
  screen.getByRole('main').contains(screen.getByRole('button', { name: 'Continue' }));

test('a page that stays too long keeps its buttons in sight and its text readable', () => {
  render(
    <ImageCTAModal
      subTitle="A long story"
      descriptionColor="grey"
      actionButtonProps={{ label: 'Continue' }}
    />,
    withInsets(),
  );
  expect(isFooterInPage()).toBe(true);
  // Reports the same excessive height four times. The text goes from 14 to 12 and stays there, so
  // repeated reports can't shrink it further.
  const sizes = [1, 2, 3, 4].map(() => {
    act(() => reportSize?.(390, 9999));
    return screen.getByText('A long story').style.fontSize;
  });
  expect(sizes).toEqual(['14px', '12px', '12px', '12px']);
  // Once the content is reported as short, the buttons stand outside the scrolled part.
  act(() => reportSize?.(390, 0));
  expect(isFooterInPage()).toBe(false);
});

test('closing does what the cancel button does, unless told otherwise', () => {
  const cancel = jest.fn();
  const close = jest.fn();
  const page = { hasCloseButton: true, cancelButtonProps: { label: 'Not now', onPress: cancel } };
  const { rerender } = render(<ImageCTAModal {...page} />, withInsets());
  fireEvent.click(screen.getByTestId('closeButton'));
  rerender(<ImageCTAModal {...page} closeButtonCallback={close} />);
  fireEvent.click(screen.getByTestId('closeButton'));
  // One call each shows that the second click reached only `closeButtonCallback` and didn't cancel
  // as well.
  expect([cancel.mock.calls.length, close.mock.calls.length]).toEqual([1, 1]);
});
