/*
 * Draws one comment with its author's photo, name, age and text. Whose comment it is decides the
 * rest: the user's own are indented and can have an options button, those of others have a photo
 * that leads to the author. What the service hasn't supplied yet, the id and the date, shows that
 * a comment is still being sent. The row is memoized, so it renders again only when one of its
 * props changes.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { FeedComment } from '../../../api/records';
import { firstAndSecondName } from '../../../helpers/challenges';
import { DateHelper } from '../../../helpers/DateHelper';
import { translate } from '../../../i18n';
import { date } from '../../../platform/dates';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { isOwn } from '../timeline/administrator';
import { MemberPhoto, photoOf } from '../timeline/MemberPhoto';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: rw(10),
    paddingVertical: rh(10),
    paddingHorizontal: rw(16),
  },
  own: { paddingStart: rw(48) },
  texts: { flex: 1 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  name: { ...letters('Bold', 14, AppColors.semiBlack), flexShrink: 1 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: AppColors.gray90 },
  date: letters('Regular', 13, AppColors.dimGray),
  content: { ...letters('Regular', 15, AppColors.semiBlack), textAlign: 'left' },
  options: { alignItems: 'center', width: rw(36), paddingVertical: rh(6) },
});

interface RenderCommentsProps {
  comment: FeedComment;
  /**
   * This and `showOptions` should keep their identity between renders, or the memoization has no
   * effect.
   */
  openAuthor: (id: number) => void;
  showOptions: (comment: FeedComment) => void;
}

/** A single comment. It has options only once the service has stored it. */
export const RenderComments = memo(({ comment, openAuthor, showOptions }: RenderCommentsProps) => {
  // A comment that was just written may lack `id` and `createdAt`, and `user` can be missing too,
  // so each is checked before use.
  const { id, user, createdAt, content } = comment;
  const isMine = isOwn(user);
  // Undefined for the user's own comments and for those without a user id. In both cases the photo
  // gets no press handler, so it leads nowhere. The check below compares with undefined, so an id
  // of 0 would still count as an author.
  const author = isMine ? undefined : user?.id;
  const name = firstAndSecondName(user?.name);
  // The age is worked out when the row renders, so it stands still until the row renders again. A
  // comment without a date shows the sending text in its place. The options also wait for the id,
  // since a comment without one can't yet be named to the service for deletion.
  return (
    <TrivonaView style={[styles.row, isMine && styles.own]}>
      <MemberPhoto
        source={photoOf(user?.profile_pic)}
        name={name}
        size={rw(36)}
        onPress={author === undefined ? undefined : () => openAuthor(author)}
      />
      <TrivonaView style={styles.texts}>
        <TrivonaView style={styles.nameRow}>
          <TrivonaText numberOfLines={1} style={styles.name}>
            {name}
          </TrivonaText>
          <TrivonaView style={styles.dot} />
          <TrivonaText style={styles.date}>
            {createdAt ? DateHelper.getDuration(createdAt, date()) : translate('feed.details.sending')}
          </TrivonaText>
        </TrivonaView>
        <TrivonaText style={styles.content}>{content}</TrivonaText>
      </TrivonaView>
      {isMine && id !== undefined && (
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={translate('feed.commentOptions')}
          hitSlop={8}
          style={styles.options}
          onPress={() => showOptions(comment)}
        >
          <SVG.OptionsSVG width={rw(20)} height={rw(20)} fill={AppColors.gray90} />
        </TrivonaPressable>
      )}
    </TrivonaView>
  );
});
