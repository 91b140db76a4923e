/*
 * Draws the row at the top of a questionnaire: a back button, a bar and a count of the questions.
 * The bar and the count are fed separately, `progress` for the one and `currentNum` with
 * `totalNum` for the other, so the caller has to keep them in step.
 */
import { memo, use } from 'react';
import { StyleSheet } from 'react-native';
import { getIndianNumber, translate } from '../../i18n';
import {
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { IMAGES } from '../../ui/assets';
import { useSecondTap } from '../../ui/windows/useSecondTap';
import { ProgressBar } from '../gauges';

const { rh, rw } = Responsive;

/**
 * The row's minimum height and the back button's size are plain numbers, so the area to tap stays
 * 48 by 48 while the arrow in it scales with the screen.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingEnd: rw(16),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray.g100,
    backgroundColor: COLORS.primary.white,
  },
  back: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  pressed: { opacity: 0.5 },
  arrow: { width: rw(24), height: rw(24) },
  // Replaces the bar's fixed width.
  bar: { flex: 1, width: 'auto', height: Math.max(rh(8), 6), marginEnd: rw(16) },
  count: letters('Bold', 15, COLORS.text.t900),
});

interface QuestionsProgressProps {
  /** From 0 to 100. */
  progress?: number;
  /**
   * Also tells the double-tap guard which question is shown, so it has to change with every step.
   */
  currentNum?: number;
  totalNum?: number;
  /**
   * Skipped when the guard reports the second half of a double tap.
   */
  goBack: () => void;
}

/** The head of a questionnaire, with the back button and the progress. */
export const QuestionsProgress = memo((props: QuestionsProgressProps) => {
  const { progress = 0, currentNum = 1, totalNum = 1, goBack } = props;
  const { common } = use(ThemeContext);
  // A double tap must not go back by two.
  const isSecondTap = useSecondTap(currentNum);
  // Joined with spaces below, so question 3 of 10 gives the number 3, the translated word and the
  // number 10.
  const count = [
    getIndianNumber(currentNum),
    translate('nutration.progress.header.from'),
    getIndianNumber(totalNum),
  ];
  return (
    <TrivonaView style={styles.row}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate('screen.back')}
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        onPress={() => isSecondTap() || goBack()}
      >
        <TrivonaImage
          source={IMAGES.chevronRightGray as number}
          resizeMode="contain"
          style={[styles.arrow, common.reverse]}
        />
      </TrivonaPressable>
      <ProgressBar percentage={progress} style={styles.bar} />
      <TrivonaText style={styles.count}>{count.join(' ')}</TrivonaText>
    </TrivonaView>
  );
});
