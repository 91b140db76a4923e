// `node tools/licences.mjs`: writes public/licences.txt, the licence texts of all that the built apps contain.
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { bin, root } from './setUp.mjs';

const read = (path) => readFileSync(join(root, path), 'utf8');

/** The folders of the packages in the browser's and the phones' apps. */
function findPackages() {
  const list = join(root, 'dist/packages.txt');
  mkdirSync(join(root, 'dist'), { recursive: true });
  writeFileSync(list, '');
  const phones = ['--platform', 'android', '--platform', 'ios', '--no-bytecode', '--no-minify'];
  for (const platforms of [['--platform', 'web'], phones]) {
    execFileSync(bin('expo'), ['export', ...platforms, '--output-dir', 'dist/licences'], {
      cwd: root,
      stdio: ['ignore', 'ignore', 'inherit'],
      env: {
        ...process.env,
        EXPO_OFFLINE: '1',
        EXPO_PUBLIC_SERVICE_URL: 'http://localhost:4000',
        LICENCES: list,
      },
    });
  }
  return [...new Set(readFileSync(list, 'utf8').split('\n').filter(Boolean))];
}

/** Packages that come without a licence file, with the text of their project. */
const OF_PROJECT = [
  [/^(@react-native\/|metro-runtime$)/, () => read('node_modules/react-native/LICENSE')],
  [/^expo-/, () => read('node_modules/expo/LICENSE')],
  [
    /^@(kingstinct\/react-native-healthkit|react-native-healthkit\/core)$/,
    () =>
      read('node_modules/react-native/LICENSE').replace(/^Copyright.*$/m, 'Copyright (c) 2020 Robert Herber'),
  ],
];

function readLicence(folder, name) {
  const files = readdirSync(join(root, folder)).filter((file) => /^(licen[sc]e|copying|notice)/i.test(file));
  if (files.length) return files.sort().map((file) => read(`${folder}/${file}`));
  const [, ofProject] = OF_PROJECT.find(([names]) => names.test(name)) ?? [];
  if (!ofProject)
    throw new Error(`${name} has no licence file: give its project's text in tools/licences.mjs.`);
  return [ofProject()];
}

/** The packages' names by licence text. */
const texts = new Map();
for (const folder of findPackages()) {
  const name = folder.split('node_modules/').at(-1);
  const text = readLicence(folder, name)
    .map((part) => part.replace(/[^\S\n]+$/gm, '').trim())
    .join('\n\n');
  texts.set(text, (texts.get(text) ?? new Set()).add(name));
}

const parts = [...texts]
  .map(
    ([text, names]) =>
      `${[...names]
        .sort()
        .map((name) => `- ${name}\n`)
        .join('')}\n${text}\n`,
  )
  .sort();
const line = `\n${'='.repeat(80)}\n\n`;
writeFileSync(
  join(root, 'public/licences.txt'),
  [
    'This app contains the following software, pictures and fonts.\n',
    ...parts,
    read('assets/NOTICES.md'),
  ].join(line),
);
