const importModule = require('expo/internal/async-require-module');

/**
 * Runs in the app, as every `import()`. What several files share lies in a file of its own, which the first of
 * them brings along, and sometimes the module that is asked for lies there too.
 */
const importFile = async (id, files, name) => {
  const needed = [globalThis.sharedFile, files?.[id]].filter(Boolean);
  await Promise.all(needed.map((file) => globalThis.__loadBundleAsync(file)));
  return importModule(id, files, name);
};

module.exports = Object.assign(importFile, importModule);
