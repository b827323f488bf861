import type * as developerTools from '@/debug';

const Nothing = () => null;

/** What builds for customers have in place of `@/debug`: the bundler exchanges the two (`metro.config.js`). */
const { DebugWidget, Gallery, screens }: typeof developerTools = {
  DebugWidget: Nothing,
  Gallery: Nothing,
  screens: {},
};

export { DebugWidget, Gallery, screens };
