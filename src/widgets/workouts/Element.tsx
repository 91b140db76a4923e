/*
 * Draws one item of a plan day: the day and week on top, then the picture or video, and below it
 * the name, the amount and the trainer's notes. The params are kept from the first render;
 * `firstGroup` decides from them whether anything is drawn, and `selectViewerMedia` picks the
 * content by the user's gender and the trainer. One paused state is shared by the video panel and
 * the amount, which both get the same toggle. The media box starts with a loading indicator, which
 * the video panel replaces after a delay.
 */
import { useEffect, useState } from 'react';
import { PixelRatio, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { ExerciseItem, TrainerProfile } from '../../api/records';
import { selectViewerMedia } from '../../helpers/plan/models';
import { counted, Dict, getIndianNumber, translate } from '../../i18n';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import {
  AppColors,
  COLORS,
  ImageWithCaching,
  Loading,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaLoading,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';
import { Gran } from './Gran';
import { VideoPanel } from './VideoPanel';

const { rh, rw } = Responsive;
/**
 * The media box has this height with the loading indicator as well as with the video panel, so the
 * content below doesn't move when one replaces the other.
 */
const HEIGHT = 210;
/**
 * Milliseconds from mounting until the video panel is put in place of the loading indicator.
 */
const BEFORE_VIDEO = 1000;
/**
 * Read once when the module loads. It sets the size of the name: 20 from 2 to 3 inclusive,
 * otherwise 18, so 2.75 gives 20 and 3.5 gives 18.
 */
const ratio = PixelRatio.get();

/**
 * `caret` has no width or height: its borders alone draw a triangle, 12 high and 8 wide, whose tip
 * points from the balloon to the trainer's picture. It uses start instead of left, so it turns
 * round with the layout in right-to-left languages.
 */
const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: AppColors.newDesignBackgroundColor },
  bar: { minHeight: 60, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  day: letters('Bold', 16, COLORS.text.t900),
  media: { width: '100%', height: HEIGHT, justifyContent: 'center', backgroundColor: '#000' },
  content: { alignItems: 'center', gap: rh(12), paddingVertical: rh(20) },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    paddingVertical: rh(4),
    paddingHorizontal: rw(16),
    borderRadius: rw(20),
    backgroundColor: AppColors.pumpkinOrange,
  },
  badgeText: letters('Bold', 14, '#fff'),
  badgeIcon: { width: rw(18), height: rw(18) },
  name: {
    ...letters('SemiBold', 18, AppColors.black90),
    fontSize: ratio >= 2 && ratio <= 3 ? 20 : 18,
    textAlign: 'center',
    textTransform: 'capitalize',
  },
  notes: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', width: '90%' },
  balloon: { maxWidth: '85%', padding: rw(14), borderRadius: rw(16), backgroundColor: '#fff' },
  noteText: { ...letters('Regular', 14, AppColors.black90), ...typography().alignStart },
  caret: {
    width: 0,
    height: 0,
    marginBottom: 10,
    borderTopWidth: 6,
    borderBottomWidth: 6,
    borderStartWidth: 8,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderStartColor: '#fff',
  },
  trainer: { width: 33, height: 33, borderRadius: 16.5, marginStart: 6 },
});

/**
 * `sets` counts if it is above 0, otherwise `rep` does. With `sets` 0 and `rep` 3 a group that has
 * items is accepted, but no badge is drawn for it, since the badge needs `sets`.
 */
interface Group {
  sets?: number;
  rep?: number;
  items?: unknown[];
}

interface ElementParams {
  type?: 'single';
  item: ExerciseItem;
  /** The day that the item belongs to. */
  payload?: { day: number; week: number; sections?: { items?: Group[] }[] };
  sub?: { program?: { trainer?: TrainerProfile } };
  showPreview?: boolean;
}

/** The first group of the day that has exercises, and at least one set or round. */
const firstGroup = ({ payload }: ElementParams): Group | undefined =>
  payload?.sections
    ?.flatMap(({ items }) => items ?? [])
    .find(({ sets, rep, items }) => items?.length && Number(Number(sets) > 0 ? sets : rep) > 0);

