// The bundler moves what two `import()` files of a browser share into a file that loads before the first screen. That is
// needless where one of them is asked for by the other, which then has brought the code already. So such imports are
// hidden from the bundler while it cuts the files: they get a path that it doesn't know, and keep their module's id.
const HIDDEN = "?loaded-before";

const isAsync = (dependency) => Boolean(dependency.data.data.asyncType);

/** The modules that a root reaches without `import()`, and the roots that those ask for. */
function walk(modules, root) {
  const reached = new Set([root]);
  const later = new Set();
  for (const path of reached) {
    for (const dependency of modules.get(path).dependencies.values()) {
      if (modules.has(dependency.absolutePath)) (isAsync(dependency) ? later : reached).add(dependency.absolutePath);
    }
  }
  return { later, reached };
}

/** For each file: the modules that are there whichever way it is asked for, and those that it must bring itself. */
function listFiles(modules, entry) {
  const files = new Map();
  const visit = (root, present) => {
    const known = files.get(root);
    const before = known ? new Set([...known.before].filter((path) => present.has(path))) : present;
    if (known?.before.size === before.size) return;
    const { later, reached } = known ?? walk(modules, root);
    files.set(root, { before, later, reached });
    const after = new Set([...before, ...reached]);
    for (const next of later) if (!after.has(next)) visit(next, after);
  };
  visit(entry, new Set());
  return [...files.values()].map(({ before, reached }) => ({
    before,
    own: new Set([...reached].filter((path) => !before.has(path))),
  }));
}

/** The same modules, without the imports that are served by the time any file with the importer arrives. */
function hideServedImports(modules, entry) {
  const files = listFiles(modules, entry);
  const hide = (module) => {
    const homes = files.filter(({ own }) => own.has(module.path));
    const isServed = (dependency) =>
      !isAsync(dependency) && homes.length > 0 && homes.every(({ before }) => before.has(dependency.absolutePath));
    const dependencies = [...module.dependencies].map(([key, dependency]) => [
      key,
      isServed(dependency) ? { ...dependency, absolutePath: dependency.absolutePath + HIDDEN } : dependency,
    ]);
    return { ...module, dependencies: new Map(dependencies) };
  };
  return new Map([...modules].map(([path, module]) => [path, hide(module)]));
}

/** Wraps Metro's serializer. */
function keepSharedCodeLate(serialize) {
  const serializeLate = (entry, preModules, graph, options) => {
    if (!options.serializerOptions?.splitChunks) return serialize(entry, preModules, graph, options);
    const dependencies = hideServedImports(graph.dependencies, entry);
    const createModuleId = (path, ...rest) => options.createModuleId(path.replace(HIDDEN, ""), ...rest);
    return serialize(entry, preModules, { ...graph, dependencies }, { ...options, createModuleId });
  };
  return Object.assign(serializeLate, serialize); // Expo marks its own serializer
}

module.exports = { keepSharedCodeLate };
