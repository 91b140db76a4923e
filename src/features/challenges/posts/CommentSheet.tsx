/*
 * Shows two popups in turn for one comment: first its options, then the question whether to delete
 * it. The parent decides which comment is open, and the choice to delete is remembered here.
 */
import { useState } from 'react';
import type { FeedComment } from '../../../api/records';
import { translate } from '../../../i18n';
import { PopupContainer } from '../../../ui';
import { DeletePopup } from '../timeline/DeletePopup';
import { SHEET } from '../timeline/PostSheet';
import { SheetChoice } from '../timeline/SheetChoice';

interface CommentSheetProps {
  /** The comment whose options are open. It is the user's own. */
  comment?: FeedComment;
  /**
   * Has to clear `comment` in the parent, or the options would show again after closing.
   */
  close: () => void;
  remove: (comment: FeedComment) => Promise<unknown>;
}

/** Lets users delete their own comments, after a confirmation. */
export function CommentSheet({ comment, remove, ...props }: CommentSheetProps) {
  // Holds the comment itself and not a flag. If another comment is opened later, it doesn't equal
  // the remembered one, so its options come first again and no confirmation is skipped. Once
  // `comment` is undefined, both popups are hidden whatever is remembered.
  const [doomed, setDoomed] = useState<FeedComment>();
  const isSure = comment !== undefined && doomed === comment;
  const close = () => {
    setDoomed(undefined);
    props.close();
  };
  return (
    <>
      <PopupContainer
        withCorner
        show={comment !== undefined && !isSure}
        maxHeight="40%"
        style={SHEET}
        label={translate('feed.commentOptions')}
        togglePopup={close}
      >
        <SheetChoice
          isRed
          title={translate('challenges.remove.comment.text')}
          onPress={() => setDoomed(comment)}
        />
      </PopupContainer>
      <DeletePopup
        isOpen={isSure}
        close={close}
        question={translate('delete.comment.popup.main.title')}
        onConfirm={async () => comment && remove(comment)}
      />
    </>
  );
}
