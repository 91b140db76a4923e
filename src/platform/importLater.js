const load = require('expo/internal/async-require-module');
const { DEAD_LINE, timely } = require('./timely');

/** By file: the promise of its load, and how often loading has failed. */
const arrivals = new Map();
const failures = new Map();

/** Whether the file has defined a module. An HTML page in place of the file also fires `onload`, but defines none. */
let isFilled = false;
if (globalThis.__sharedCode) {
  const define = globalThis.__d;
  globalThis.__d = (...module) => {
    isFilled = true;
    define(...module);
  };
}

function fetchScript(file) {
  const before = failures.get(file);
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    // A new address after a failure: otherwise the browser might wait for the request that hangs, or take a wrong file
    // from its cache.
    script.src = before ? `${file}?${before}` : file;
    script.onload = () => {
      if (!isFilled) return script.onerror();
      isFilled = false;
      // Also if the file arrives after the timeout.
      arrivals.set(file, Promise.resolve());
      resolve();
    };
    script.onerror = () => reject(new Error(`${file} is out of reach`));
    document.head.append(script);
  });
}

/** After a failure, the next call loads the file again. */
function fetchFile(file) {
  if (arrivals.has(file)) return arrivals.get(file);
  const arrival = timely(fetchScript(file), DEAD_LINE);
  arrivals.set(file, arrival);
  arrival.catch(() => {
    if (arrivals.get(file) === arrival) arrivals.delete(file);
    failures.set(file, (failures.get(file) ?? 0) + 1);
  });
  return arrival;
}

/**
 * Replaces "import()". In browser releases, code that several parts share is in separate files, which the page lists in
 * `__sharedCode`. They are loaded with the first part that needs them.
 */
function importLater(id, paths, name) {
  const { files: shared, uses } = globalThis.__sharedCode ?? {};
  if (!shared) return load(id, paths, name);
  const part = paths?.[id];
  const needed = (uses[part ?? id] ?? []).map((at) => shared[at]);
  if (part) needed.push(part);
  return Promise.all(needed.map(fetchFile)).then(() => load(id, null, name));
}

module.exports = Object.assign(importLater, load);
