const { appendFileSync, readFileSync } = require('node:fs');
const { join, relative, sep } = require('node:path');

const ROOT = join(__dirname, '../..');
/** The folder of the package that a module belongs to. */
const PACKAGE = /^.*[\\/]node_modules[\\/](?:@[^\\/]+[\\/])?[^\\/]+/;

function findPackages(preModules, artifacts) {
  const paths = artifacts.flatMap(({ type, metadata }) => (type === 'js' ? metadata.modulePaths : []));
  const folders = [...preModules.map(({ path }) => path), ...paths]
    .map((path) => PACKAGE.exec(path)?.[0])
    .filter(Boolean);
  return [...new Set(folders)].map((folder) => relative(ROOT, folder).split(sep).join('/'));
}

/** `public/licences.txt` names each package on a line that begins with a dash. */
function check(packages) {
  const named = new Set(readFileSync(join(ROOT, 'public/licences.txt'), 'utf8').match(/^- .+$/gm));
  const missing = packages.map((folder) => folder.split('node_modules/').at(-1));
  const unnamed = missing.filter((name) => !named.has(`- ${name}`));
  if (unnamed.length)
    throw new Error(
      `public/licences.txt lacks ${unnamed.join(', ')}. "node tools/licences.mjs" writes it anew.`,
    );
}

/**
 * Exports fail if the app contains a package without its licence. With LICENCES=‹file›, they append the packages' folders
 * to that file instead.
 */
exports.withLicences = (config) => {
  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (...input) => {
    const output = await serialize(...input);
    // Only exports have artifacts.
    if (output.artifacts) {
      const packages = findPackages(input[1], output.artifacts);
      const list = process.env.LICENCES;
      if (list) appendFileSync(list, packages.map((folder) => `${folder}\n`).join(''));
      else check(packages);
    }
    return output;
  };
  return config;
};
