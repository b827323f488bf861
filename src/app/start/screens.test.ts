import { featureScreens } from './screens';

test('no two features bring the same screen', () => {
  const brought = featureScreens.flatMap(({ screens = {}, within = {}, frames = {} }) => [
    ...Object.keys(screens),
    ...Object.keys(frames),
    ...Object.entries(within).flatMap(([stack, own]) =>
      Object.keys(own).map((route) => `${route} in ${stack}`),
    ),
  ]);
  expect(brought.filter((name, index) => brought.indexOf(name) !== index)).toEqual([]);
});
