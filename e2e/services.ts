/*
 * Starts one listener per port, each with its own createStandIn() result.
 */
import { createStandIn } from '../service/frame/standIn';
import { listen } from '../service/listen';
import { SERVICE_PORTS } from './ports';

for (const port of SERVICE_PORTS) listen(createStandIn(), port);
