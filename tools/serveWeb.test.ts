import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage } from 'node:http';
import { type AddressInfo, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  await new Promise((done) => server.close(done));
  return port;
}

test('serves any folder: the page for its own addresses, but not for a missing built file', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'web'));
  mkdirSync(join(folder, '_expo'));
  writeFileSync(join(folder, 'index.html'), 'the page');
  writeFileSync(join(folder, '_expo/app.js'), 'the app');
  const port = await freePort();
  const server = spawn('node', ['tools/serveWeb.mjs', folder], { env: { ...process.env, PORT: `${port}` } });
  try {
    await once(server.stdout, 'data');
    const ask = async (path: string) => {
      const [answer]: IncomingMessage[] = await once(get({ host: '127.0.0.1', port, path }), 'response');
      return [answer.statusCode, await text(answer), answer.headers['cache-control']];
    };
    expect(await ask('/%')).toEqual([400, '', undefined]);
    expect(await ask('/_expo/gone.js')).toEqual([404, '', undefined]);
    expect(await ask('/_expo/app.js?v=1')).toEqual([200, 'the app', expect.stringContaining('immutable')]);
    expect(await ask('/profile/settings')).toEqual([200, 'the page', 'no-cache']);
  } finally {
    server.kill();
    rmSync(folder, { recursive: true });
  }
});
