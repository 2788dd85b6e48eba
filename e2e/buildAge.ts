import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { Reporter } from '@playwright/test/reporter';

/**
 * Reporter that warns if the web build is older than the code, because journeys open the last build. The
 * warning appears before the journeys and again after them.
 */
export default class BuildAge implements Reporter {
  #warning = '';

  onBegin(): void {
    const newer = findNewerThan(changedAt('dist/web/index.html'));
    this.#warning = newer
      ? `! The web build is older than ${newer}, and the journeys open it as it is: "npm run build:web" makes a new one.`
      : '';
    this.onEnd();
  }

  onEnd(): void {
    if (this.#warning) {
      console.log(this.#warning);
    }
  }
}

/** Files from which the build is made. */
const SOURCES = ['src', 'packages', 'public'];
const SINGLE_SOURCES = ['index.ts', '.env', 'package-lock.json'];
const IS_FOR_TESTS = /\.test\.tsx?$|\/(?:testing|gallery)\//;

const findNewerThan = (time: number) =>
  [...SINGLE_SOURCES, ...SOURCES.flatMap(filesIn)].find(
    (file) => !IS_FOR_TESTS.test(file) && changedAt(file) > time,
  );

const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => join(parentPath, name));

const changedAt = (file: string) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
