// Pictures that the app shows: its own, and those that it got from the service.
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import sharp from 'sharp';
import { ROOT } from '../project';

const LARGEST = { width: 800, height: 1600 };

const filesIn = (folder: string): string[] =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    return entry.isDirectory() ? filesIn(path) : [path];
  });

/** "assets/icons/Play.png" is "assets_icons_play" on Android. */
const androidName = (file: string) =>
  relative(ROOT, file)
    .replace(/\.\w+$/, '')
    .toLowerCase()
    .replace(/\//g, '_')
    .replace(/\W/g, '');

let own: Map<string, string> | undefined;

function ownFile(address: string): string {
  own ??= new Map(filesIn(join(ROOT, 'assets')).map((file) => [androidName(file), file]));
  const name = address.replace(/^.*\//, '').replace(/\.\w+$/, '');
  return own.get(name) ?? join(ROOT, address.replace(/^.*\/assets\/(?=assets\/)/, ''));
}

const loaded = new Map<string, Promise<string | undefined>>();

async function read(address: string, fetchBytes: (url: string) => Promise<Uint8Array>) {
  if (address.startsWith('data:')) return address;
  try {
    const bytes = address.startsWith('http') ? await fetchBytes(address) : readFileSync(ownFile(address));
    const small = sharp(bytes).resize({ ...LARGEST, fit: 'inside', withoutEnlargement: true });
    return `data:image/png;base64,${(await small.png().toBuffer()).toString('base64')}`;
  } catch {
    // The drawing shows that it is missing.
    return undefined;
  }
}

/** The picture as a data URL, or undefined if it can't be loaded. */
export function photo(address: string, fetchBytes: (url: string) => Promise<Uint8Array>) {
  const found = loaded.get(address) ?? read(address, fetchBytes);
  loaded.set(address, found);
  return found;
}
