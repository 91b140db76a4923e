/*
 * Lets the user write a text of limited length and add or remove one picture, and reports each
 * change to the parent through callbacks. It keeps its own copy of the text and a preview address
 * for display, while the parent holds what will be sent. The two sides stay in step only because
 * each handler here updates the local state and calls the parent too. A picture is chosen in a
 * modal that is driven through a ref and answers through `select`.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Dict, translate } from '../../../i18n';
import { State } from '../../../store/state';
import {
  AppColors,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaTextInput,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets';
import { SVG } from '../../../ui/assets/SVG';
import { LengthCounter } from '../../../widgets/inputs/LengthCounter';
import {
  addFeedOptions,
  ImagePermissionModal,
  type ImagePermissionModalHandle,
  type Picture,
} from '../../../widgets/pictures';
import { MemberPhoto } from '../timeline/MemberPhoto';

const { rh, rw } = Responsive;

const LONGEST = 140;
/**
 * The field has a fixed height of 5 lines of 24, so 120, and longer texts scroll inside it instead
 * of pushing the picture down.
 */
const LINES = 5;
const LINE_HEIGHT = 24;
/**
 * However small `rw(40)` turns out on a narrow screen, the button stays at least 40 wide. Its
 * `hitSlop` of 4 on each side brings the touch area to at least 48.
 */
const CROSS = Math.max(rw(40), 40);

const styles = StyleSheet.create({
  writing: { flexDirection: 'row', gap: rw(12), padding: rw(16) },
  text: {
    ...letters('Regular', 16, AppColors.semiBlack),
    // Below 16, mobile browsers zoom in when the field gets the focus.
    fontSize: 16,
    lineHeight: LINE_HEIGHT,
    flex: 1,
    minWidth: 0,
    height: LINES * LINE_HEIGHT,
    padding: 0,
    textAlignVertical: 'top',
  },
  counter: { alignSelf: 'flex-end', marginTop: rh(-8), marginBottom: rh(8), marginHorizontal: rw(16) },
  frame: { width: '100%', height: rh(414) },
  empty: { alignItems: 'center', justifyContent: 'center', gap: rh(8), backgroundColor: AppColors.gray20 },
  invitation: letters('SemiBold', 15, AppColors.dimGray),
  chosen: { backgroundColor: AppColors.black100 },
  picture: { width: '100%', height: '100%' },
  remove: {
    position: 'absolute',
    top: rw(12),
    end: rw(12),
    alignItems: 'center',
    justifyContent: 'center',
    width: CROSS,
    height: CROSS,
    borderRadius: CROSS / 2,
    backgroundColor: AppColors.opacityBlack,
  },
  cross: { width: rw(16), height: rw(16) },
});

/**
 * The parent must not expect `first` to work as a live value: it is read on the first render only,
 * and later changes to it have no effect on the form.
 */
interface AddFeedComponentProps {
  /** What the form begins with. The picture is Base64. */
  first?: { description: string; image?: string };
  /**
   * Called with the raw text on each change, also when it is empty or only spaces.
   */
  onChange: (text: string) => void;
  /** Gets the chosen picture as Base64. */
  onSelect: (data: string) => void;
  /** Called when neither text nor picture is left. */
  onDeleteText: () => void;
  /**
   * Called when the user removes the picture, whether or not there is text. The text is left
   * alone.
   */
  onDeleteImage: () => void;
}

/** The form for a new post: a text, a picture or both. */
export function AddFeedComponent({ first, onChange, onSelect, ...props }: AddFeedComponentProps) {
  const [text, setText] = useState(first?.description ?? '');
  // Only for display. A picture from `first` is Base64 and needs the data prefix to be shown,
  // while a newly chosen one is shown by its path. Without a first picture the value is falsy, and
  // the form shows the invitation to add one.
  const [preview, setPreview] = useState(first?.image && `data:image/jpeg;base64,${first.image}`);
  const chooser = useRef<ImagePermissionModalHandle>(null);
  const { name = '', profile_pic } = State.getUserInfo();

  // `onDeleteText` has to come after `onChange`, so that the parent ends up with what it sets
  // there. For a text of two spaces and no picture, the parent first gets the spaces and then the
  // call that clears them, while the field still shows them. With a picture present, the spaces
  // stay in the parent too.
  const write = (next: string) => {
    setText(next);
    onChange(next);
    if (!next.trim() && !preview) props.onDeleteText();
  };
  // The options are set before the modal is toggled, so that it opens with those meant for posts.
  // Before the modal is mounted the ref is null and both calls do nothing.
  const choose = () => {
    chooser.current?.setOptions(addFeedOptions);
    chooser.current?.togglePopup();
  };
  // The picture comes in two forms: the path is enough for the preview, and the Base64 data goes
  // to the parent for sending.
  const select = ({ path, data }: Picture) => {
    setPreview(path);
    onSelect(data);
  };
  const drop = () => {
    setPreview(undefined);
    props.onDeleteImage();
  };

  // The frame has the same height with and without a picture, so nothing below it moves when one
  // is added or removed. Only the empty frame opens the chooser, which means that a picture has to
  // be removed before another can be picked. The modal stays mounted in both cases, because
  // `choose` needs its ref.
  return (
    <TrivonaView>
      <TrivonaView style={styles.writing}>
        <MemberPhoto
          source={profile_pic ? { uri: Dict.Image(profile_pic, false) } : (IMAGES.defaultProfile as number)}
          name={name}
          size={rw(44)}
        />
        <TrivonaTextInput
          multiline
          maxLength={LONGEST}
          accessibilityLabel={translate('feed.shareTitle', true)}
          placeholder={translate('feed.shareTitle', true)}
          value={text}
          onChangeText={write}
          style={styles.text}
        />
      </TrivonaView>
      <LengthCounter text={text} most={LONGEST} style={styles.counter} />
      {preview ? (
        <TrivonaView style={[styles.frame, styles.chosen]}>
          <TrivonaImage source={{ uri: preview }} resizeMode="contain" style={styles.picture} />
          <TrivonaPressable
            accessibilityRole="button"
            accessibilityLabel={translate('feed.removePicture')}
            hitSlop={4}
            style={styles.remove}
            onPress={drop}
          >
            <TrivonaImage
              source={IMAGES.deleteIcon as number}
              tintColor={AppColors.fullwhite}
              resizeMode="contain"
              style={styles.cross}
            />
          </TrivonaPressable>
        </TrivonaView>
      ) : (
        <TrivonaPressable accessibilityRole="button" style={[styles.frame, styles.empty]} onPress={choose}>
          <SVG.AddPhotoSVG width={rw(48)} height={rw(48)} fill={AppColors.gray90} />
          <TrivonaText style={styles.invitation}>{translate('Challenges.add.photo.text')}</TrivonaText>
        </TrivonaPressable>
      )}
      <ImagePermissionModal ref={chooser} onImageSelect={select} />
    </TrivonaView>
  );
}
