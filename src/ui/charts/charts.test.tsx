/*
 * Renders the charts and reads bar geometry and spoken texts back from the markup. Most bar chart
 * cases go through `drawBars`, which also rejects a drawing with NaN or Infinity in it. The
 * marker's offset is plain arithmetic and is tested without rendering.
 */
import { render, screen } from '@testing-library/react';
import { BarChart } from './BarChart';
import { barChartStyles } from './barChartStyles';
import type { DataPoint } from './barGeometry';
import { HorizontalBarChart } from './HorizontalBarChart';
import { calculateMarkerOffset, RangeChart } from './RangeChart';

const toData = (...values: number[]): DataPoint[] => values.map((y, x) => ({ x: String(x), y }));

const drawBars = (data: DataPoint[], invertAxis = false) => {
  const { container } = render(
    <BarChart
      data={data}
      dimensions={{ width: 400, height: 300 }}
      padding={{ top: 24, bottom: 56, left: 48, right: 48 }}
      categoryStyles={barChartStyles(false)}
      invertAxis={invertAxis}
      showAverage
    />,
  );
  expect(container.innerHTML).not.toMatch(/NaN|Infinity/);
  // Each `rect` counts as a bar, in drawing order. A missing attribute reads as 0, since
  // `Number(null)` is 0.
  return Array.from(container.querySelectorAll('rect'), (bar) => ({
    x: Number(bar.getAttribute('x')),
    height: Number(bar.getAttribute('height')),
    radius: Number(bar.getAttribute('rx')),
  }));
};

describe('a bar chart', () => {
  it('fills its height with the highest value and keeps a stub for nothing', () => {
    // The paddings leave 300 - 24 - 56 = 220 for the highest value. Zero gets 2% of that, 4.4, and
    // 5 of 10 gets half.
    const heights = drawBars(toData(10, 0, 5)).map(({ height }) => height);
    expect(heights).toEqual([220, expect.closeTo(4.4), 110]);
  });

  it('puts the first category at the right when inverted', () => {
    const [first, , last] = drawBars(toData(1, 2, 3), true);
    expect(first!.x).toBeGreaterThan(last!.x);
  });

  it('rounds six bars more than any other number', () => {
    expect(drawBars(toData(1, 2, 3, 4, 5, 6))[0]?.radius).toBe(10);
    expect(drawBars(toData(1, 2, 3, 4, 5))[0]?.radius).toBe(5);
  });

  // The edge cases of the geometry: an average of no values, no distance for a single bar, a
  // highest value of 0, and a bar width of 400 * 0.75 / 200 - 2 = -0.5, which `getBarWidth` lifts
  // to 0.
  it.each([
    ['no data', []],
    ['one bar', [3]],
    ['nothing but zeros', [0, 0, 0]],
    ['more bars than fit', Array.from({ length: 200 }, () => 1)],
  ])('stands %s', (_, values) => {
    expect(drawBars(toData(...values))).toHaveLength(values.length);
  });

  it('can be read aloud', () => {
    render(
      <BarChart
        data={toData(12.5, 0, 30)}
        dimensions={{ width: 400, height: 300 }}
        padding={{}}
        categoryStyles={barChartStyles(false)}
        formatAverageLabel={(average) => `On average ${average.toFixed(1)}`}
        tickFormat={(_, position) => ['MAR', '', 'JAN'][position] ?? ''}
      />,
    );
    // The zero counts in the average: (12.5 + 0 + 30) / 3 is 14.17.
    const chart = screen.getByRole('img', { name: 'On average 14.2' });
    const description = document.getElementById(chart.getAttribute('aria-describedby')!);
    // The zero, whose tick label is empty too, is left out of the description.
    expect(description?.textContent).toBe('MAR 12,5, JAN 30');
  });
});

// 12.5 / 0 is Infinity and 0 / 0 is NaN; either would show up in the markup.
test('the charts of one value stand a range without extent, and round half up and half down', () => {
  const { container } = render(
    <>
      <HorizontalBarChart title="Water" value={12.5} maxValue={0} />
      <RangeChart title="Packaging" minValue={5} maxValue={5} value={5} />
    </>,
  );
  expect(container.innerHTML).not.toMatch(/NaN|Infinity/);
  expect(screen.getByRole('meter', { name: 'Water' }).getAttribute('aria-valuetext')).toBe('13');
});

// The range of 20 covers 200 of the 224, so 0 stands at (0 + 10) / 20 * 200 = 100.
test.each([
  [0, 100],
  [10, 200],
  [-10, 0],
])('the marker of %d between -10 and 10 stands %d from the left', (value, offset) => {
  const range = { minValue: -10, maxValue: 10, trackWidth: 224 };
  expect(calculateMarkerOffset(value, range)).toBe(offset);
});
