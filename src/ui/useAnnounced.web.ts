/*
 * Leaves the speaking to the browser's live regions; the text is unused.
 */
import type { NewsKind, RegionProps } from './useAnnounced';

export const useAnnounced = (_text: string | undefined | false, kind: NewsKind = 'alert'): RegionProps =>
  kind === 'alert' ? { role: 'alert' } : { 'aria-live': 'polite' };
