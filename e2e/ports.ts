import { availableParallelism } from 'node:os';
import { findChromium } from '../tools/chromium';

/** The first port. With another one, the journeys of several checkouts can run at the same time. */
const BASE = Number(process.env.JOURNEY_PORT ?? 4010);

/** A browser that could also draw a window keeps two processor cores busy. */
const CORES = /headless/.test(findChromium() ?? '') ? 1 : 2;

/** How many journeys run side by side. */
export const WORKERS = Math.max(1, Math.floor(availableParallelism() / CORES));

/** The service's address in the web build. Nothing listens there: the browser maps it to `ownService`. */
export const SERVICE_OF_PAGE = `localhost:${BASE}`;

export const PAGE_PORT = BASE + 1;

/** Each worker has a service of its own, because journeys reset its state. */
export const SERVICE_PORTS = Array.from({ length: WORKERS }, (_, worker) => BASE + 2 + worker);

/** The service of this worker. */
export const ownService = `localhost:${SERVICE_PORTS[Number(process.env.TEST_PARALLEL_INDEX ?? 0)]}`;
