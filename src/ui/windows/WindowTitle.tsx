import { Children, use, useCallback } from 'react';
import type { Text } from 'react-native';
import { TrivonaText, type TrivonaTextProps } from '../wrappers/TrivonaText';
import { OwnerContext } from './Window';

/** The title of the window around it. An iPhone's screen reader begins there, Android's says it. */
export function WindowTitle(props: TrivonaTextProps) {
  const noteTitle = use(OwnerContext)?.noteTitle;
  const text = Children.toArray(props.children).join('');
  const ref = useCallback((element: Text | null) => noteTitle?.(element, text), [noteTitle, text]);
  return <TrivonaText {...props} ref={ref} accessibilityRole="header" />;
}
