import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { OrderUnit } from '@/api/schema/enums';
import { showLanguage } from '@/i18n/engine';
import {
  ShopsProductActionSheet,
  type ShopsProductActionSheetProps,
} from './ShopsProductActionSheet';

beforeAll(() => showLanguage('en'));
beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const { Piece, Weight } = OrderUnit;
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const field = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Quantity' });

/** A host that does what it is told, and notes it. */
function open(props: Partial<ShopsProductActionSheetProps>) {
  const told: unknown[] = [];
  function Host() {
    const [isOpen, setIsOpen] = useState(true);
    return (
      isOpen && (
        <ShopsProductActionSheet
          orderUnits={[Piece]}
          {...props}
          onUpdate={(...change) => told.push(change)}
          onDelete={() => told.push('delete')}
          onClose={() => {
            told.push('close');
            setIsOpen(false);
          }}
        />
      )
    );
  }
  render(<Host />);
  // As after a press by finger. With the focus in it the sheet would wait for somebody at a keyboard.
  act(() => (document.activeElement as HTMLElement).blur());
  return told;
}

test('it closes three seconds after the last change', () => {
  const told = open({ initialQuantity: 2, initialOrderUnit: Piece });
  wait(2500);
  press('Increase the quantity');
  wait(2900);
  expect(told).toEqual([[3, Piece, 'click: +/-']]);
  wait(100);
  expect(told.at(-1)).toBe('close');
});

test('it stays open while somebody types, and reports what was confirmed', () => {
  const told = open({ initialQuantity: 1.5, initialOrderUnit: Weight });
  act(() => field().focus());
  fireEvent.change(field(), { target: { value: '2,25' } });
  wait(10_000);
  expect(told).toEqual([]);
  press('Use this quantity');
  expect(told).toEqual([[2.3, Weight, 'input: typed']]);
  wait(3000);
  expect(told.at(-1)).toBe('close');
});

test.each([
  ['5', () => act(() => field().blur()), [[5, Piece, 'input: typed']], '5'],
  ['5', () => press('Keep the previous quantity'), [], '2'],
  ['', () => act(() => field().blur()), [], '2'],
])('who has typed "%s" and goes on', (typed, goOn, expected, shown) => {
  const told = open({ initialQuantity: 2, initialOrderUnit: Piece });
  act(() => field().focus());
  fireEvent.change(field(), { target: { value: typed } });
  goOn();
  act(() => field().blur());
  expect(told).toEqual(expected);
  expect(field().value).toBe(shown);
});

test("Android's way back closes the keyboard, which leaves the field", () => {
  const follow = jest.spyOn(Keyboard, 'addListener');
  const told = open({ initialQuantity: 2, initialOrderUnit: Piece });
  act(() => field().focus());
  fireEvent.change(field(), { target: { value: '5' } });
  const [, hide] = follow.mock.calls.findLast(([event]) => event === 'keyboardDidHide')!;
  act(() => void hide({} as never));
  expect(told).toEqual([[5, Piece, 'input: typed']]);
});

test('a lone comma changes nothing', () => {
  const told = open({ initialQuantity: 1.5, initialOrderUnit: Weight });
  act(() => field().focus());
  fireEvent.change(field(), { target: { value: ',' } });
  press('Use this quantity');
  expect(told).toEqual([]);
  expect(field().value).toBe('1,5');
});

test('down to nothing it closes first, and the line is still deleted', () => {
  const told = open({ initialQuantity: 0.1, initialOrderUnit: Weight });
  press('Lower the quantity');
  expect(told).toEqual(['close', 'delete']);
});

test('where there is a choice it waits for the unit, and begins at one', () => {
  const told = open({ orderUnits: [Weight, Piece], canChooseUnits: true });
  wait(10_000);
  press('Per kg');
  expect(told).toEqual([[1, Weight, 'click: button']]);
  wait(3000);
  expect(told.at(-1)).toBe('close');
});

test('who takes back the choice of a new product leaves the sheet', () => {
  const told = open({ orderUnits: [Weight, Piece], canChooseUnits: true });
  press('Cancel');
  expect(told).toEqual(['close']);
});