/**
 * The first number is a fixed 1: the badge names the first of `sets` sets and doesn't follow any
 * progress.
 */
const SetBadge = ({ sets }: { sets: number }) => (
  <TrivonaView style={styles.badge}>
    <TrivonaText style={styles.badgeText}>
      {[getIndianNumber(1), translate('Workouts.Element.labels.super.part2'), counted(sets, 'ofSet')].join(
        ' ',
      )}
    </TrivonaText>
    <TrivonaImage source={IMAGES.superWhite} resizeMode="contain" style={styles.badgeIcon} />
  </TrivonaView>
);

/**
 * The row aligns its parts at the bottom, so the caret stays near the picture however tall the
 * balloon grows with the text.
 */
const Notes = ({ notes, picture }: { notes: string; picture?: string | null }) => (
  <TrivonaView style={styles.notes}>
    <TrivonaView style={styles.balloon}>
      <TrivonaText style={styles.noteText}>{notes}</TrivonaText>
    </TrivonaView>
    <TrivonaView style={styles.caret} />
    <ImageWithCaching source={picture} style={styles.trainer} />
  </TrivonaView>
);

/** Shows one item of a day plan. `params` are read only once, so another item needs another `key`. */
export function Element({ params }: { params: ElementParams }) {
  const [given] = useState(params);
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  const [isVideoDue, setVideoDue] = useState(false);
  const [isPaused, setPaused] = useState(false);
  // The size is known only when the video has loaded, so it starts stretched. One of 720 by 1280
  // then changes to `contain`; a wide or square one stays stretched.
  const [isUpright, setUpright] = useState(false);
  // Runs once after mounting. The timer is cleared if the item is closed earlier, so it can't set
  // the state of a component that is gone.
  useEffect(() => {
    const timer = setTimeout(() => setVideoDue(true), BEFORE_VIDEO);
    return () => clearTimeout(timer);
  }, []);
  const group = firstGroup(given);
  // This return has to stay below the hooks, which React needs in the same order at each render.
  // Without a payload there is no group either; the second check lets TypeScript narrow the type
  // for the lines below.
  if (!group || !given.payload) return null;

  const { day, week } = given.payload;
  const trainer = given.sub?.program?.trainer;
  // `element` may be missing, hence the optional access below: without an image and a video the
  // whole media box is left out.
  const { element, gran, notes, is_rest } = selectViewerMedia(
    given.item,
    State.getUserInfo().gender,
    trainer?.id,
  );
  // Works from the current state, so two presses before the next render cancel each other out.
  const togglePause = () => setPaused((now) => !now);
  return (
    <TrivonaView style={styles.root}>
      <Loading active={isBusy} />
      <TrivonaView style={styles.bar}>
        <TrivonaText
          style={styles.day}
        >{`${Dict.TranslateDay(day)} - ${Dict.TranslateWeek(week)}`}</TrivonaText>
      </TrivonaView>
      {(element?.image != null || element?.video != null) && (
        <TrivonaView style={styles.media}>
          {isVideoDue ? (
            <VideoPanel
              auto_play
              thumb={element.image}
              backgroundColor={element.video ? undefined : '#fff'}
              video={element.video}
              paused={isPaused}
              resizeMode={isUpright ? 'contain' : 'stretch'}
              pauseOnPress={togglePause}
              onLoad={({ naturalSize: { width, height } }) => setUpright(height > width)}
            />
          ) : (
            <TrivonaLoading size="large" color={AppColors.pumpkinOrange} />
          )}
        </TrivonaView>
      )}
      <TrivonaScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {Number(group.sets) > 0 && <SetBadge sets={Number(group.sets)} />}
        <TrivonaText style={styles.name}>{element?.name}</TrivonaText>
        <Gran value={gran} is_rest={is_rest} showPreview pause={isPaused} pauseOnPress={togglePause} />
        {Boolean(notes) && <Notes notes={notes!} picture={trainer?.info?.profile_pic} />}
      </TrivonaScrollView>
    </TrivonaView>
  );
}
