// Turns assets/texts into what the app loads: one flat map per language in src/i18n/built. Needs only Node,
// so that it can run right after `npm ci`. The form of the texts: docs/texts.md.
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
export const source = join(root, 'assets', 'texts');
const target = join(root, 'src', 'i18n', 'built');

const FORMS = /\{([^{}|]*)\|([^{}|]*)\}/g;
const isGendered = (text) => text.search(FORMS) >= 0;
const ofMan = (text) => text.replace(FORMS, '$1');
const ofWoman = (text) => text.replace(FORMS, '$2');

/** To find duplicate keys: JSON.parse keeps the last one without an error. */
function keysIn(json) {
  return [...json.matchAll(/"((?:[^"\\]|\\.)*)"\s*:\s*\{/g)].map(([, key]) => key);
}

/** Merges files into one dictionary per language. A missing or empty text is replaced by the Egyptian one. */
export function mergeTexts(files) {
  const built = { eg: {}, ar: {}, en: {} };
  const homes = new Map();
  const add = (file, key, { eg, ar, en }) => {
    const home = homes.get(key);
    if (home) throw new Error(`${file}: "${key}" stands in ${home} too`);
    if (typeof eg !== 'string') throw new Error(`${file}: "${key}" has no Egyptian text`);
    homes.set(key, file);
    built.eg[key] = eg;
    built.ar[key] = ar || eg;
    built.en[key] = en || eg;
  };
  for (const [file, json] of Object.entries(files)) {
    const keys = keysIn(json);
    const twice = keys.find((key, at) => keys.indexOf(key) !== at);
    if (twice) throw new Error(`${file}: "${twice}" stands there twice`);
    let entries;
    try {
      entries = Object.entries(JSON.parse(json));
    } catch (error) {
      throw new Error(`${file}: ${error.message}`);
    }
    for (const [key, texts] of entries) {
      if (key === '//') continue;
      const mapped = (form) =>
        Object.fromEntries(Object.entries(texts).map(([language, text]) => [language, form(text)]));
      if (isGendered(key)) {
        add(file, ofMan(key), mapped(ofMan));
        add(file, ofWoman(key), mapped(ofWoman));
      } else if (Object.values(texts).some(isGendered)) {
        throw new Error(`${file}: "${key}" has forms for men and women; end the key with ".{male|female}"`);
      } else {
        add(file, key, texts);
      }
    }
  }
  return built;
}

/** Replaces the file in one step, because other processes may be reading it, and only if the text has changed. */
function replaceFile(file, text) {
  if (existsSync(file) && readFileSync(file, 'utf8') === text) return;
  const fresh = `${file}.${process.pid}`;
  writeFileSync(fresh, text);
  renameSync(fresh, file);
}

export default function buildTexts() {
  const names = readdirSync(source).filter((name) => name.endsWith('.json'));
  const built = mergeTexts(
    Object.fromEntries(names.sort().map((name) => [name, readFileSync(join(source, name), 'utf8')])),
  );
  mkdirSync(target, { recursive: true });
  for (const [language, texts] of Object.entries(built)) {
    replaceFile(join(target, `${language}.json`), `${JSON.stringify(texts, null, 1)}\n`);
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) buildTexts();
