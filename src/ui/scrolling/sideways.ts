import { createContext, use } from 'react';
import type { Insets } from 'react-native';

/** True inside a row that scrolls and whose places an iPhone gets wrong. */
export const MirroredRowContext = createContext(false);

const ANYWHERE: Insets = { left: 100_000, right: 100_000 };

/**
 * How far a finger may move from a button without letting go of it. In a row that scrolls from right to left, iPhones
 * tell places as if it scrolled the other way: by those, each finger that moves at all has left the button.
 */
export const usePressRetention = (): Insets | undefined => (use(MirroredRowContext) ? ANYWHERE : undefined);
