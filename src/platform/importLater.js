const load = require('expo/internal/async-require-module');

/**
 * What "import()" becomes. In a release for the browser the code that several parts share lies in files of its
 * own, named by the page: they come along with the first part that needs them.
 */
function importLater(id, paths, name) {
  const { files, uses } = globalThis.__sharedCode ?? {};
  const part = paths?.[id];
  const shared = uses?.[part ?? id] ?? [];
  if (!shared.length) return load(id, paths, name);
  const fetchFile = globalThis.__loadBundleAsync;
  const needed = shared.map((at) => files[at]);
  return Promise.all([...needed, ...(part ? [part] : [])].map(fetchFile)).then(() => load(id, paths, name));
}

module.exports = Object.assign(importLater, load);
