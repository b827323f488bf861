import type { ComponentType } from 'react';
import { IconDrawing, type DrawingProps } from './IconDrawing';
import { IconSource } from './iconSource';

export type DrawingComponent = ComponentType<DrawingProps>;

const createDrawing = (source: IconSource): DrawingComponent =>
  function Drawing(props) {
    return <IconDrawing source={source} {...props} />;
  };

/** Every icon as a component of its own, for a screen that draws one particular shape: `<icons.iconsHomeYeltoShape />`. */
export const icons = Object.fromEntries(
  Object.values(IconSource).map((source) => [`icons${source}`, createDrawing(source)]),
) as Record<`icons${IconSource}`, DrawingComponent>;
