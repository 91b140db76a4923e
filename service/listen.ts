import { type HttpBindings, serve } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { ConnectionDropped } from './frame/faults';
import type { ServedStandIn } from './frame/standIn';

/** Serves a stand-in over HTTP, for this machine only. Returns a function that closes the server. */
export function listen(standIn: ServedStandIn, port: number): () => void {
  const server = serve({
    port,
    hostname: '127.0.0.1',
    fetch: async (request, env) => {
      try {
        return await standIn.handle(request);
      } catch (failure) {
        if (!(failure instanceof ConnectionDropped)) throw failure;
        (env as HttpBindings).incoming.socket.destroy();
        // The socket is gone by now, so this value tells the library not to write a response to
        // it.
        return RESPONSE_ALREADY_SENT;
      }
    },
  });
  server.on('error', (failure) => {
    console.error(`The stand-in service cannot listen on port ${port}: ${failure.message}`);
    process.exit(1);
  });
  return () => void server.close();
}
