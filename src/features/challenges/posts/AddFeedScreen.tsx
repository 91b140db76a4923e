/*
 * Lets the user compose a post for one timeline, sends it and hands the stored post to the page
 * below. The form reports text and picture into the state here, and `share` builds the draft from
 * that state when the button is pressed. On success `handOver` passes the post on and leaves the
 * page. If sending fails after the user has left, the draft is put aside, and the next visit for
 * the same timeline asks for it when it mounts.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FeedPost } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { EventName } from '../../../runtime/events';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { tellIfFailed } from '../../../store/tellFailure';
import { ActionBtn, AppColors, MAIN_ACTION, Responsive, TrivonaView } from '../../../ui';
import { goBack, Screen } from '../../../widgets/screen';
import { useSingleRequest } from '../timeline/useSingleRequest';
import { AddFeedComponent } from './AddFeedComponent';
import { returnDraft, sharePost, takeReturned } from './sharePost';

const { rw } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: AppColors.fullwhite },
  foot: { alignSelf: 'flex-end', width: rw(140), margin: rw(16) },
  off: { backgroundColor: AppColors.gray },
});

/**
 * Copies the details, so the event gets an object even when the caller gives none.
 */
const record = (name: EventName, details?: object) => services.FacebookManager.event(name, { ...details });

type Navigation = ScreenProps<'AddFeedScreen'>['navigation'];

/** Passes the post to the timeline page that opened this one, which shows it on top, and goes back there. */
function handOver(newFeed: FeedPost, navigation: Navigation, opener?: { key: string; name: string }): void {
  // Other openers get no parameters and are only returned to. `source` aims the action at the
  // opener's route; without it the parameters would land on the page in focus.
  if (opener?.name === 'FeedsScreen' || opener?.name === 'ChallengeAccepted')
    navigation.dispatch({
      type: 'SET_PARAMS',
      payload: { params: { newFeed, success: true } },
      source: opener.key,
    });
  // Not if the user has already left this page.
  if (navigation.isFocused()) goBack(navigation);
}

export function AddFeedScreen(props: ScreenProps<'AddFeedScreen'>) {
  const { navigation } = props;
  const timeline_id = getParam(props, 'timeline_id');
  // Taken in a state initializer, so it happens when the page mounts and not on each render. The
  // result fills the form and both states below, which therefore start out equal.
  const [returned] = useState(() => takeReturned(timeline_id));
  const [description, setText] = useState(returned?.description ?? '');
  const [image, setImage] = useState(returned?.image);
  // A ref and not state, because `share` reads it after its request, when the page may be gone and
  // its closure would still hold an old value.
  const isOpen = useRef(true);
  useEffect(
    () => () => {
      isOpen.current = false;
    },
    [],
  );
  const { isBusy, send } = useSingleRequest();
  // Spaces alone are not a post, but a picture with no text is. Without a timeline nothing can be
  // sent at all.
  const canSend = Boolean(timeline_id && (image || description.trim()));

  const share = () =>
    send(async () => {
      if (!timeline_id) return;
      record('add_post', { status: 'share' });
      // Read before the request, since the routes can change while it runs. The second last route
      // is the page below this one, and it is undefined if there is none, which `handOver`
      // accepts.
      const opener = navigation.getState().routes.at(-2);
      const draft = { timeline_id, description, ...(image && { image }) };
      // The id is also read before the request, so a failed draft is returned under the user who
      // wrote it, even if the stored user changes meanwhile.
      const { id } = State.getUser();
      const isShared = await tellIfFailed(
        sharePost(draft, (post) => {
          record('post', { type: image ? 'pic' : 'text', status: true });
          handOver(post, navigation, opener);
        }),
      );
      // While the page is open the form still holds everything, so the draft is returned only if
      // the page has been unmounted.
      if (!isShared && !isOpen.current) returnDraft(draft, id);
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
        first={returned}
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
          style={canSend ? MAIN_ACTION : { ...MAIN_ACTION, ...styles.off }}
          onPress={() => void share()}
        />
      </TrivonaView>
    </Screen>
  );
}
