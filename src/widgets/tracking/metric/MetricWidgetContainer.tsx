import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Widget } from '../Widget';
import { MetricHeader, type MetricHeaderProps } from './MetricHeader';

interface MetricWidgetContainerProps extends MetricHeaderProps {
  /** Only the header shows. */
  isMinimized?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The children get the card's `themeColor`. */
  children?: ReactNode;
}

/** A card of the overviews: a header that leads to the metric, and what it shows at a glance. */
export const MetricWidgetContainer = ({
  isMinimized,
  style,
  children,
  ...header
}: MetricWidgetContainerProps) => (
  <Widget themeColor={header.themeColor} style={style}>
    <MetricHeader {...header} />
    {!isMinimized && children}
  </Widget>
);
