/*
 * Shows a fixed message for a rest day: a sleeping face in a grey circle above a title and a line
 * of text. It takes no props, so the caller decides when to show it.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rf, rh, rw } = Responsive;

/**
 * Width, height and radius all derive from this one number; unequal sides would no longer give a
 * circle.
 */
const CIRCLE = rw(80);

/**
 * The line height of the face is 1.4 times its font size, 56 for 40, which leaves room above and
 * below the emoji.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(4), padding: rw(16) },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.gray_5,
  },
  face: { fontSize: rf(40), lineHeight: rf(40) * 1.4, textAlign: 'center' },
  title: { ...letters('Bold', 17, AppColors.primaryJetBlack), textAlign: 'center' },
  text: { ...letters('SemiBold', 15, AppColors.dimGray), textAlign: 'center' },
});

export const WorkoutRestDay = () => (
  <TrivonaView style={styles.root}>
    <TrivonaView style={styles.circle}>
      <TrivonaText style={styles.face}>😴</TrivonaText>
    </TrivonaView>
    <TrivonaText style={styles.title}>{translate('GoalTracking.common.todayIsRestDay')}</TrivonaText>
    <TrivonaText style={styles.text}>{translate('GoalTracking.common.haveRestToday')}</TrivonaText>
  </TrivonaView>
);
