/**
 * What two parts of the app share that load later ("import()"), Expo puts into one file that every page loads
 * at the start: in the end, most of the app. Here that file waits until the first part needs it.
 */
const { createHash } = require('node:crypto');

const SHARED = /\/__common-[^/]+\.js$/;

/** Whether a file's code can't run without the shared code. */
const uses = (graph, { metadata }, shared) =>
  metadata.modulePaths.some((path) =>
    [...graph.dependencies.get(path).dependencies.values()].some(({ absolutePath }) =>
      shared.has(absolutePath),
    ),
  );

function postpone(artifacts, graph) {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  const common = scripts.find(({ filename }) => SHARED.test(filename));
  if (!common) return artifacts;
  const modules = new Set(common.metadata.modulePaths);
  const free = scripts.filter((script) => script.metadata.isAsync && !uses(graph, script, modules));
  const address = ({ filename }) => `/${filename}`;
  const note = { file: address(common), notFor: free.map(address) };

  // The page takes every file that isn't "async", those that others require first.
  common.metadata.isAsync = true;
  const source = `globalThis.__sharedCode=${JSON.stringify(note)}`;
  const hash = createHash('md5').update(source).digest('hex');
  const filename = common.filename.replace(SHARED, `/__shared-${hash}.js`);
  for (const { metadata } of scripts) {
    metadata.requires = metadata.requires.map((name) => (name === common.filename ? filename : name));
  }
  const metadata = { isAsync: false, requires: [], modulePaths: [], paths: {} };
  return [{ type: 'js', filename, originFilename: '__shared.js', metadata, source }, ...artifacts];
}

exports.withSharedCodeLater = (config) => {
  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (...input) => {
    const output = await serialize(...input);
    if (!output.artifacts) return output;
    return { ...output, artifacts: postpone(output.artifacts, input[2]) };
  };
  config.transformer.asyncRequireModulePath = require.resolve('../../src/platform/importLater');
  return config;
};
