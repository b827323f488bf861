/*
 * Works both steppers by clicks alone. The paged flow is read through its progress bar, the
 * circles through their tabs and the calls they make. No page really scrolls here, so a step
 * changes only by way of the buttons.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { CircleSteps } from './CircleSteps';
import { HorizontalStepper, type Step } from './HorizontalStepper';

/**
 * Titles serve as keys too. `Back` asks for the index before its own, which is -1 on the first
 * step.
 */
const createSteps = (titles: string[]) =>
  new Map<string, Step>(
    titles.map((title) => [
      title,
      {
        title,
        renderStep: ({ stepIndex, onPressNextStep, onPressElement }) => (
          <>
            <button onClick={onPressNextStep}>{`On from ${title}`}</button>
            <button onClick={() => onPressElement(stepIndex - 1)}>Back</button>
          </>
        ),
      },
    ]),
  );

const progress = () => screen.getByRole('progressbar').getAttribute('aria-valuetext');
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

describe('a flow of steps', () => {
  // Takes the place of real scrolling. The step changes all the same, because `onPressElement`
  // sets it itself right after asking for the scroll.
  beforeAll(() => {
    Element.prototype.scroll = jest.fn();
  });

  it('goes on and back, builds only the step that is on, and stays on the last one', () => {
    render(<HorizontalStepper steps={createSteps(['Pump', 'Fuel', 'Pay'])} initialStep={2} />);
    expect(progress()).toBe('2 of 3');
    // A single button that leads on means that the other two pages are empty.
    expect(screen.getAllByRole('button', { name: /On from/ })).toHaveLength(1);

    press('Back');
    expect(progress()).toBe('1 of 3');
    // Index -1 is held at 0, so the first step stays on.
    press('Back');
    expect(progress()).toBe('1 of 3');

    // Each button is found only if the press before has led to its step. The second `Pay` presses
    // on from the last page.
    for (const step of ['Pump', 'Fuel', 'Pay', 'Pay']) press(`On from ${step}`);
    expect(progress()).toBe('3 of 3');
  });

  it('needs no header for a single step', () => {
    render(<HorizontalStepper steps={createSteps(['Pump'])} />);
    expect(screen.queryByRole('progressbar')).toBeNull();
    expect(screen.getByRole('button', { name: 'On from Pump' })).toBeTruthy();
  });
});

test('circles tell which step is on, and which was pressed', () => {
  const onPress = jest.fn();
  const steps = ['Pump', 'Fuel', 'Pay'];
  const { rerender } = render(<CircleSteps steps={steps} activeId={1} onPress={onPress} />);
  expect(screen.getByRole('tab', { selected: true })).toBe(screen.getByRole('tab', { name: '2' }));
  fireEvent.click(screen.getByRole('tab', { name: '3' }));
  // -1 matches no position, so no tab is selected, and `disabled` has to swallow the press that
  // follows.
  rerender(<CircleSteps steps={steps} activeId={-1} onPress={onPress} disabled />);
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
  fireEvent.click(screen.getByRole('tab', { name: '1' }));
  // The one call is from the third circle, counted from 0; the disabled row added none.
  expect(onPress.mock.calls).toEqual([[2]]);
});
