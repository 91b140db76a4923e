import { availableParallelism } from 'node:os';

/** The first of the ports: several checkouts can run side by side, each with its own. */
const BASE = Number(process.env.JOURNEY_PORT ?? 4010);

/** How many journeys run side by side: a browser keeps two processor cores busy. */
export const WORKERS = Math.max(1, Math.floor(availableParallelism() / 2));

/** Where the page looks for the service; nobody listens there. */
export const SERVICE_OF_PAGE = `localhost:${BASE}`;

export const PAGE_PORT = BASE + 1;

/** Each worker has a service of its own, whose state its journeys reset. */
export const SERVICE_PORTS = Array.from({ length: WORKERS }, (_, worker) => BASE + 2 + worker);

/** The one of this process. */
export const ownService = `localhost:${SERVICE_PORTS[Number(process.env.TEST_PARALLEL_INDEX ?? 0)]}`;
