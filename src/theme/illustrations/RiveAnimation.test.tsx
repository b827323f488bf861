/*
 * Switches the reduced motion setting while the animation is mounted and checks that picture and
 * player swap each time, without a new render call.
 */
import { act, render, screen } from '@testing-library/react';
import { useA11yStore } from '@/app/device/useA11yStore';
import { illustrationsSuccessIngredientsToBasket as still } from './pictures';
import { RiveAnimation } from './RiveAnimation';

// The player is replaced by a line of text, so the test sees which animation was asked for without
// playing it.
jest.mock('./RiveRenderer', () => ({
  RiveRenderer: ({ resourceName }: { resourceName: string }) => <p>{resourceName} plays</p>,
}));

test('the still picture takes over as soon as less motion is asked for, and gives way again', () => {
  render(
    <RiveAnimation source="ingredients" size={350} imageFallback={still} testID="animation" />,
  );
  const container = screen.getByTestId('animation');
  expect(screen.getByText('ingredients plays')).toBeTruthy();
  expect(container.style.maxHeight).toBe('350px');

  act(() => useA11yStore.setState({ reduceMotionEnabled: true }));
  expect(screen.queryByText('ingredients plays')).toBeNull();
  expect(screen.getByRole('presentation')).toBeTruthy();
  // The height limit belongs to the playing animation; the still picture goes without it.
  expect(container.style.maxHeight).toBe('');

  act(() => useA11yStore.setState({ reduceMotionEnabled: false }));
  expect(screen.getByText('ingredients plays')).toBeTruthy();
});
