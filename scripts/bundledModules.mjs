/**
 * Pattern of a module, which begins a line: `__d(function(g,r,i,a,m,e,d){…},id,needs)`. Inside it, `r(d[2])`
 * is the third of its needs.
 */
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

/**
 * Returns the modules of a script. `needs` has the ids of the modules that each one imports. An id is
 * undefined if that module only loads later, because it is in another script or in `openedLater`.
 */
export const readModules = (text, openedLater = new Map()) =>
  splitCode(text)
    .flatMap((code) => readModule(code) ?? [])
    .map((module) => ({
      ...module,
      needs: module.needs.map((need) => (need in module.paths || openedLater.has(need) ? undefined : need)),
    }));

export const byId = (...lists) => new Map(lists.flat().map((module) => [module.id, module]));

/** Returns the modules that a script runs by itself. */
export const readStarts = (text) => [...text.matchAll(/^__r\((\d+)\)/gm)].map(([, id]) => Number(id));

/**
 * Returns the script without the modules that have moved to another one. The modules that stay may load those
 * later. The bundler gave them no address for this, because it assumed that they were loaded already.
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
 * Returns all modules that the given ones need, directly or through others, except closed ones. A module that
 * takes a button from an index file needs only the module of the button, not everything in the index.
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
    const passed = (module.index ??= readIndex(module)).get(name);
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

const PASSED_ON =
  /Object\.defineProperty\(e,"([\w$]+)",\{enumerable:!0,get:function\(\)\{return r\(d\[(\d+)\]\)\.([\w$]+)\}\}\)/g;

/**
 * Returns what an index file passes on, by name. Empty for a module that also does something else with its
 * needs, because it isn't an index file.
 */
const readIndex = ({ body }) => {
  const rows = [...body.matchAll(PASSED_ON)];
  const isIndex = rows.length === body.match(/\bd\[\d+\]/g)?.length;
  return new Map(
    isIndex ? rows.map(([, name, place, source]) => [name, { place: Number(place), name: source }]) : [],
  );
};

/**
 * Returns the names that a module takes from one of its needs. An undefined name means that it may take
 * everything. There are no names if the code that used the need was for another platform.
 */
const readNames = ({ body }, place) => {
  // Inside a `try`, the bundler adds the import path: `r(d[2],"@zq/core")`.
  const uses = [
    ...body.matchAll(new RegExp(`(r\\()?\\bd\\[${place}\\](?:(?:,"[^"]*")?\\)\\.([\\w$]+))?`, 'g')),
  ];
  const names = uses.map(([, call, name]) => call && name);
  // If the list of needs has another name, nothing is known about their use.
  return names.every(Boolean) && /^function\([^)]*,d\)/.test(body) ? new Set(names) : [undefined];
};
