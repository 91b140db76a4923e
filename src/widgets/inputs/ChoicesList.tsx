/*
 * Draws the choices of one question as a radio group and reports the pressed one. `ChoicesList`
 * compares each choice with `selectedChoices` and gives the result to a `Card`, which turns a
 * press into a `ChosenCard` for `onChoice`. Nothing is stored here, so a mark moves only when the
 * caller passes new `selectedChoices`.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { NutritionChoice } from '../../api/records';
import { Dict } from '../../i18n';
import { sameId } from '../../runtime/sameId';
import {
  AppColors,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { ChoiceBadge } from './ChoiceBadge';

const { rh, rw } = Responsive;
/**
 * Sizes both the check mark and the space kept for it, which must stay equal.
 */
const MARK = rw(20);
const ICON = rw(28);

/**
 * An unchosen card has a transparent border of the same width, so choosing it changes the colour
 * but not the size.
 */
const styles = StyleSheet.create({
  list: { gap: rh(10) },
  row: { flexDirection: 'row', gap: rw(10) },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: Math.max(rh(52), 48),
    paddingHorizontal: rw(16),
    paddingVertical: rh(10),
    borderWidth: 1,
    borderRadius: rw(8),
    borderColor: 'transparent',
    backgroundColor: AppColors.gray20,
  },
  chosen: { borderColor: AppColors.pumpkinOrange, backgroundColor: '#fff8f2' },
  pill: { flex: 1, backgroundColor: AppColors.gray_5 },
  chosenPill: { borderColor: AppColors.pumpkinOrange, backgroundColor: AppColors.pumpkinOrange },
  pressed: { opacity: 0.7 },
  icon: { width: ICON, height: ICON },
  words: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: rw(8) },
  summary: { ...letters('SemiBold', 15, '#333132'), textAlign: 'left' },
  desc: { ...letters('Regular', 13, AppColors.dimGray), textAlign: 'left' },
  inPill: { justifyContent: 'center', textAlign: 'center' },
  inChosenPill: { color: AppColors.fullwhite },
  // Takes its space also without a mark, so that the text doesn't move.
  mark: { width: MARK, height: MARK },
});

type Value = number | string;
/**
 * Narrows the type of `value` to the caller's own, so that `onChoice` gives back the same type
 * that went in with `choices`.
 */
type Choice<V> = Omit<NutritionChoice, 'value'> & { value: V };

/** What was chosen: the text and value of the choice, and what the questionnaire does with it. */
export interface ChosenCard<V = Value>
  extends Pick<
    Choice<V>,
    | 'value'
    | 'next_q_id'
    | 'ui'
    | 'ui_value'
    | 'type'
    | 'default_prop'
    | 'default_value'
    | 'reset_target_prop'
  > {
  /**
   * The `summary` of the choice, or an empty string if it has none.
   */
  choice: string;
  /**
   * Taken from the list and not from the choice, so one handler can serve several questions and
   * still tell which field to fill.
   */
  target_prop: string;
}

interface CardProps {
  choice: Choice<Value>;
  target_prop: string;
  selected?: boolean;
  ui_type?: string;
  onChoice: (choice: ChosenCard) => void;
}

/**
 * With `memo`, a card is drawn again only if one of its props changes. When the choice moves from
 * one card to another, the rest are skipped, provided that the caller keeps the same `choice`
 * objects and the same `onChoice`.
 */
const Card = memo(({ choice, target_prop, selected = false, ui_type, onChoice }: CardProps) => {
  const { summary = '', sub_title, desc, icon } = choice;
  // `icon` is either an address or an object with one under `gray`. A missing icon gives
  // undefined, and then no picture is drawn.
  const address = typeof icon === 'string' ? icon : icon?.gray;
  // Only "row" gives pills, which show the choice by their fill; any other type gives full cards
  // with a check mark.
  const isPill = ui_type === 'row';
  const inPill = isPill && [styles.inPill, selected && styles.inChosenPill];
  const { value, next_q_id, ui, ui_value, type, default_prop, default_value, reset_target_prop } = choice;
  // Only these fields are passed on with the text and value; the icon and description stay here. A
  // further field has to be added to `ChosenCard`, to the line above and to this one.
  const rules = { next_q_id, ui, ui_value, type, default_prop, default_value, reset_target_prop };
  return (
    <TrivonaPressable
      role="radio"
      aria-checked={selected}
      style={({ pressed }) => [
        styles.choice,
        isPill && styles.pill,
        selected && (isPill ? styles.chosenPill : styles.chosen),
        pressed && styles.pressed,
      ]}
      onPress={() => onChoice({ choice: summary, target_prop, value, ...rules })}
    >
      {Boolean(address) && (
        <ImageWithCaching
          withoutDefault
          source={Dict.Image(address)}
          resizeMode="contain"
          style={styles.icon}
        />
      )}
      <TrivonaView style={styles.words}>
        <TrivonaView style={[styles.line, isPill && styles.inPill]}>
          <TrivonaText style={[styles.summary, inPill]}>{summary}</TrivonaText>
          {Boolean(sub_title) && <ChoiceBadge text={sub_title} />}
        </TrivonaView>
        {Boolean(desc) && <TrivonaText style={[styles.desc, isPill && styles.inPill]}>{desc}</TrivonaText>}
      </TrivonaView>
      {!isPill && (
        <TrivonaView style={styles.mark}>
          {selected && <SVG.CheckCircleSVG width={MARK} height={MARK} />}
        </TrivonaView>
      )}
    </TrivonaPressable>
  );
});

/**
 * A choice is marked if both field and value match: a 3 stored for another `target_prop` marks
 * nothing here. Values also serve as React keys, so they must differ within a list. Without
 * `choices` the group is empty.
 */
interface ChoicesListProps<V extends Value> {
  choices?: readonly Choice<V>[] | null;
  /** The field of the profile that the choice fills. */
  target_prop: string;
  /** "row" puts the choices side by side. */
  ui_type?: string;
  /** The choices so far, also those of other questions. Numbers and their text form count as equal. */
  selectedChoices: readonly { target_prop: string; value?: unknown }[];
  /**
   * `Card` is typed for any `Value`, hence the cast below. It holds because a card reports just
   * the value of the choice it was given, which is a `V`.
   */
  onChoice: (choice: ChosenCard<V>) => void;
}

/** The answers to one question of the settings, as cards. */
export const ChoicesList = <V extends Value>({ choices, ui_type, ...props }: ChoicesListProps<V>) => (
  <TrivonaView role="radiogroup" style={ui_type === 'row' ? styles.row : styles.list}>
    {choices?.map((choice) => (
      <Card
        key={choice.value}
        choice={choice}
        target_prop={props.target_prop}
        selected={props.selectedChoices.some(
          ({ target_prop, value }) => target_prop === props.target_prop && sameId(value, choice.value),
        )}
        ui_type={ui_type}
        onChoice={props.onChoice as CardProps['onChoice']}
      />
    ))}
  </TrivonaView>
);
