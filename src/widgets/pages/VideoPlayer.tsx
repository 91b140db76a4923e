import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getParam } from '../../helpers/routeParams';
import { followRotation } from '../../platform/rotation';
import { Video } from '../../platform/Video';
import type { ScreenProps } from '../../runtime/routes';
import { Responsive, TrivonaView } from '../../ui';
import { BackButton } from '../screen/BackButton';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#333333' },
  video: { flex: 1, width: '100%' },
  back: { position: 'absolute', start: Responsive.rw(8) },
});

/** One video over the whole screen, with the platform's controls. It turns with the phone. */
export function VideoPlayer(props: ScreenProps<'VideoPlayer'>) {
  const { top } = useSafeAreaInsets();
  const url = getParam(props, 'url', '');
  useEffect(followRotation, []);
  return (
    <TrivonaView style={styles.page}>
      {Boolean(url) && (
        <Video
          source={url}
          isPlaying
          isMuted={false}
          loops={false}
          fit="contain"
          withControls
          style={styles.video}
        />
      )}
      <TrivonaView style={[styles.back, { top }]}>
        <BackButton navigation={props.navigation} color="#fff" />
      </TrivonaView>
    </TrivonaView>
  );
}
