/** Each module begins a line: __d(function(g,r,i,a,m,e,d){…},id,what it needs), where r(d[2]) is its third need. */
const MODULE = /^__d\((function\([^]*),(\d+),(\[[\d,]*\]|\{[^]*\})\);?\s*$/;

const splitCode = (text) => text.split(/\n(?=__[dr]\()/);

const readModule = (code) => {
  const [, body, id, list] = MODULE.exec(code) ?? [];
  if (!id) {
    return undefined;
  }
  const { paths = {}, ...needs } = JSON.parse(list);
  return { id: Number(id), code, body, needs: Object.values(needs), paths };
};

/** The modules of a script, which only need those of `openedLater` after they have loaded them. */
export const readModules = (text, openedLater = new Map()) =>
  splitCode(text)
    .flatMap((code) => readModule(code) ?? [])
    .map((module) => ({
      ...module,
      needs: module.needs.map((need) => (need in module.paths || openedLater.has(need) ? undefined : need)),
    }));

export const byId = (...lists) => new Map(lists.flat().map((module) => [module.id, module]));

/** The modules that a script runs by itself. */
export const readStarts = (text) => [...text.matchAll(/^__r\((\d+)\)/gm)].map(([, id]) => Number(id));

/**
 * The script without the modules that have moved to another. Those that stay may load them by a promise, for which the
 * bundler has named no script, for it took them for loaded.
 */
export const withoutModules = (text, moved, address) =>
  splitCode(text)
    .filter((code) => !moved.has(readModule(code)?.id))
    .map((code) => {
      const { id, body, needs, paths } = readModule(code) ?? {};
      const unnamed = needs?.filter((need) => moved.has(need) && !(need in paths)) ?? [];
      if (unnamed.length === 0) {
        return code;
      }
      const named = { ...paths, ...Object.fromEntries(unnamed.map((need) => [need, address])) };
      return `__d(${body},${id},${JSON.stringify(Object.assign({}, needs, { paths: named }))});`;
    })
    .join('\n');

/**
 * All modules that some others need, also through each other, except through closed ones. Whoever takes a button from
 * an index needs the button's module, not all that stand behind the index.
 */
export const findNeeded = (modules, starts, isClosed = () => false) => {
  const needed = new Set();
  const followed = new Set();
  const take = (id, name) => {
    const module = modules.get(id);
    if (!module || isClosed(id)) {
      return;
    }
    needed.add(id);
    const passed = readIndex(module).get(name);
    if (passed) {
      take(module.needs[passed.place], passed.name);
    } else if (!followed.has(id)) {
      followed.add(id);
      module.needs.forEach((need, place) => readNames(module, place).forEach((wanted) => take(need, wanted)));
    }
  };
  for (const id of starts) {
    take(id);
  }
  return needed;
};

const indexes = new WeakMap();
const PASSED_ON =
  /Object\.defineProperty\(e,"([\w$]+)",\{enumerable:!0,get:function\(\)\{return r\(d\[(\d+)\]\)\.([\w$]+)\}\}\)/g;

/** What an index passes on, by name. A module that does anything else with its needs is no index. */
const readIndex = (module) => {
  const known = indexes.get(module);
  if (known) {
    return known;
  }
  const rows = [...module.body.matchAll(PASSED_ON)];
  const isIndex = rows.length === module.body.match(/\bd\[\d+\]/g)?.length;
  const index = new Map(
    isIndex ? rows.map(([, name, place, source]) => [name, { place: Number(place), name: source }]) : [],
  );
  indexes.set(module, index);
  return index;
};

/**
 * The names that a module takes from one of its needs; a nameless one where it may take all, and none where all that
 * used it was for another platform.
 */
const readNames = ({ body }, place) => {
  // What runs only at times, as in a function that waits, is asked for with its address as well.
  const uses = [
    ...body.matchAll(new RegExp(`(r\\()?\\bd\\[${place}\\](?:(?:,"[^"]*")?\\)\\.([\\w$]+))?`, 'g')),
  ];
  const names = uses.map(([, call, name]) => call && name);
  // Where the list of needs has another name, nothing is known of their use.
  return names.every(Boolean) && /^function\([^)]*,d\)/.test(body) ? new Set(names) : [undefined];
};
