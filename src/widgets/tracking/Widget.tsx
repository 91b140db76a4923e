import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CardContainer, Responsive } from '../../ui';
import { inject, type SharedInputs } from './inject';

const styles = StyleSheet.create({ content: { padding: Responsive.rw(8) } });

interface WidgetProps extends SharedInputs {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card that passes all other props on to its children, see `inject`. */
export const Widget = ({ style, children, ...inputs }: WidgetProps) => (
  <CardContainer style={[styles.content, style]}>{inject(inputs, children)}</CardContainer>
);
