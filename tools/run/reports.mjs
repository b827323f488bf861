/** Reads what the test runners have written down: how many passed, and what the others say. */
import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));
/**
 * Test runners colour their messages; the control characters go, as these texts are passed on as
 * plain ones.
 */
const tell = (title, message) => `● ${title}\n\n${stripVTControlCharacters(message).trim()}\n`;

export function readUnitReport(file) {
  const { numPassedTests, numFailedTests, testResults } = readJson(file);
  const failedFiles = testResults.filter(({ status }) => status === 'failed');
  // A file that can't even be loaded has no test that could fail.
  const unreadable = failedFiles.filter(({ assertionResults }) =>
    assertionResults.every(({ status }) => status !== 'failed'),
  );
  // A file that couldn't be loaded counts as one failure: two failed tests in one file and another
  // file that can't be loaded make three failed, but two entries in failures, one for each file.
  return {
    passed: numPassedTests,
    failed: numFailedTests + unreadable.length,
    failures: failedFiles.map(({ name, message }) => tell(relative('.', name), message)),
  };
}

export function readJourneyReport(file) {
  const { stats, errors, suites } = readJson(file);
  // Suites nest to any depth, and either list may be absent, so this gathers a suite's own specs
  // and then those of the suites within.
  const specs = (suite) => [...(suite.specs ?? []), ...(suite.suites ?? []).flatMap(specs)];
  const failures = suites
    .flatMap(specs)
    .filter(({ ok }) => !ok)
    .map(({ file: name, line, title, tests }) => {
      const [{ results }] = tests;
      // A repeated test has several results; the last one tells how it ended.
      const { errors: messages, attachments } = results.at(-1);
      return tell(
        `e2e/${name}:${line} ${title}`,
        [
          ...messages.map(({ message }) => message),
          ...attachments
            .filter(({ path }) => path)
            .map(({ name: kind, path }) => `${kind}: ${relative('.', path)}`),
        ].join('\n'),
      );
    });
  // Errors outside any test are counted as failures too, and are listed first.
  return {
    passed: stats.expected,
    failed: stats.unexpected + errors.length,
    failures: [...errors.map(({ message }) => tell('journeys', message)), ...failures],
  };
}
