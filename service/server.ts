import { type HttpBindings, serve } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { ConnectionDropped } from './frame/faults';
import { createStandIn } from './frame/standIn';

const port = Number(process.env.PORT ?? 4000);
const service = createStandIn();

const server = serve(
  {
    port,
    hostname: '127.0.0.1',
    fetch: async (request, env) => {
      try {
        return await service.handle(request);
      } catch (failure) {
        if (!(failure instanceof ConnectionDropped)) throw failure;
        (env as HttpBindings).incoming.socket.destroy();
        return RESPONSE_ALREADY_SENT;
      }
    },
  },
  () => console.log(`Stand-in service on http://localhost:${port}`),
);

server.on('error', (failure) => {
  console.error(`The stand-in service cannot listen on port ${port}: ${failure.message}`);
  process.exit(1);
});

// Open connections (the event stream) must not keep the port when the service is restarted.
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0));
