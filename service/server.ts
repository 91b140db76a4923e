import { createStandIn } from './frame/standIn';
import { listen } from './listen';

const standIn = createStandIn(process.env.WORLD_FILE);
listen(standIn, Number(process.env.PORT ?? 4000));

// Open connections (the event stream) must not keep the port when the service is restarted.
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    standIn.save();
    process.exit(0);
  });
}
