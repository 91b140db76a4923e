import { spawnSync } from 'node:child_process';
import { type AddressInfo, createServer } from 'node:net';

test('a start whose ports are taken names them and ends', async () => {
  const server = createServer();
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const { port } = server.address() as AddressInfo;
  const { status, stderr } = spawnSync('node', ['tools/start.mjs', '--port', `${port}`], {
    env: { ...process.env, PORT: `${port}` },
    encoding: 'utf8',
    // If it started in spite of the taken ports, it would never end.
    timeout: 20_000,
  });
  server.close();
  expect(status).toBe(1);
  expect(stderr).toMatch(new RegExp(`service .*${port}[^]*page .*${port}`));
});
