import { useEffect, useRef } from 'react';
import { Shield } from './Shield';

/**
 * Catches touches for a moment after the window over a view has closed. Otherwise the second half of a double tap on
 * its button would press what lies below.
 */
export function ReturnShield({ isCovered }: { isCovered: boolean }) {
  const wasCovered = useRef(false);
  useEffect(() => {
    wasCovered.current ||= isCovered;
  }, [isCovered]);
  return !isCovered && wasCovered.current ? <Shield /> : null;
}
