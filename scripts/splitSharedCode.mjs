import { createHash } from 'node:crypto';
import { readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '_expo/static/js/web';

/** Screens that a start opens, and what is loaded beside them. */
const AT_START = ['FirstAccess', 'clickEvents', 'screenEvents'];

/**
 * The bundler puts whatever two screens share into one script that every start loads, so that each feature would make
 * the start longer. Here that script is divided: what the first screen needs stays, the rest comes with the first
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
  const shared = new Map(readModules(read(common)).map((module) => [module.id, module]));
  const scripts = names
    .filter((name) => name !== common && name !== entry)
    .map((name) => ({ name, needed: neededOf(shared, readModules(read(name))) }));
  const isAtStart = ({ name }) => AT_START.some((known) => name.startsWith(`${known}-`));
  const first = new Set(scripts.filter(isAtStart).flatMap(({ needed }) => [...needed]));

  const write = (name, code) => {
    const file = `${name}-${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(join(folder, file), code);
    return file;
  };
  const codeOf = (isWanted) =>
    [...shared.values()]
      .filter(({ id }) => isWanted(id))
      .map(({ code }) => code)
      .join('\n');
  const later = write(
    '__shared',
    codeOf((id) => !first.has(id)),
  );
  const address = `/${SCRIPTS}/${later}`;
  const isLater = (id) => shared.has(id) && !first.has(id);
  const replacements = {
    [common]: write(
      '__common',
      codeOf((id) => first.has(id)),
    ),
    [entry]: write('index', nameTheirScript(read(entry), isLater, address)),
  };

  const standAlone = scripts
    .filter(({ needed }) => [...needed].every((id) => first.has(id)))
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

/** Each module begins a line: __d(function(…){…},id,what it needs) */
const MODULE = /^(__d\([^]*,)(\d+),(\[[\d,]*\]|\{[^]*\})(\);?\s*)$/;
const splitModules = (code) => code.split(/\n(?=__[dr]\()/);

const readModules = (text) =>
  splitModules(text).flatMap((code) => {
    const [, , id, needs] = MODULE.exec(code) ?? [];
    return id
      ? [{ id: Number(id), code, needs: Object.values(JSON.parse(needs)).filter(Number.isInteger) }]
      : [];
  });

/** The shared modules that some modules need, also through each other. */
const neededOf = (shared, modules) => {
  const found = new Set();
  const visit = ({ needs }) => {
    for (const id of needs) {
      if (shared.has(id) && !found.has(id)) {
        found.add(id);
        visit(shared.get(id));
      }
    }
  };
  modules.forEach(visit);
  return found;
};

/**
 * What the program itself needs of the shared modules are screens that it opens later. The bundler took them for loaded
 * and named no script for them.
 */
const nameTheirScript = (text, isLater, address) =>
  splitModules(text)
    .map((code) => {
      const [, start, id, needs, end] = MODULE.exec(code) ?? [];
      const { paths, ...byPlace } = id ? JSON.parse(needs) : {};
      const unnamed = Object.values(byPlace).filter(isLater);
      if (unnamed.length === 0) {
        return code;
      }
      const named = Object.fromEntries(unnamed.map((wanted) => [wanted, address]));
      return `${start}${id},${JSON.stringify({ ...byPlace, paths: { ...paths, ...named } })}${end}`;
    })
    .join('\n');

/** Stands before the program, which sets the function that loads a script. */
const loader = (shared, standAlone) => `
      (() => {
        const standAlone = new Set(${JSON.stringify([shared, ...standAlone])});
        let load;
        const loadWithShared = (path) =>
          standAlone.has(path) ? load(path) : load(${JSON.stringify(shared)}).then(() => load(path));
        Object.defineProperty(globalThis, '__loadBundleAsync', {
          get: () => load && loadWithShared,
          set: (given) => {
            load = given;
          },
        });
      })();
    `;
