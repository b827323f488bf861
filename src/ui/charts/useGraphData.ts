/*
 * Prepares data points for drawing, and does so again only for a new array: changing `data` in
 * place goes unnoticed.
 */
import { useMemo } from 'react';
import { getAverage, getBarFillHeight, getMinBarHeight, type DataPoint } from './barGeometry';

export const useGraphData = (data: readonly DataPoint[]) =>
  useMemo(() => {
    // Only the drawn heights are raised to this; the average and the empty categories come from
    // the raw values.
    const minimum = getMinBarHeight(data);
    return {
      average: getAverage(data.map(({ y }) => y)),
      emptyCategories: data.filter(({ y }) => y === 0).map(({ x }) => x),
      formattedGraphData: data.map(({ x, y }) => ({ x, y: getBarFillHeight(y, minimum) })),
    };
  }, [data]);
