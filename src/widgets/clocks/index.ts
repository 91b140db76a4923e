export { createCountdown } from './createCountdown';
export type { StopWatchHandle } from './createStopWatch';
export { createTimer } from './createTimer';
export { GranTimer } from './GranTimer';
export { Ring } from './Ring';
export { useReading } from './reading';
export { StopWatch } from './StopWatch';
