/*
 * Draws a horizontal line, one unit high, across the full width of its parent.
 */
import { TrivonaView } from '../../ui';

interface SeparatorProps {
  color?: string;
  marginVertical?: number;
}

export const Separator = ({ color = '#F3F3F3', marginVertical }: SeparatorProps) => (
  <TrivonaView style={{ height: 1, width: '100%', backgroundColor: color, marginVertical }} />
);
