// Serves the release build of the browser app from dist/web, or the given folder, as a plain web host would.
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize, resolve } from 'node:path';
import { pipeline } from 'node:stream';
import { createGzip } from 'node:zlib';
import { root } from './setUp.mjs';

const folder = resolve(process.argv[2] ?? join(root, 'dist/web'));
const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.txt': 'text/plain; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
};
const packed = new Set(['.html', '.js', '.json', '.css', '.svg', '.ttf', '.txt']);
const port = Number(process.env.PORT ?? 4001);

/** The path inside the folder; undefined if the address can't be read, such as "/%". */
function pathOf(address) {
  try {
    // Beginning with "/", it can't lead out of the folder.
    return normalize(`/${decodeURIComponent(address.split('?')[0])}`);
  } catch {
    return undefined;
  }
}

const isFile = (path) => existsSync(path) && statSync(path).isFile();

if (!isFile(join(folder, 'index.html'))) {
  console.error(`There is no build in ${folder}.`);
  process.exit(1);
}

createServer((request, response) => {
  const path = pathOf(request.url);
  if (path === undefined) return response.writeHead(400).end();
  const asked = join(folder, path);
  // The built files have names of their own content: in place of a missing one, no browser may store the page.
  const isBuilt = path.startsWith('/_expo/');
  if (isBuilt && !isFile(asked)) return response.writeHead(404).end();
  const file = isFile(asked) ? asked : join(folder, 'index.html');
  const ending = extname(file);
  const gzip = packed.has(ending) && /\bgzip\b/.test(request.headers['accept-encoding'] ?? '');
  response.writeHead(200, {
    'Content-Type': types[ending] ?? 'application/octet-stream',
    'Cache-Control': isBuilt ? 'public, max-age=31536000, immutable' : 'no-cache',
    ...(gzip && { 'Content-Encoding': 'gzip' }),
  });
  const parts = [createReadStream(file), ...(gzip ? [createGzip()] : []), response];
  pipeline(...parts, () => undefined);
}).listen(port, '127.0.0.1', () => console.log(`http://localhost:${port}`));
