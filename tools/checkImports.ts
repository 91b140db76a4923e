/**
 * Checks the rules for imports in src: a room (a folder of `ROOMS`) uses only the rooms above it, a feature uses
 * another one only through its index, no files import each other in a circle, and the start of the app stays small.
 * Type-only imports vanish at build time, so they are always allowed, except from `app`.
 */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, normalize, relative } from 'node:path';
import ts from 'typescript';

const SOURCE = join(__dirname, '..', 'src');
const ROOMS = [
  'platform',
  'runtime',
  'i18n',
  'api',
  'store',
  'helpers',
  'services',
  'ui',
  'widgets',
  'features',
  'app',
];
/** Files that read the state. All rooms from `i18n` on may import them. */
const OPEN = [/^store\/root\.ts$/, /^store\/state\//];

/**
 * These files load all components, pictures or action creators. Code that runs at the start must import single files or
 * `ui/basics`.
 */
const NOT_AT_START = [
  'ui/index.ts',
  'ui/components/index.ts',
  'ui/windows/index.ts',
  'ui/assets/IMAGES.ts',
  'store/actions/index.ts',
];

const files = (folder: string): string[] =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return files(path);
    return /\.tsx?$/.test(entry.name) ? [path] : [];
  });

const isTest = (file: string) => /\.test\.tsx?$/.test(file) || /(^|\/)testing(\/|\.tsx?$)/.test(file);

function importsOf(file: string): string[] {
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true);
  const found: string[] = [];
  const visit = (node: ts.Node): void => {
    if (ts.isImportDeclaration(node)) {
      const clause = node.importClause;
      const named = clause?.namedBindings;
      const onlyTypes =
        clause?.phaseModifier === ts.SyntaxKind.TypeKeyword ||
        (clause && !clause.name && named && ts.isNamedImports(named) && named.elements.length > 0
          ? named.elements.every((element) => element.isTypeOnly)
          : false);
      found.push(`${onlyTypes ? 'type:' : ''}${(node.moduleSpecifier as ts.StringLiteral).text}`);
    } else if (ts.isExportDeclaration(node) && node.moduleSpecifier && !node.isTypeOnly) {
      found.push((node.moduleSpecifier as ts.StringLiteral).text);
    } else if (
      ts.isCallExpression(node) &&
      (node.expression.kind === ts.SyntaxKind.ImportKeyword ||
        node.expression.getText(source) === 'require') &&
      node.arguments[0] &&
      ts.isStringLiteral(node.arguments[0])
    ) {
      // Loaded on demand: the order of the rooms counts, but a circle does no harm.
      found.push(`lazy:${node.arguments[0].text}`);
    }
    ts.forEachChild(node, visit);
  };
  visit(source);
  return found;
}

function resolve(from: string, specifier: string): string | undefined {
  if (!specifier.startsWith('.')) return undefined;
  const base = normalize(join(dirname(from), specifier));
  const endings = ['', '.ts', '.tsx', '/index.ts', '/index.tsx'];
  return endings.map((ending) => base + ending).find((path) => existsSync(path) && statSync(path).isFile());
}

const problems: string[] = [];
const graph = new Map<string, string[]>();

for (const file of files(SOURCE)) {
  const name = relative(SOURCE, file);
  const [room, feature] = name.split('/');
  if (!ROOMS.includes(room)) problems.push(`${name}: src/${room} is not one of the rooms`);
  const links: string[] = [];
  for (const found of importsOf(file)) {
    const lazy = found.startsWith('lazy:');
    const target = resolve(file, found.replace(/^(lazy|type):/, ''));
    if (!target) continue;
    const to = relative(SOURCE, target);
    if (found.startsWith('type:')) {
      if (room !== 'app' && to.startsWith('app/'))
        problems.push(`${name}: only the app knows itself (${to})`);
      continue;
    }
    if (to.startsWith('..')) {
      if (!isTest(name) && !/^\.\.\/(assets|public)\//.test(to))
        problems.push(`${name}: reaches out of src (${to})`);
      continue;
    }
    if (!lazy) links.push(to);
    if (isTest(name)) continue;
    const [otherRoom, otherFeature] = to.split('/');
    const open = ROOMS.indexOf(room) >= ROOMS.indexOf('i18n') && OPEN.some((door) => door.test(to));
    if (ROOMS.indexOf(otherRoom) > ROOMS.indexOf(room) && !open)
      problems.push(`${name}: ${room} must not use ${otherRoom} (${to})`);
    if (
      room === 'features' &&
      otherRoom === 'features' &&
      feature !== otherFeature &&
      !/^features\/[^/]+\/index\.tsx?$/.test(to)
    )
      problems.push(`${name}: reach ${otherFeature} through its index (${to})`);
  }
  if (!isTest(name)) graph.set(name, links);
}

const done = new Set<string>();
function walk(file: string, path: string[]): void {
  const start = path.indexOf(file);
  if (start >= 0) {
    problems.push(`circle: ${[...path.slice(start), file].join(' -> ')}`);
    return;
  }
  if (done.has(file)) return;
  for (const next of graph.get(file) ?? []) walk(next, [...path, file]);
  done.add(file);
}
for (const file of graph.keys()) walk(file, []);

/** Everything that a browser loads before it shows anything: the root and its imports, except those on demand. */
const atStart = new Set(['app/CodePushRoot.tsx']);
for (const file of atStart) {
  for (const next of graph.get(file) ?? []) {
    if (NOT_AT_START.includes(next)) problems.push(`${file}: brings ${next} along at the start of the app`);
    atStart.add(next);
  }
}

for (const problem of problems) console.error(problem);
if (problems.length) process.exit(1);
console.log(`Import rules hold in ${graph.size} files.`);
