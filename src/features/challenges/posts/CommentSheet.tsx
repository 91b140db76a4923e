import { useState } from 'react';
import type { FeedComment } from '../../../api/records';
import { translate } from '../../../i18n';
import { PopupContainer } from '../../../ui';
import { DeletePopup } from '../timeline/DeletePopup';
import { SHEET } from '../timeline/PostSheet';
import { SheetChoice } from '../timeline/SheetChoice';

interface CommentSheetProps {
  /** Of the user's own; its options are open. */
  comment?: FeedComment;
  close: () => void;
  remove: (comment: FeedComment) => Promise<unknown>;
}

/** Lets the user delete an own comment, after a question. */
export function CommentSheet({ comment, remove, ...props }: CommentSheetProps) {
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
