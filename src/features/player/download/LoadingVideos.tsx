/*
 * Draws the progress circle, a line of text and a skip button, while `useVideoDownload` does the
 * work. The hook starts the download when the screen mounts, hands back the percentage and opens
 * the player, either at the end or at a touch on skip. The screen keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { COLORS, letters, RealProgressCircle, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { useVideoDownload } from './useVideoDownload';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(24),
    padding: rw(32),
    backgroundColor: COLORS.gray.g100,
  },
  text: { ...letters('SemiBold', 22, COLORS.text.t900), textAlign: 'center' },
  skip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: rw(140),
    height: rh(48),
    paddingHorizontal: rw(32),
    borderRadius: rh(24),
    borderWidth: 1,
    borderColor: COLORS.gray.g300,
    backgroundColor: '#fff',
  },
  skipText: letters('Bold', 18, COLORS.text.t900),
});

/**
 * Goes to the circle as its `style`, though it also carries size and thickness in numbers.
 */
const CIRCLE = {
  size: rw(122),
  thickness: 5,
  unfilledColor: COLORS.gray.g300,
  textStyle: letters('Bold', 30, COLORS.text.t900),
};

/** Shown before the player until the videos of the day are on the phone. */
export function LoadingVideos(props: ScreenProps<'LoadingVideos'>) {
  // The hook needs the whole props: the day comes from the route's params, and the player is
  // opened through `navigation`. Skipping only navigates, so the download goes on.
  const { percentage, skipDownloadingVideos } = useVideoDownload(props);
  const text = translate('workout.videos.loading');
  return (
    <TrivonaView style={styles.root}>
      <RealProgressCircle showsText percentage={percentage} label={text} style={CIRCLE} />
      <TrivonaText style={styles.text}>{text}</TrivonaText>
      <FadingButton style={styles.skip} onPress={skipDownloadingVideos}>
        <TrivonaText style={styles.skipText}>
          {translate('Workouts.intro.progress.skipBtn.text', true)}
        </TrivonaText>
      </FadingButton>
    </TrivonaView>
  );
}
