import { useEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { screenReader } from '../platform/screenReader';
import { useIsInFront } from './windows/useIsInFront';

/** An error, other news, or a value that the user is changing: that is only said when it changes. */
export type NewsKind = 'alert' | 'notice' | 'value';

export type RegionProps = Pick<ViewProps, 'role' | 'aria-live'>;

/**
 * Has screen readers say a text when it appears or changes. The view that shows it takes the returned properties: in a
 * browser they make it a live region. On phones such regions are silent, except for some on Android.
 */
export function useAnnounced(text: string | undefined | false, kind: NewsKind = 'alert'): RegionProps {
  const isInFront = useIsInFront();
  const known = useRef(kind === 'value' ? text : undefined);
  useEffect(() => {
    if (!isInFront || text === known.current) return undefined;
    known.current = text;
    return text ? screenReader.announce(text, kind === 'value') : undefined;
  }, [text, kind, isInFront]);
  return kind === 'alert' ? { role: 'alert' } : {};
}
