/*
 * Turns the JSON reports of two test runners into one shape: a count of passes and a list of
 * failures ready to print. Both readers hand their own reading of the parsed report to readReport,
 * which deals with the file.
 */
import {existsSync, readFileSync} from 'node:fs';
import {relative} from 'node:path';
import type {JSONReport, JSONReportSuite} from '@playwright/test/reporter';

export type Outcome = {passed: number; failures: string[]};

type UnitReport = {
  numPassedTests: number;
  testResults: {name: string; status: string; assertionResults: {status: string; fullName: string}[]}[];
};

/** A report is missing when the tests could not even start. */
function readReport<Report>(file: string, read: (report: Report) => Outcome): Outcome {
  // A missing file gives 0 passed and no failures, so an empty failure list alone does not prove
  // that tests ran.
  return existsSync(file)
    ? read(JSON.parse(readFileSync(file, 'utf8')) as Report)
    : {passed: 0, failures: []};
}

export const readUnitTests = (file: string) =>
  readReport<UnitReport>(file, ({numPassedTests, testResults}) => ({
    passed: numPassedTests,
    failures: testResults
      .filter(({status}) => status === 'failed')
      .flatMap(({name, assertionResults}) => {
        const path = relative('.', name);
        const failed = assertionResults.filter(({status}) => status === 'failed');
        // A file can fail without a failed assertion, for instance when it throws while loading;
        // its path alone then stands for the failure.
        return failed.length > 0 ? failed.map(({fullName}) => `${path}: ${fullName}`) : [path];
      }),
  }));

/**
 * A test that passes only on a retry is "flaky" to Playwright: it is not in `expected`, yet its
 * spec is ok, so it appears neither among the passes nor among the failures.
 */
export const readBrowserTests = (file: string) =>
  readReport<JSONReport>(file, ({stats, suites}) => ({
    passed: stats.expected,
    failures: suites.flatMap(findFailures),
  }));

function findFailures({specs, suites = []}: JSONReportSuite): string[] {
  // Suites nest, so failures of this level come first and those of inner suites follow by
  // recursion; a suite without inner ones may lack the field.
  return [
    ...specs.filter(({ok}) => !ok).map(({file, title}) => `tests/browser/${file}: ${title}`),
    ...suites.flatMap(findFailures),
  ];
}
