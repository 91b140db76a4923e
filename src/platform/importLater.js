const load = require('expo/internal/async-require-module');
const { DEAD_LINE, timely } = require('./timely');

/** Each file's arrival, and how often it has failed. */
const arrivals = new Map();
const failures = new Map();

/** A web page in a file's place looks like an arrival, and brings no module. */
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
    // The browser would join a request that hangs, and may have kept what came in the file's place.
    script.src = before ? `${file}?${before}` : file;
    script.onload = () => {
      if (!isFilled) return script.onerror();
      isFilled = false;
      // After all that patience, too.
      arrivals.set(file, Promise.resolve());
      resolve();
    };
    script.onerror = () => reject(new Error(`${file} is out of reach`));
    document.head.append(script);
  });
}

/** One that has failed sets out anew. */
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
 * What "import()" becomes. In a release for the browser the code that several parts share lies in files of its
 * own, named by the page: they come along with the first part that needs them.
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
