import { StyleSheet } from 'react-native';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';

const { rh, rw } = Responsive;
const MARK = rw(20);

const styles = StyleSheet.create({
  list: { gap: rh(10) },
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
  pressed: { opacity: 0.7 },
  words: { flex: 1 },
  summary: { ...letters('SemiBold', 15, '#333132'), textAlign: 'left' },
  desc: { ...letters('Regular', 13, '#848484'), textAlign: 'left' },
  // The words stay where they are when the mark comes.
  mark: { width: MARK, height: MARK },
});

interface Choice {
  value: string;
  summary: string;
  desc?: string;
}

interface ChoicesListProps {
  choices: readonly Choice[];
  /** The field of the profile that the choice fills. */
  target_prop: string;
  selectedChoices: readonly { target_prop: string; value?: unknown }[];
  onChoice: (choice: { choice: string; target_prop: string; value: string }) => void;
}

/** The answers to one question of the settings, as cards. */
export const ChoicesList = ({ choices, target_prop, selectedChoices, onChoice }: ChoicesListProps) => (
  <TrivonaView role="radiogroup" style={styles.list}>
    {choices.map(({ value, summary, desc }) => {
      const isChosen = selectedChoices.some(
        (chosen) => chosen.target_prop === target_prop && chosen.value === value,
      );
      return (
        <TrivonaPressable
          key={value}
          role="radio"
          aria-checked={isChosen}
          style={({ pressed }) => [styles.choice, isChosen && styles.chosen, pressed && styles.pressed]}
          onPress={() => onChoice({ choice: summary, target_prop, value })}
        >
          <TrivonaView style={styles.words}>
            <TrivonaText style={styles.summary}>{summary}</TrivonaText>
            {Boolean(desc) && <TrivonaText style={styles.desc}>{desc}</TrivonaText>}
          </TrivonaView>
          <TrivonaView style={styles.mark}>
            {isChosen && <SVG.CheckCircleSVG width={MARK} height={MARK} />}
          </TrivonaView>
        </TrivonaPressable>
      );
    })}
  </TrivonaView>
);
