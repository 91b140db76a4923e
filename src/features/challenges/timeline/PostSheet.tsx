import type { FeedPost } from '../../../api/records';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { addReport, deletePost } from '../../../store/actions';
import { tellIfFailed } from '../../../store/tellFailure';
import { PopupContainer } from '../../../ui';
import { isOwn } from './administrator';
import { DeletePopup } from './DeletePopup';
import { isGone } from './findPost';
import { SheetChoice } from './SheetChoice';
import { useSingleRequest } from './useSingleRequest';

/** Lets a sheet be as low as its content. */
export const SHEET = { minHeight: 0 };

/** The post whose options are open, or which the user is asked about before it is deleted. */
export interface PostInQuestion {
  post: FeedPost;
  step: 'options' | 'delete';
}

interface PostSheetProps {
  asked?: PostInQuestion;
  ask: (next?: PostInQuestion) => void;
  onDeleted: (post: FeedPost) => void;
  onReported?: () => void;
}

/**
 * Reports another member's post, or deletes the user's own after a confirmation. It stays open after a failure, so that
 * the user can try again.
 */
export function PostSheet({ asked, ask, onDeleted, onReported }: PostSheetProps) {
  const { isBusy, send } = useSingleRequest();
  const { post, step } = asked ?? {};
  const close = () => ask(undefined);

  const report = ({ id, timeline_id }: FeedPost) =>
    send(async () => {
      if (!(await tellIfFailed(addReport({ description: ' ', post_id: id, timeline_id })))) return;
      onReported?.();
      close();
      services.alert(translate('feed.reported.title'), translate('feed.reported.text'));
    });
  async function remove(): Promise<void> {
    if (!post) return;
    const deletion = deletePost({ timeline_id: post.timeline_id, id: post.id });
    // The post may have been deleted although the answer was lost.
    if (!(await tellIfFailed(deletion.then((isDeleted) => isDeleted || isGone(post))))) return;
    onDeleted(post);
    close();
  }

  return (
    <>
      <PopupContainer
        withCorner
        show={step === 'options'}
        busy={isBusy}
        maxHeight="40%"
        style={SHEET}
        label={translate('feed.options')}
        togglePopup={close}
      >
        {post && isOwn(post.user) ? (
          <SheetChoice
            isRed
            title={translate('Challenges.delete.post.text')}
            onPress={() => ask({ post, step: 'delete' })}
          />
        ) : (
          <SheetChoice
            icon="ReportSVG"
            title={translate('Challenges.report.title')}
            subtitle={translate('Challenges.report.subtitle', true)}
            onPress={() => post && void report(post)}
          />
        )}
      </PopupContainer>
      <DeletePopup
        isOpen={step === 'delete'}
        close={close}
        question={translate('delete.post.popup.main.title', true)}
        onConfirm={remove}
      />
    </>
  );
}
