import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { getParam, leaveForNextScreen } from '../../../helpers/routeParams';
import { Dict } from '../../../i18n';
import { blockRestarts } from '../../../platform/restart';
import { holdRotation } from '../../../platform/rotation';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { setClassLabelStatus } from '../../../store/actions';
import { root } from '../../../store/root';
import { TrivonaView, useBackKey } from '../../../ui';
import { goBack } from '../../../widgets/screen';
import { FinishButton } from './FinishButton';
import { VideoPlayer } from './VideoPlayer';

/** Milliseconds until the screen is back in portrait. */
const LEAVING_MS = 500;

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden', backgroundColor: '#000' } });

type Leaving = 'Classexploring' | 'Classfinishedearly' | 'Classcompleted';

/** Plays a class on the whole screen, in landscape. */
export function SessionPlayer(props: ScreenProps<'SessionPlayer'>) {
  const item = getParam(props, 'item');
  const [isUpright, setUpright] = useState(false);
  const [isFinished, setFinished] = useState(false);
  const [isClosing, setClosing] = useState(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(blockRestarts, []);
  useEffect(() => holdRotation(isUpright), [isUpright]);
  useEffect(() => () => clearTimeout(closing.current), []);

  /**
   * Goes back to the classes, where the user is asked how the class was if they have watched it. Only the first call
   * counts.
   */
  function leave(type?: Leaving): void {
    if (closing.current) return;
    const isWatched = type === 'Classfinishedearly' || type === 'Classcompleted';
    setClosing(true);
    setUpright(true);
    runtime.shouldShowClassFeedback = isWatched;
    if (isWatched) runtime.classFeedbackId = item?.key;
    closing.current = setTimeout(() => {
      leaveForNextScreen('workoutItem', item);
      goBack(props.navigation);
    }, LEAVING_MS);
    if (type) services.FacebookManager.event('finishworkout', { type, key: item?.key });
    if (isWatched && item) root.dispatch(setClassLabelStatus(item.id, 'ended'));
  }
  useBackKey(() => {
    leave();
    return true;
  });

  return (
    <TrivonaView style={styles.screen}>
      <StatusBar hidden={!isClosing} />
      <VideoPlayer
        orientation={isUpright ? 'portrait' : 'landscape'}
        onToggleOrientation={() => setUpright(!isUpright)}
        videoUrl={item?.video && Dict.Image(item.video)}
        ss={5}
        finished={isFinished}
        onEnd={() => setFinished(true)}
        hideFinishButton={() => setFinished(false)}
        onPressLater={() => leave('Classexploring')}
        onPressFinished={() => leave('Classfinishedearly')}
      />
      <FinishButton isShown={isFinished} onPress={() => leave('Classcompleted')} />
    </TrivonaView>
  );
}
