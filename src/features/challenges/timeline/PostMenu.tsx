/*
 * Draws a small floating menu with one row that pins or unpins a post and one that deletes it. It
 * only passes on presses: the parent decides whether the menu is shown, and has to close it after
 * a choice.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, generateShadow, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { Pressing } from '../../../ui/components/Pressing';

const { rh, rw } = Responsive;
const ICON = { width: rw(20), height: rw(20) };

/**
 * The menu is positioned absolutely, so opening it moves nothing in the card, and `zIndex` lifts
 * it above siblings that are drawn later. `end` puts it on the left in right-to-left layouts.
 */
const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    zIndex: 1,
    top: rw(50),
    end: rw(16),
    minWidth: rw(180),
    borderRadius: rw(8),
    backgroundColor: AppColors.fullwhite,
    shadowColor: AppColors.black100,
    ...generateShadow(4),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(10),
    minHeight: Math.max(rh(48), 44),
    paddingHorizontal: rw(14),
  },
  text: letters('SemiBold', 14, AppColors.semiBlack),
  red: { color: AppColors.Error70 },
});

interface PostMenuProps {
  isPinned: boolean;
  onPin?: () => void;
  onDelete?: () => void;
}

/** The menu of an administrator's own post. It opens below the post's options button. */
export function PostMenu({ isPinned, onPin, onDelete }: PostMenuProps) {
  // The star shows the present state, the label the action: a pinned post has the filled star and
  // the text for unpinning.
  const Star = isPinned ? SVG.FilledStarSVG : SVG.UnFilledStarSVG;
  return (
    <TrivonaView style={styles.menu}>
      <Pressing style={styles.row} onPress={onPin}>
        <Star {...ICON} />
        <TrivonaText style={styles.text}>
          {translate(isPinned ? 'unpin.post.option.text' : 'pin.post.option.text')}
        </TrivonaText>
      </Pressing>
      <Pressing style={styles.row} onPress={onDelete}>
        <SVG.Trash {...ICON} fill={AppColors.Error70} />
        <TrivonaText style={[styles.text, styles.red]}>{translate('delete.post.option.text')}</TrivonaText>
      </Pressing>
    </TrivonaView>
  );
}
