/*
 * Wraps createStandIn so that callers depend on the StandIn type alone.
 */
import { createStandIn } from './frame/standIn';
import type { StandIn } from './types';

export const createService = (): StandIn => createStandIn();
