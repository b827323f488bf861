import { readStackFrames } from './stackFrames';

const DRAW = {
  function: 'draw',
  filename: 'https://a.example/@ours/app.js',
  lineno: 1,
  colno: 234,
};
const START = { function: '?', filename: 'https://a.example/app.js', lineno: 2, colno: 5 };

test.each([
  [
    'Chrome',
    `TypeError: x is not a function
    at draw (https://a.example/@ours/app.js:1:234)
    at Array.map (<anonymous>)
    at https://a.example/app.js:2:5`,
  ],
  [
    'Firefox and Safari',
    `draw@https://a.example/@ours/app.js:1:234
map@[native code]
@https://a.example/app.js:2:5
`,
  ],
])('the calls that led to an error, as %s writes them', (_browser, stack) => {
  expect(readStackFrames(stack)).toEqual([START, DRAW]);
});
