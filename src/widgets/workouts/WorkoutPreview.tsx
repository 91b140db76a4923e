/*
 * Puts one exercise over the whole screen: the video at the back, a shade over it, then the
 * trainer and the close button at the top, and the name, two buttons and a progress bar at the
 * bottom. The component keeps no state of its own. `usePreview` tells it what to show, whether the
 * video is paused, how full the bar is and which popup is open, and the controls report back to
 * it. The close button goes straight to the caller's `onPressClose` instead.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../i18n';
import {
  AppColors,
  ImageWithCaching,
  LeftToRight,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { type IconKey, SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';
import { KnowMorePopup } from './KnowMorePopup';
import { usePreview, type WorkoutPreviewProps } from './usePreview';
import { VideoPanel } from './VideoPanel';
import { WorkoutReplacesPopup } from './WorkoutReplacesPopup';

export type { WorkoutPreviewProps } from './usePreview';

const { rh, rw } = Responsive;
const text = typography();

/**
 * The three colours are spread evenly, so the picture stays almost clear down to the middle and
 * darkens to .8 at the bottom, where the white name stands.
 */
const SHADE = ['rgba(0, 0, 0, .05)', 'rgba(0, 0, 0, .05)', 'rgba(0, 0, 0, .8)'] as const;
/**
 * Lies behind the white icons of the round buttons, so that they can also be seen on a light
 * video.
 */
const DARK = 'rgba(40, 40, 40, .6)';

/**
 * The layers over the video must not swallow the touches that pause it. 'box-none' on `top`,
 * `bottom` and `row` gives up their free area but keeps their buttons working, while 'none' on
 * `shade`, `trainer` and `nameRoom` also covers what is inside them. A new layer needs one of the
 * two. `fill` is scaled from its right edge, so the bar grows to the left: at 0.25 it covers the
 * right quarter of the track.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: '#000' },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  top: {
    position: 'absolute',
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: rw(16),
    paddingHorizontal: rw(16),
    pointerEvents: 'box-none',
  },
  trainer: { flexShrink: 1, alignItems: 'flex-start', gap: rh(8), pointerEvents: 'none' },
  picture: { width: rw(48), height: rw(48), borderRadius: rw(24), borderWidth: 2, borderColor: '#fff' },
  bubble: {
    maxWidth: rw(240),
    paddingVertical: rh(8),
    paddingHorizontal: rw(14),
    borderRadius: rw(16),
    borderTopStartRadius: rw(4),
  },
  note: { ...letters('SemiBold', 14, '#fff'), ...text.alignStart },
  round: {
    width: rw(48),
    height: rw(48),
    borderRadius: rw(24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: DARK,
  },
  bottom: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    gap: rh(20),
    paddingHorizontal: rw(16),
    pointerEvents: 'box-none',
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: rw(16), pointerEvents: 'box-none' },
  // Lets touches through to the video. On Android a text takes them, whatever its own style says.
  nameRoom: { flex: 1, pointerEvents: 'none' },
  name: { ...letters('Bold', 26, '#fff'), ...text.alignStart, textTransform: 'capitalize' },
  controls: { gap: rh(12) },
  track: {
    height: rh(5),
    borderRadius: rh(3),
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, .3)',
  },
  fill: { flex: 1, backgroundColor: AppColors.pumpkinOrange, transformOrigin: 'right' },
});

const Round = ({ icon, label, onPress }: { icon: IconKey; label: string; onPress: () => void }) => {
  // The variable needs its capital letter, since JSX takes a lower-case name for a built-in
  // element.
  const Icon = SVG[icon];
  return (
    <FadingButton accessibilityLabel={label} style={styles.round} onPress={onPress}>
      <Icon width={rw(24)} height={rw(24)} fill="#fff" />
    </FadingButton>
  );
};

/** Shows one exercise of a day over the whole screen. It closes after some seconds, unless the user pauses it. */
export function WorkoutPreview(props: WorkoutPreviewProps) {
  const { trainer, isAllowedDay, onPressClose } = props;
  // A touch on the video is handled by the video panel, which then calls `togglePause`, so the
  // hook learns of it. In the other direction `isPaused` holds the video, for example while the
  // alternatives are shown.
  const preview = usePreview(props);
  // `shown` can be missing, so its fields are read with `?.`, and the popup that explains the
  // exercise isn't mounted without it.
  const { shown, isUpright, popup } = preview;
  // The video reaches under the system bars; the insets move just the controls at the top and
  // bottom inwards.
  const insets = useSafeAreaInsets();
  // An upright video is stretched over the whole panel, and the bubble is black with white text.
  // Others are fitted in and can leave black bars, on which a black bubble would be lost, so it
  // becomes light grey and its text dark.
  const bubble = { backgroundColor: isUpright ? '#000' : '#e8e8e8' };
  // The id as key mounts a new video panel after a swap, so what a touch did to the old exercise
  // doesn't carry over to the new one. The popups come last, to lie above the controls. The one
  // with the alternatives is mounted while it is open; the explanation stays mounted and is shown
  // through `visible`. Both close through `closePopup`, and choosing an alternative calls `swap`.
  return (
    <TrivonaView style={styles.sheet}>
      <VideoPanel
        key={shown?.id}
        video={shown?.video}
        thumb={shown?.image}
        auto_play
        resizeMode={isUpright ? 'stretch' : 'contain'}
        paused={preview.isPaused}
        pauseOnPress={preview.togglePause}
        onLoad={preview.onLoad}
      />
      <LinearGradient colors={SHADE} style={styles.shade} />
      <TrivonaView style={[styles.top, { top: insets.top + rh(16) }]}>
        <TrivonaView style={styles.trainer}>
          <ImageWithCaching source={trainer?.info?.profile_pic} style={styles.picture} />
          {isAllowedDay && (
            <TrivonaView style={[styles.bubble, bubble]}>
              <TrivonaText style={[styles.note, !isUpright && { color: '#1b1b1b' }]}>
                {translate('workout.toolTip.note', true)}
              </TrivonaText>
            </TrivonaView>
          )}
        </TrivonaView>
        <Round icon="Close" label={translate('screen.close')} onPress={onPressClose} />
      </TrivonaView>
      <TrivonaView style={[styles.bottom, { paddingBottom: insets.bottom + rh(16) }]}>
        <TrivonaView style={styles.row}>
          <TrivonaView style={styles.nameRoom}>
            <TrivonaText accessibilityRole="header" style={styles.name}>
              {shown?.name}
            </TrivonaText>
          </TrivonaView>
          <TrivonaView style={styles.controls}>
            <Round
              icon="RefreshIconSVG"
              label={translate('workout.preview.swap', true)}
              onPress={preview.askForAlternative}
            />
            <Round icon="InfoCircle" label={translate('workout.preview.howTo')} onPress={preview.explain} />
          </TrivonaView>
        </TrivonaView>
        <LeftToRight style={styles.track}>
          <Animated.View style={[styles.fill, { transform: [{ scaleX: preview.fill }] }]} />
        </LeftToRight>
      </TrivonaView>
      {popup === 'replaces' && (
        <WorkoutReplacesPopup
          replaces={preview.alternatives}
          onChangeWorkoutBtnClick={preview.closePopup}
          onWorkoutReplaceClicked={preview.swap}
        />
      )}
      {shown && (
        <KnowMorePopup visible={popup === 'howTo'} element={shown} togglePopup={preview.closePopup} />
      )}
    </TrivonaView>
  );
}
