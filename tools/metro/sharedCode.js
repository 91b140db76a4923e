/**
 * Expo puts the code that several lazily loaded parts ("import()") share into one file, which every page loads at the
 * start. By now, that is most of the app. Here this code is split by the parts that use it, and each piece is loaded
 * with the first part that needs it: see `src/platform/importLater.js`.
 */
const { createHash } = require('node:crypto');
const { decode, encode } = require('@jridgewell/sourcemap-codec');

const COMMON = /\/__common-[^/]+\.js$/;
/**
 * In characters. Modules that are used by the same parts get a file of their own if they are at least this long
 * together. The others are grouped by their folder in src.
 */
const WORTH_A_FILE = 12_000;

/**
 * Finds the hashes in file names, to shorten them: the first page lists all files, some several times, and hashes can't
 * be compressed.
 */
const LONG_HASH = /(-[0-9a-f]{10})[0-9a-f]{22}(?=\.js)/g;

const address = ({ filename }) => `/${filename}`;
const isLater = ({ data }) => Boolean(data.data.asyncType);

/** The shared modules among the given ones and all that they import, except on demand. */
function neededBy(paths, graph, shared) {
  const found = new Set(paths);
  for (const path of found) {
    for (const dependency of graph.dependencies.get(path).dependencies.values()) {
      if (!isLater(dependency) && shared.has(dependency.absolutePath)) found.add(dependency.absolutePath);
    }
  }
  return new Set([...found].filter((path) => shared.has(path)));
}

/**
 * The shared modules that each lazily loaded part needs, by the part's file, or by its module id if the part is shared
 * code itself.
 */
function findParts(scripts, graph, shared, idOf) {
  const parts = new Map();
  for (const script of scripts) {
    if (!script.metadata.isAsync) continue;
    parts.set(address(script), neededBy(script.metadata.modulePaths, graph, shared));
  }
  for (const { dependencies } of graph.dependencies.values()) {
    for (const dependency of dependencies.values()) {
      const path = dependency.absolutePath;
      if (isLater(dependency) && shared.has(path)) parts.set(idOf(path), neededBy([path], graph, shared));
    }
  }
  return parts;
}

function groupBy(places, keyOf) {
  const groups = new Map();
  for (const at of places) groups.set(keyOf(at), [...(groups.get(keyOf(at)) ?? []), at]);
  return [...groups.values()];
}

/** Distributes the shared modules among new files. Returns the indexes in `paths` of each file's modules. */
function group(paths, lines, parts) {
  const groups = groupBy(paths.keys(), (at) =>
    [...parts.keys()].filter((part) => parts.get(part).has(paths[at])).join(),
  );
  const isLarge = (places) => places.reduce((sum, at) => sum + lines[at].length, 0) >= WORTH_A_FILE;
  const rest = groups.filter((places) => !isLarge(places)).flat();
  const byRoom = groupBy(rest, (at) => /\/src\/(features\/)?[^/]+/.exec(paths[at])?.[0]);
  return [...groups.filter(isLarge), ...byRoom];
}

/** One of the new files, with its source map where there is one. */
function createPiece(common, map, paths, lines, places) {
  const code = places.map((at) => lines[at]).join('\n');
  const hash = createHash('md5').update(code).digest('hex');
  const filename = common.filename.replace(COMMON, `/__shared-${hash}.js`);
  const metadata = { ...common.metadata, isAsync: true, modulePaths: places.map((at) => paths[at]) };
  if (!map) return [{ ...common, filename, metadata, source: code }];
  const whole = JSON.parse(map.source);
  const mappings = decode(whole.mappings);
  const own = { ...whole, mappings: encode(places.map((at) => mappings[at] ?? [])) };
  return [
    { ...common, filename, metadata, source: `${code}\n//# sourceMappingURL=/${filename}.map` },
    { ...map, filename: `${filename}.map`, source: JSON.stringify(own) },
  ];
}

const shorten = (text) => text.replace(LONG_HASH, '$1');

const withShortNames = (artifact) => ({
  ...artifact,
  filename: shorten(artifact.filename),
  source: shorten(artifact.source),
  metadata: { ...artifact.metadata, requires: artifact.metadata.requires?.map(shorten) },
});

function split(artifacts, graph, idOf) {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  const common = scripts.find(({ filename }) => COMMON.test(filename));
  if (!common) return artifacts;
  const map = artifacts.find(({ filename }) => filename === `${common.filename}.map`);
  const paths = [...common.metadata.modulePaths].sort((one, other) => idOf(one) - idOf(other));
  const lines = common.source.split('\n').filter((line) => line.startsWith('__d('));
  if (lines.length !== paths.length)
    throw new Error('The shared code no longer has one line for each module.');

  const parts = findParts(scripts, graph, new Set(paths), idOf);
  const groups = group(paths, lines, parts);
  const pieces = groups.map((places) => createPiece(common, map, paths, lines, places));
  const usesOf = (needed) =>
    [...groups.keys()].filter((at) => groups[at].some((place) => needed.has(paths[place])));
  const note = {
    files: pieces.map(([script]) => address(script)),
    uses: Object.fromEntries([...parts].map(([part, needed]) => [part, usesOf(needed)])),
  };

  // The page loads all files that aren't "async", and before each of them the files that it requires.
  const source = `globalThis.__sharedCode=${JSON.stringify(note)}`;
  const hash = createHash('md5').update(source).digest('hex');
  const filename = common.filename.replace(COMMON, `/__parts-${hash}.js`);
  for (const { metadata } of scripts) {
    metadata.requires = metadata.requires.map((name) => (name === common.filename ? filename : name));
  }
  const metadata = { isAsync: false, requires: [], modulePaths: [], paths: {} };
  const others = artifacts.filter((artifact) => artifact !== common && artifact !== map);
  return [
    { type: 'js', filename, originFilename: '__parts.js', metadata, source },
    ...others,
    ...pieces.flat(),
  ].map(withShortNames);
}

exports.withSharedCodeLater = (config) => {
  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (...input) => {
    const output = await serialize(...input);
    const [, , graph, { createModuleId }] = input;
    return output.artifacts
      ? { ...output, artifacts: split(output.artifacts, graph, createModuleId) }
      : output;
  };
  config.transformer.asyncRequireModulePath = require.resolve('../../src/platform/importLater');
  return config;
};
