/**
 * The bundler puts what several screens share into a file for each combination of screens that do: hundreds of small
 * files, of which each screen fetches dozens. Here shared modules are tied together, so that they come in a few: one
 * with what many screens use, and one each for the heavy rest of a feature, of a package and of a folder of the core.
 */
module.exports = function gatherShared(entryFile, graph) {
  const start = reach(graph, [entryFile]);
  const users = new Map();
  for (const screen of findScreens(graph)) {
    for (const path of reach(graph, [screen])) {
      if (!start.has(path)) users.set(path, (users.get(path) ?? 0) + 1);
    }
  }
  const shared = [...users.keys()].filter((path) => users.get(path) > 1);
  const common = new Set(shared.filter((path) => users.get(path) >= MANY));
  const isOpen = (path) => !start.has(path) && !common.has(path);
  for (const group of Map.groupBy(shared.filter(isOpen), getOwner).values()) {
    const needed = [...reach(graph, group)].filter(isOpen);
    if (weigh(graph, needed) < LIGHT) needed.forEach((path) => common.add(path));
  }
  tie(graph, [...common]);
  for (const group of Map.groupBy(shared.filter(isOpen), getOwner).values()) tie(graph, group);
};

/** So many screens use it that it may come with any of them. */
const MANY = 8;
/** In bytes before compression: less isn't worth a file. */
const LIGHT = 50_000;

const getOwner = (path) =>
  path.match(
    /.*[\\/](?:(?:features|node_modules)[\\/](?:@[^\\/]+[\\/]|ecommerce[\\/])?|src[\\/]\w+[\\/])[^\\/]+/,
  )?.[0];

const isLazy = (dependency) => dependency.data.data.asyncType != null;

/** Whatever is fetched when it is asked for. */
const findScreens = (graph) =>
  new Set(
    [...graph.dependencies.values()]
      .flatMap(({ dependencies }) => [...dependencies.values()])
      .filter((dependency) => dependency.absolutePath && isLazy(dependency))
      .map(({ absolutePath }) => absolutePath),
  );

/** All that has to be there before these modules can run. */
function reach(graph, from) {
  const reached = new Set(from);
  for (const path of reached) {
    for (const dependency of graph.dependencies.get(path)?.dependencies.values() ?? []) {
      if (dependency.absolutePath && !isLazy(dependency)) reached.add(dependency.absolutePath);
    }
  }
  return reached;
}

const weigh = (graph, paths) =>
  paths
    .flatMap((path) => graph.dependencies.get(path)?.output ?? [])
    .reduce((weight, { data }) => weight + (data.code?.length ?? 0), 0);

/** Who needs one of them needs all of them. None runs earlier for it. */
function tie(graph, [first, ...others]) {
  const need = (from, to) =>
    graph.dependencies.get(from).dependencies.set(`with ${to}`, {
      absolutePath: to,
      data: {
        name: to,
        data: { key: `with ${to}`, asyncType: null, isESMImport: false, locs: [] },
      },
    });
  for (const other of others) {
    need(first, other);
    need(other, first);
  }
}
