/** @jest-environment node */
import { compareVersions, parseSemanticVersion } from './semanticVersion';

// Parts compare as numbers: 1.10.0 is above 1.9.0 and beta.11 above beta.2, where text order would
// say the opposite.
test.each([
  ['1.2.3', '1.2.3', true, '1.2.3'],
  ['1.9.0', '1.10.0', false, '1.10.0'],
  ['2.0.0', '1.99.99', false, '2.0.0'],
  ['2.4.0', '2.4', true, '2.4.0'],
  ['1.0.0-beta.2', '1.0.0', false, '1.0.0'],
  ['1.0.0-beta.11', '1.0.0-beta.2', false, '1.0.0-beta.11'],
])('installed %s against %s', (installed, other, isEqual, highest) => {
  expect(compareVersions(parseSemanticVersion(installed), other)).toEqual({ isEqual, highest });
});

// Major and minor are both required, so '1' is no version either.
test.each(['', 'latest', '1'])('%p cannot be compared', (text) => {
  expect(compareVersions(parseSemanticVersion('1.0.0'), text)).toBeUndefined();
});
