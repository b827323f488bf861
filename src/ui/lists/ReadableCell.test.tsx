/*
 * Renders a list, lets its observed elements report a size and shortens the list before the
 * pending timers run, to show that a late size throws nothing. The fake observer puts its
 * callbacks into `reports`, so the test itself decides when sizes arrive.
 */
import { act, render } from '@testing-library/react';
import { Text } from 'react-native';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { KeyboardAwareFlashList } from '../keyboard/KeyboardAwareFlashList';

/** What a browser would call once its views have a new size. */
const reports: (() => void)[] = [];

class SizeObserver {
  private readonly elements = new Set<Element>();
  constructor(report: (entries: { target: Element }[]) => void) {
    // Reads the set at the time of the report: elements observed after construction are included,
    // those unobserved by then are not.
    reports.push(() => report([...this.elements].map((target) => ({ target }))));
  }
  observe = (element: Element) => void this.elements.add(element);
  unobserve = (element: Element) => void this.elements.delete(element);
  disconnect = () => this.elements.clear();
}

const List = ({ rows }: { rows: string[] }) => (
  <PhoneWindow>
    <KeyboardAwareFlashList
      data={rows}
      keyExtractor={(row) => row}
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  </PhoneWindow>
);

test('a list that gets shorter while its rows tell their sizes goes on', () => {
  jest.useFakeTimers();
  window.ResizeObserver = SizeObserver as never;
  // jsdom does no layout and would answer zeros; here each element is 390 wide and 60 high.
  jest
    .spyOn(Element.prototype, 'getBoundingClientRect')
    .mockReturnValue(new DOMRect(0, 0, 390, 60));
  const { rerender } = render(<List rows={['a', 'b', 'c']} />);
  reports.forEach((report) => report());
  // Only place 0 is left now. What the reports have put off to a timer runs after places 1 and 2
  // are gone.
  rerender(<List rows={['c']} />);
  expect(() => act(() => jest.runOnlyPendingTimers())).not.toThrow();
});
