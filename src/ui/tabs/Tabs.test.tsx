/*
 * Draws the bar in a DOM and checks its roles, its presses and the inline styles that place the
 * indicator. The window's width reaches the code both as a constant read on import and as a live
 * measurement, so the mock and `resizeTo` set both to 360. Width and motion setting outlast a
 * test, hence the hooks around each one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useSharedValue } from 'react-native-reanimated';
import { useA11yStore } from '@/app/device/useA11yStore';
import { Tabs, type TabsProps } from './Tabs';

jest.mock('@/theme/metrics', () => {
  const { Metrics, ...others } = jest.requireActual('@/theme/metrics');
  return { ...others, Metrics: { ...Metrics, width: 360 } };
});

const resizeTo = (width: number) =>
  act(() => {
    Object.defineProperty(document.documentElement, 'clientWidth', {
      value: width,
      configurable: true,
    });
    window.dispatchEvent(new Event('resize'));
  });
beforeEach(() => resizeTo(360));

const WEEKS = [{ title: 'Last week' }, { title: 'This week' }, { title: 'Next week' }];

function Bar({ scrolledTo = 0, ...props }: Partial<TabsProps> & { scrolledTo?: number }) {
  const scrollXPosition = useSharedValue(scrolledTo);
  return <Tabs tabs={WEEKS} onPressTab={() => {}} scrollXPosition={scrollXPosition} {...props} />;
}

/**
 * The indicator has no role to be found by, but it is drawn after the tabs and so comes last.
 */
const findIndicator = () => screen.getByRole('tablist').lastElementChild as HTMLElement;

afterEach(() => useA11yStore.setState({ reduceMotionEnabled: false }));

test('tabs are counted from 1, the pages to go to from 0', () => {
  const onPressTab = jest.fn();
  render(<Bar activeTabIndex={2} onPressTab={onPressTab} />);
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('This week');
  fireEvent.click(screen.getByRole('tab', { name: 'Next week' }));
  expect(onPressTab).toHaveBeenCalledWith(2);
});

// Both rows scroll to 540, halfway between the second and third page. Over three tabs that is 540
// / 3 = 180, while less motion ignores the scroll and gives (2 - 1) * 360 / 3 = 120.
test.each([
  ['follows the pages', false, 180],
  ['stands under its tab with less motion', true, 120],
])('the indicator %s', (_name, reduceMotionEnabled, left) => {
  useA11yStore.setState({ reduceMotionEnabled });
  render(<Bar activeTabIndex={2} scrolledTo={1.5 * 360} />);
  expect(findIndicator().style.width).toBe('120px');
  expect(findIndicator().style.transform).toBe(`translateX(${left}px)`);
});

// 600 / 3 = 200, waited for because the animated style may follow the resize later.
test('the indicator stays as wide as its tab when the window changes', async () => {
  render(<Bar />);
  resizeTo(600);
  await waitFor(() => expect(findIndicator().style.width).toBe('200px'));
});

test('while loading the bar is busy and offers no tabs', () => {
  render(<Bar isLoading />);
  expect(screen.getByRole('tablist').getAttribute('aria-busy')).toBe('true');
  expect(screen.queryAllByRole('tab')).toEqual([]);
});
