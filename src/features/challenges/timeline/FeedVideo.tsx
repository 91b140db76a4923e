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

/** The video of a post: it waits for a tap, and is back at its start after the end. */
export function FeedVideo({ source, containerStyle }: FeedVideoProps) {
  const [isPlaying, setPlaying] = useState(false);
  // It costs nothing on the line before somebody wants to see it.
  const [isWanted, setWanted] = useState(false);
  useFocusEffect(useCallback(() => () => setPlaying(false), []));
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
