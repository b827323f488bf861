/** What browsers have and jsdom lacks. */
const { TextDecoder, TextEncoder } = require('node:util');
const { deserialize, serialize } = require('node:v8');

globalThis.TextEncoder ??= TextEncoder;
globalThis.TextDecoder ??= TextDecoder;
globalThis.structuredClone ??= (value) => deserialize(serialize(value));

if (typeof window !== 'undefined') {
  // A busy machine needs longer than the second that is usual.
  require('@testing-library/dom').configure({ asyncUtilTimeout: 20_000 });
  window.matchMedia ??= (media) => ({
    media,
    matches: false,
    addEventListener() {},
    removeEventListener() {},
    addListener() {},
    removeListener() {},
  });
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  HTMLCanvasElement.prototype.getContext = () => null;
}

/** Tests have all code and icons at once, as phones do: nothing arrives after the test has drawn its screen. */
jest.mock('../../src/theme/icons/laterDrawings', () =>
  jest.requireActual('../../src/theme/icons/laterDrawings.ts'),
);
jest.mock('../../src/ui/moving', () => jest.requireActual('../../src/ui/moving.ts'));
