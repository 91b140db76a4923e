import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FeedPost } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { Routes, ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { ActionBtn, AppColors, Responsive, TrivonaView } from '../../../ui';
import { goBack, Screen } from '../../../widgets/screen';
import { useSingleRequest } from '../timeline/useSingleRequest';
import { AddFeedComponent } from './AddFeedComponent';
import { sharePost } from './sharePost';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: AppColors.fullwhite },
  foot: { alignSelf: 'flex-end', width: rw(140), margin: rw(16) },
  off: { backgroundColor: AppColors.gray },
});

/** Apart from the sheet: a button reads its height from a plain style. */
const BUTTON = { height: rh(54) };

const record = (name: string, details?: object) => services.FacebookManager.event(name, { ...details });

/** Back to the timeline that the post was written for, which shows it on top. */
function returnWith(newFeed: FeedPost, navigation: ScreenProps<'AddFeedScreen'>['navigation']): void {
  const opener = navigation.getState().routes.at(-2)?.name;
  if (opener === 'FeedsScreen') navigation.navigate('FeedsScreen', { newFeed });
  // It keeps its challenge.
  else if (opener === 'ChallengeAccepted')
    navigation.navigate('ChallengeAccepted', { newFeed, success: true } as Routes['ChallengeAccepted']);
  else goBack(navigation);
}

/** A new post for the timeline of a challenge. */
export function AddFeedScreen(props: ScreenProps<'AddFeedScreen'>) {
  const { navigation } = props;
  const timeline_id = getParam(props, 'timeline_id');
  const [description, setText] = useState('');
  const [image, setImage] = useState<string>();
  const { isBusy, send } = useSingleRequest();
  const canSend = Boolean(timeline_id && (image || description.trim()));

  const share = () =>
    send(async () => {
      if (!timeline_id) return;
      record('add_post', { status: 'share' });
      await sharePost({ timeline_id, description, ...(image && { image }) }, (post) => {
        record('post', { type: image ? 'pic' : 'text', status: true });
        // Whoever has left meanwhile isn't called back.
        if (navigation.isFocused()) returnWith(post, navigation);
      });
    });

  return (
    <Screen
      fluidHeader
      disablePadding
      disableLoading
      withKeyboardHandle
      style={styles.page}
      navigation={navigation}
      withBackIcon={false}
      title={translate('feed.addFeed')}
      onClose={() => record('add_post', { status: 'cancel' })}
    >
      <AddFeedComponent
        onChange={setText}
        onDeleteText={() => setText('')}
        onSelect={(data) => {
          setImage(data);
          record('challenge_image');
        }}
        onDeleteImage={() => setImage(undefined)}
      />
      <TrivonaView style={styles.foot}>
        <ActionBtn
          text={translate('feed.share')}
          loading={isBusy}
          disabled={!canSend}
          style={canSend ? BUTTON : { ...BUTTON, ...styles.off }}
          onPress={() => void share()}
        />
      </TrivonaView>
    </Screen>
  );
}
