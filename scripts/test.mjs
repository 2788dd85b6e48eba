// Runs all checks, then prints the names of those that failed and the total number of tests. With --quick,
// runs only the quick ones: types, lint, format, versions, names in the docs, and unit tests.
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join, relative } from 'node:path';
import { ensureBrowser } from './browser.mjs';
import { webBuilds } from './buildWeb.mjs';
import { findMissing } from './docs.mjs';
import { checkPhoneProjects } from './phoneProjects.mjs';
import { checkNode, exportBundle, installPackages, root, runTool } from './tools.mjs';

checkNode();
await installPackages();

const isQuick = process.argv.includes('--quick');
const reports = join(root, 'dist', 'reports');
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

const total = { passed: 0, failed: [] };

/**
 * Runs a step, and prints its output if it fails. Adds its tests to the total: the number of those that
 * passed, and the names of the others. A step without tests counts as one.
 */
const step = async (name, work, readTests) => {
  const start = Date.now();
  const { code, output } = await work();
  let tests = { passed: code === 0 ? 1 : 0, failed: [] };
  try {
    tests = readTests?.() ?? tests;
  } catch {
    // The tool has ended without a report.
  }
  total.passed += tests.passed;
  total.failed.push(...(code !== 0 && tests.failed.length === 0 ? [name] : tests.failed));
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (code !== 0) {
    console.log(output);
  }
  return code === 0;
};

const readReport = (file) => JSON.parse(readFileSync(join(reports, file), 'utf8'));

const tellSecondTries = (tests, count, report) => {
  if (count > 0) {
    console.log(`! ${count} of the ${tests} passed only at the second try: see dist/reports/${report}`);
  }
};

const unitTests = () =>
  step(
    'unit tests',
    () => runTool('jest', ['--json', '--outputFile', join(reports, 'unit.json')]),
    () => {
      const { numPassedTests, testResults } = readReport('unit.json');
      const tests = testResults.flatMap(({ assertionResults }) => assertionResults);
      const triedTwice = tests.filter(({ status, invocations }) => status === 'passed' && invocations > 1);
      tellSecondTries('unit tests', triedTwice.length, 'unit.json');
      return { passed: numPassedTests, failed: testResults.filter(hasFailed).flatMap(namesOfFailed) };
    },
  );

const hasFailed = ({ status }) => status === 'failed';

/** Returns the names of the failed tests in a file, or the file itself if it couldn't run. */
const namesOfFailed = ({ name, assertionResults }) => {
  const file = relative(root, name);
  const failed = assertionResults.filter(hasFailed).map(({ fullName }) => `${file} › ${fullName}`);
  return failed.length > 0 ? failed : [file];
};

const journeys = async () => {
  const browser = await ensureBrowser();
  return step(
    'journeys',
    () =>
      runTool('playwright', ['test'], {
        env: {
          ...(browser && { CHROMIUM_PATH: browser }),
          PLAYWRIGHT_JSON_OUTPUT_NAME: join(reports, 'journeys.json'),
        },
      }),
    () => {
      const { stats, suites } = readReport('journeys.json');
      tellSecondTries('journeys', stats.flaky, 'journeys.json');
      const failed = specsOf(suites).filter(({ ok }) => !ok);
      return {
        passed: stats.expected + stats.flaky,
        failed: failed.map(({ file, title }) => `e2e/${file} › ${title}`),
      };
    },
  );
};

const specsOf = (suites = []) => suites.flatMap(({ specs, suites: inner }) => [...specs, ...specsOf(inner)]);

const bundle = (platform) => step(`${platform} bundle`, () => exportBundle(platform, join('dist', platform)));

const webBundle = (name) => step(`web bundle, ${name}`, () => exportBundle('web', ...webBuilds[name]));

await Promise.all([
  step('types', () => runTool('tsc', ['--noEmit', '-p', '.'])),
  step('lint and import rules', () =>
    runTool('oxlint', ['-c', 'oxlint.config.mjs', '--type-aware', '--deny-warnings']),
  ),
  step('format', () => runTool('oxfmt', ['--check'])),
  // `runTool` uses no network. So only the installed Expo counts, and a new version of a package fails nothing.
  step('versions that fit Expo', () => runTool('expo', ['install', '--check'])),
  step('names in the docs', async () => {
    const missing = findMissing();
    return { code: missing.length === 0 ? 0 : 1, output: missing.join('\n') };
  }),
]);

if (isQuick) {
  await unitTests();
} else {
  // The builds run one after the other, because the gallery uses what the application's build has compiled.
  // The journeys wait for everything that needs all processors.
  const builds = async () => {
    const isBuilt = await webBundle('application');
    await webBundle('gallery');
    await bundle('android');
    await bundle('ios');
    return isBuilt;
  };
  const [isBuilt] = await Promise.all([builds(), unitTests()]);
  await Promise.all([
    isBuilt ? journeys() : step('journeys', async () => ({ code: 1, output: 'There is no web build.' })),
    step('phone projects', checkPhoneProjects),
  ]);
}

for (const name of total.failed) {
  console.log('✗', name);
}
console.log(`${total.passed} passed, ${total.failed.length} failed`);
process.exit(total.failed.length === 0 ? 0 : 1);
