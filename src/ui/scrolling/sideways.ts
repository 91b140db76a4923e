import { createContext, use } from 'react';
import type { Insets } from 'react-native';

/** True inside a horizontal scroll view for which an iPhone reports wrong positions. */
export const MirroredRowContext = createContext(false);

const ANYWHERE: Insets = { left: 100_000, right: 100_000 };

/**
 * How far a finger may move from a button before the press is cancelled. In right-to-left rows, iPhones report
 * positions as if the row scrolled the other way, so that any movement would cancel the press.
 */
export const usePressRetention = (): Insets | undefined => (use(MirroredRowContext) ? ANYWHERE : undefined);
