import { useEffect, useRef } from 'react';
import { Shield } from './Shield';

/**
 * Lies over what has come back from under something else. The button that closed it may have stood right here, and
 * the second half of a double tap would go on to whatever lies below.
 */
export function ReturnShield({ isCovered }: { isCovered: boolean }) {
  const wasCovered = useRef(false);
  useEffect(() => {
    wasCovered.current ||= isCovered;
  }, [isCovered]);
  return !isCovered && wasCovered.current ? <Shield /> : null;
}
