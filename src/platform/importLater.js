const load = require('expo/internal/async-require-module');

/**
 * What "import()" becomes. In a release for the browser the code that several parts share lies in a file of its
 * own, named by the page: it comes along with the first part that needs it.
 */
function importLater(id, paths, name) {
  const { file, notFor } = globalThis.__sharedCode ?? {};
  const part = paths?.[id];
  if (!file || notFor.includes(part)) return load(id, paths, name);
  const fetchFile = globalThis.__loadBundleAsync;
  return Promise.all([fetchFile(file), part && fetchFile(part)]).then(() => load(id, paths, name));
}

module.exports = Object.assign(importLater, load);
