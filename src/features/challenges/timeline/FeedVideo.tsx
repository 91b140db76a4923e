/*
 * Shows a dark frame with a play sign, and puts a player into it after the first press. Two flags
 * work together: one keeps the player mounted, the other says whether it runs. The sign and the
 * player's controls take turns, as both depend on `isPlaying`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../../i18n';
import { Video } from '../../../platform/Video';
import { AppColors, Responsive, TrivonaPressable, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { mediaFrame } from './MainFeedImage';

const SIGN = Responsive.rw(64);

const styles = StyleSheet.create({
  dark: { backgroundColor: AppColors.nightRider },
  whole: { width: '100%', height: '100%' },
  play: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});

interface FeedVideoProps {
  source: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The video of a post. It starts when pressed, and can be started again after its end. */
export function FeedVideo({ source, containerStyle }: FeedVideoProps) {
  const [isPlaying, setPlaying] = useState(false);
  // Set by the first press: until then nothing is downloaded.
  const [isWanted, setWanted] = useState(false);
  // The cleanup stops the video when the screen loses focus. Nothing happens on focus, so it
  // doesn't resume by itself. Without `useCallback`, each render would bring a new effect, whose
  // cleanup would stop the video just after it was started.
  useFocusEffect(useCallback(() => () => setPlaying(false), []));
  // `isWanted` is never set back, so the player stays mounted after the end and a later press only
  // has to set `isPlaying`.
  const play = () => {
    setWanted(true);
    setPlaying(true);
  };
  return (
    <TrivonaView style={[mediaFrame, styles.dark, containerStyle]}>
      {isWanted && (
        <Video
          source={source}
          isPlaying={isPlaying}
          isMuted={false}
          loops={false}
          fit="contain"
          withControls={isPlaying}
          style={styles.whole}
          onEnd={() => setPlaying(false)}
        />
      )}
      {!isPlaying && (
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={translate('feed.play')}
          style={styles.play}
          onPress={play}
        >
          <SVG.PlaySVG width={SIGN} height={SIGN} fill={AppColors.fullwhite} />
        </TrivonaPressable>
      )}
    </TrivonaView>
  );
}
