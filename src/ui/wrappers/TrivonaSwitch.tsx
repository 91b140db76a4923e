import type { Ref } from 'react';
import { StyleSheet, Switch, type SwitchProps } from 'react-native';
import { COLORS } from '../colors';
import { rw } from '../NewResponsive';
import { fitSwitch, SWITCH_SIZE } from './fitSwitch';

const { elderWhite, orange, white } = COLORS.primary;
const TRACK = { false: elderWhite, true: orange };

const styles = StyleSheet.create({
  switch: {
    // On iPhones a switch would otherwise lie at the upper edge of its row.
    alignSelf: 'auto',
    marginStart: rw(9),
    transform: [{ scaleX: 0.72 }, { scaleY: 0.72 }],
  },
});

export interface TrivonaSwitchProps extends SwitchProps {
  ref?: Ref<Switch>;
  /** The title beside it: a switch has no words of its own. */
  accessibilityLabel: string;
}

export const TrivonaSwitch = ({
  trackColor = TRACK,
  thumbColor = white,
  style,
  ...others
}: TrivonaSwitchProps) => (
  <Switch {...fitSwitch({ ...others, trackColor, thumbColor })} style={[styles.switch, SWITCH_SIZE, style]} />
);
