import { createHash } from 'node:crypto';
import { readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { FIRST_NUMBER } from './afterStart.js';
import { byId, findNeeded, readModules, readStarts, withoutModules } from './bundledModules.mjs';

const SCRIPTS = '_expo/static/js/web';

/** Screens that can open at the start, and scripts that load with them. */
const AT_START = ['FirstAccess', 'GaugeHomePage', 'clickEvents', 'screenEvents'];

/**
 * Divides the code that screens share. The bundler loads all of it at each start, so every feature would make
 * the start slower. Here, only the code that the first screen needs stays. The rest loads with the first
 * script that needs some of it.
 */
export const splitSharedCode = (directory) => {
  const folder = join(directory, SCRIPTS);
  const read = (name) => readFileSync(join(folder, name), 'utf8');
  const names = readdirSync(folder).filter((name) => name.endsWith('.js'));
  const common = names.find((name) => name.startsWith('__common-'));
  if (!common) {
    return;
  }
  const page = readFileSync(join(directory, 'index.html'), 'utf8');
  const entry = names.find((name) => name.startsWith('index-') && page.includes(name));
  const shared = readModules(read(common));
  // Some shared modules belong to screens that the program opens later. The bundler assumed that they were
  // loaded already, and gave them no address.
  const program = readModules(read(entry), byId(shared));
  const scripts = names
    .filter((name) => name !== common && name !== entry)
    .map((name) => ({ name, modules: readModules(read(name)) }));

  const isAtStart = ({ name }) => AT_START.some((known) => name.startsWith(`${known}-`));
  const beside = scripts.filter(isAtStart).flatMap(({ modules }) => modules);
  const first = findNeeded(
    byId(program, shared, beside),
    [...readStarts(read(entry)), ...byId(beside).keys()],
    (id) => id >= FIRST_NUMBER,
  );
  const later = byId([...program, ...shared].filter(({ id }) => !first.has(id)));

  const write = (name, code) => {
    const file = `${name}-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(join(folder, file), code);
    return file;
  };
  const address = `/${SCRIPTS}/${write('__shared', [...later.values()].map(({ code }) => code).join('\n'))}`;
  const withoutLater = (name) => withoutModules(read(name), later, address);
  const replacements = {
    [common]: write('__common', `${COMPILE_AHEAD}\n${withoutLater(common)}`),
    [entry]: write('index', `${COMPILE_AHEAD}\n${lastResort(address)}\n${withoutLater(entry)}`),
  };

  const isStandingAlone = ({ modules }) =>
    ![...findNeeded(byId(program, shared, modules), byId(modules).keys())].some((id) => later.has(id));
  const standAlone = scripts
    .filter((script) => isAtStart(script) || isStandingAlone(script))
    .map(({ name }) => `/${SCRIPTS}/${name}`);
  let changed = page.replace('<script', () => `<script>${loader(address, standAlone)}</script>\n    <script`);
  for (const [former, file] of Object.entries(replacements)) {
    changed = changed.replaceAll(former, file);
    if (file !== former) {
      rmSync(join(folder, former));
    }
  }
  writeFileSync(join(directory, 'index.html'), changed);
};

/**
 * Makes the browser compile the script while it arrives. Almost all of the code that is left runs at each
 * start. Otherwise each function would be compiled when it is first called.
 */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad';

/**
 * Script that runs before the program. It extends the program's function that loads a script: with each
 * script that needs the shared code, that code loads, too. Both arrive side by side, but the script only runs
 * after the shared code. Otherwise, if the shared code fails to load, the script's modules would stay broken,
 * and no retry could open the screen.
 */
const loader = (shared, standAlone) => `
      (() => {
        const standAlone = new Set(${JSON.stringify([shared, ...standAlone])});
        let load;
        let isSharedHere = false;
        const fetchAhead = (href) =>
          document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
        const loadWithShared = async (path) => {
          if (!standAlone.has(path) && !isSharedHere) {
            fetchAhead(path);
            await load(${JSON.stringify(shared)});
            isSharedHere = true;
          }
          return load(path);
        };
        Object.defineProperty(globalThis, '__loadBundleAsync', {
          get: () => load && loadWithShared,
          set: (given) => {
            load = given;
          },
        });
      })();
    `;

/**
 * Loads the shared code at once if the program needs one of its modules before the code has arrived. This is
 * slow, but nothing is ever missing.
 */
const lastResort = (address) => `__registerSegment(0, (id) => {
  if (id < ${FIRST_NUMBER}) {
    return;
  }
  const request = new XMLHttpRequest();
  request.open('GET', ${JSON.stringify(address)}, false);
  request.send();
  if (request.status === 200) {
    const script = document.createElement('script');
    script.text = request.responseText;
    document.head.append(script);
  }
});`;
