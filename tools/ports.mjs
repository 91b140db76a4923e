import { createServer } from 'node:net';

/** Without `host` it listens on all addresses of this machine. */
const listen = (port, host) =>
  new Promise((done, fail) => {
    const server = createServer().on('error', fail);
    server.listen({ port, host }, () => done(server));
  });
const close = (server) => new Promise((done) => server.close(done));

/** The names of the ports that can't be used, each with the reason. Of two equal ports, the second one can't. */
export async function findTaken(ports) {
  const taken = [];
  const held = [];
  for (const [name, port] of Object.entries(ports)) {
    try {
      // On a Mac, a port can be free on all addresses together though another program uses it on this one.
      await close(await listen(port, '127.0.0.1'));
      held.push(await listen(port));
    } catch (failure) {
      taken.push([name, failure.code === 'EADDRINUSE' ? 'it is taken' : failure.code]);
    }
  }
  await Promise.all(held.map(close));
  return taken;
}
