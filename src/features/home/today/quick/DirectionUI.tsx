/*
 * Draws one answer of a flow as a pressable row and reports presses to its parent. It keeps no
 * state: the parent decides what is selected, and the direction's type decides between a radio
 * button and a plain button with an arrow.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../../i18n';
import {
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  typography,
} from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';
import type { FlowDirection } from './flow';

const { rh, rw } = Responsive;
const ACCENT = '#FF6904';
const GREY = COLORS.text.t700;

/**
 * The border has its full width even when not selected, only in the colour of the background.
 * Selecting changes colours alone, so the row keeps its size.
 */
const styles = StyleSheet.create({
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    minHeight: rh(56),
    paddingHorizontal: rw(16),
    paddingVertical: rh(12),
    borderWidth: 1.5,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g50,
    backgroundColor: COLORS.gray.g50,
  },
  selected: { borderColor: ACCENT, backgroundColor: COLORS.primary.white },
  text: { flexShrink: 1, ...letters('SemiBold', 15, GREY), ...typography().alignStart },
  selectedText: { color: ACCENT },
});

interface DirectionUIProps {
  direction: FlowDirection;
  /**
   * Can also be true for an answer that leads on, once the user has come back to its stage.
   */
  isSelected: boolean;
  onPress: () => void;
}

/** A single answer. One with an arrow leads on, any other is only marked as chosen. */
export function DirectionUI({ direction, isSelected, onPress }: DirectionUIProps) {
  const { common } = use(ThemeContext);
  // A direction with a destination usually has no type and so becomes a button, as does an
  // "action". Only a choice gets a checked state; for the others aria-checked stays undefined.
  const isChoice = direction.type === 'choice';
  return (
    <TrivonaPressable
      role={isChoice ? 'radio' : 'button'}
      aria-checked={isChoice ? isSelected : undefined}
      style={[styles.answer, isSelected && styles.selected]}
      onPress={onPress}
    >
      <TrivonaText style={[styles.text, isSelected && styles.selectedText]}>
        {direction.text && translate(direction.text, true)}
      </TrivonaText>
      {!isChoice && (
        <SVG.ForwardArrow
          width={rw(20)}
          height={rw(20)}
          fill={isSelected ? ACCENT : GREY}
          style={common.reverse}
        />
      )}
    </TrivonaPressable>
  );
}
