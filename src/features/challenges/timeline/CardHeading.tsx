/*
 * Draws the top of a post: the author's photo, name and date, a star when it is pinned, the
 * options button and the text. It keeps no state of its own. The options button only reports the
 * press, and the parent opens or closes the menu by changing `showAdminMenu`. While the menu is
 * open the whole heading is raised above the siblings that follow it, since the menu reaches over
 * them.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  letters,
  type PictureSource,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { MemberPhoto } from './MemberPhoto';
import { PostMenu } from './PostMenu';

const { rh, rw } = Responsive;

/**
 * The name may shrink, so a long one is cut off and leaves room for the tag beside it. The options
 * button never gets smaller than 44: where `rw(48)` gives 40, it measures 44.
 */
const styles = StyleSheet.create({
  // The open menu covers what is below.
  above: { zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(10), paddingStart: rw(16) },
  texts: { flex: 1 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  name: { ...letters('Bold', 15, AppColors.semiBlack), flexShrink: 1, textAlign: 'left' },
  tag: {
    ...letters('SemiBold', 12, AppColors.dimGray),
    paddingHorizontal: rw(8),
    borderRadius: rw(4),
    overflow: 'hidden',
    backgroundColor: AppColors.gray50,
  },
  date: { ...letters('Regular', 13, AppColors.dimGray), textAlign: 'left' },
  options: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Math.max(rw(48), 44),
    height: Math.max(rw(48), 44),
  },
  description: {
    ...letters('Regular', 15, AppColors.semiBlack),
    textAlign: 'left',
    marginTop: rh(8),
    marginHorizontal: rw(16),
  },
});

interface CardHeadingProps {
  image: PictureSource;
  /**
   * Also handed to the photo. Kept to one line in the heading.
   */
  name: string;
  /**
   * Shown as it is, so the caller has to format and translate it.
   */
  feedDate: string;
  /**
   * Missing or empty text leaves out the paragraph, along with its margin.
   */
  des?: string;
  /**
   * Expected to toggle `showAdminMenu`. Without it the button is still drawn, but a press doesn't
   * open the menu.
   */
  onPostOptionsPressed?: () => void;
  /** Without this the photo can't be pressed. */
  onUserImagePressed?: () => void;
  /**
   * Also announced to screen readers as the expanded state of the options button.
   */
  showAdminMenu?: boolean;
  /**
   * Used for pinning and unpinning alike: `PostMenu` gets this one handler together with
   * `isPinnedPost`, and the parent has to tell the two apart.
   */
  onPinPostOptionsPressed?: () => void;
  onDeletePostPressed?: () => void;
  isPinnedPost?: boolean;
  /**
   * Only adds the tag next to the name. It has no influence on the menu, which depends on
   * `showAdminMenu` alone.
   */
  isAdmin?: boolean;
}

export function CardHeading(props: CardHeadingProps) {
  const { name, des, showAdminMenu = false, isPinnedPost = false } = props;
  return (
    <TrivonaView style={showAdminMenu && styles.above}>
      <TrivonaView style={styles.row}>
        <MemberPhoto source={props.image} name={name} size={rw(44)} onPress={props.onUserImagePressed} />
        <TrivonaView style={styles.texts}>
          <TrivonaView style={styles.nameRow}>
            <TrivonaText numberOfLines={1} style={styles.name}>
              {name}
            </TrivonaText>
            {props.isAdmin && <TrivonaText style={styles.tag}>{translate('admin.text')}</TrivonaText>}
          </TrivonaView>
          <TrivonaText style={styles.date}>{props.feedDate}</TrivonaText>
        </TrivonaView>
        {isPinnedPost && <SVG.FilledStarSVG width={rw(20)} height={rw(20)} />}
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={translate('feed.options')}
          accessibilityState={{ expanded: showAdminMenu }}
          style={styles.options}
          onPress={props.onPostOptionsPressed}
        >
          <SVG.OptionsSVG width={rw(22)} height={rw(22)} fill={AppColors.gray90} />
        </TrivonaPressable>
      </TrivonaView>
      {showAdminMenu && (
        <PostMenu
          isPinned={isPinnedPost}
          onPin={props.onPinPostOptionsPressed}
          onDelete={props.onDeletePostPressed}
        />
      )}
      {Boolean(des) && <TrivonaText style={styles.description}>{des}</TrivonaText>}
    </TrivonaView>
  );
}
