/*
 * Shows the user's level, a progress bar and the points still missing to the next level. Points
 * and level come from the shared state and the missing points from the action handler, all read
 * anew during each render. The card also works without a level, in which case the title loses its
 * level name and the bar stays empty.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { getProfileLevelText } from '../../helpers/workoutTexts';
import { counted, fillIn, translate } from '../../i18n';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import {
  AppColors,
  CardContainer,
  COLORS,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { ProgressBar } from '../../widgets/gauges/ProgressBar';
import { useGameInfo } from './useGameInfo';

const { rh, rw } = Responsive;
const { alignStart } = typography();

const styles = StyleSheet.create({
  card: { gap: rh(12), marginBottom: 0, padding: rw(16), borderRadius: rw(12) },
  level: { ...letters('Bold', 18, COLORS.text.t900), ...alignStart },
  bar: { width: '100%' },
  ends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: rw(12) },
  points: letters('SemiBold', 14, COLORS.text.t900),
  next: letters('Regular', 14, COLORS.text.t500),
});

export const UserPoints = memo(() => {
  // The result is not used. The getters below are plain calls and no hooks, so this call is what
  // ties the card to the game data.
  useGameInfo();
  const points = State.getUserPoints();
  const level = State.getUserLevel();
  // The line about the next level is only rendered for a number above zero, so it disappears at
  // the highest level.
  const missing = services.ActionHandler.getNewLevelPoints();
  // A missing level leaves an undefined entry, which the filter removes before joining. The title
  // is then the bare word for the level, without a trailing space.
  const title = [translate('Profile.currentLevel'), level && getProfileLevelText(Number(level.id))];
  return (
    <CardContainer withShadow style={styles.card}>
      <TrivonaText accessibilityRole="header" style={styles.level}>
        {title.filter(Boolean).join(' ')}
      </TrivonaText>
      <ProgressBar
        color={AppColors.pumpkinOrange}
        percentage={level ? (points / level.max) * 100 : 0}
        height={rh(8)}
        style={styles.bar}
      />
      <TrivonaView style={styles.ends}>
        <TrivonaText style={styles.points}>
          {`${translate('you.have.text')} ${counted(points, 'point')}`}
        </TrivonaText>
        {missing > 0 && (
          <TrivonaText style={styles.next}>
            {fillIn(translate('Points.toNextLevel'), '###', counted(missing, 'morePoint'))}
          </TrivonaText>
        )}
      </TrivonaView>
    </CardContainer>
  );
});
