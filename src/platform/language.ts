/* oxlint-disable no-extend-native, unicorn/no-array-sort */
/**
 * What an engine may lack of the language, the phones' one above all. The app imports it before anything else: other
 * files use it while they load.
 */
if (!('toSorted' in Array.prototype)) {
  Object.defineProperty(Array.prototype, 'toSorted', {
    value<Item>(this: Item[], compare?: (first: Item, second: Item) => number) {
      return [...this].sort(compare);
    },
    configurable: true,
    writable: true,
  });
}
