/*
 * Draws the weekly photo section of the home page, either as a request for a photo, as thanks for
 * one, or not at all. `WeeklyPhoto` first finds out whether a photo is due and then whether the
 * card for that case was closed. `UploadCard` and `SuccessCard` share the layout of `Content`, and
 * both record an event before they hand the closing on to `useClosedCards`. Whether a photo is due
 * is read during drawing and not through a selector, so the component relies on its hooks to
 * redraw it at the right moments.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { isWeeklyPhotoDue, nextProgressPhoto } from '../../../helpers/progressPhotos';
import { shownDate } from '../../../helpers/shownDate';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  CloseButton,
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
  useIsInFront,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { Section } from './Section';
import { useClosedCards } from './useClosedCards';

const { rh, rw } = Responsive;
const text = typography();

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    marginBottom: rh(20),
    padding: rw(14),
    borderRadius: rw(16),
    backgroundColor: COLORS.orange.o50,
  },
  success: { backgroundColor: COLORS.green.g50 },
  sign: {
    width: rw(48),
    height: rw(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rw(24),
    backgroundColor: COLORS.primary.white,
  },
  texts: { flex: 1, gap: rh(4) },
  title: { ...letters('Bold', 15, COLORS.text.t900), ...text.alignStart },
  line: { ...letters('Regular', 13, COLORS.text.t700), ...text.alignStart },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: rw(4) },
  moreText: letters('Bold', 13, COLORS.orange.o600),
  close: { alignSelf: 'flex-start' },
});

interface CardProps {
  sign: ReactNode;
  title: string;
  line: string;
  onClose: () => void;
  children?: ReactNode;
}

/**
 * Returns a fragment, so the sign, the texts and the close button become direct children of the
 * card and take their places in its row with its gap. `children` go below the line of text;
 * `SuccessCard` passes none.
 */
const Content = ({ sign, title, line, onClose, children }: CardProps) => (
  <>
    <TrivonaView style={styles.sign}>{sign}</TrivonaView>
    <TrivonaView style={styles.texts}>
      <TrivonaText style={styles.title}>{title}</TrivonaText>
      <TrivonaText style={styles.line}>{line}</TrivonaText>
      {children}
    </TrivonaView>
    <CloseButton size={rw(16)} color={COLORS.text.t500} style={styles.close} onPress={onClose} />
  </>
);

function UploadCard({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation();
  const { common } = use(ThemeContext);
  // Pressing and closing are recorded under one event name and differ only in `type`.
  const record = (type: string) => services.FacebookManager.event('homepageaddimage', { type });
  // Serves both the card and the link inside it. React Native gives a touch to the innermost
  // pressable, so a press on the link doesn't run this twice.
  const open = () => {
    record('upload');
    navigation.navigate('GoalTrackingPerUserSub', { activeTab: 2 });
  };
  return (
    // The whole card can be pressed, but screen readers and keyboards use the link in it.
    <TrivonaPressable accessible={false} focusable={false} style={styles.card} onPress={open}>
      <Content
        sign={<SVG.CameraSVG width={rw(24)} height={rw(24)} fill={COLORS.orange.o600} />}
        title={translate('checklist.upload.image.text', true)}
        line={translate('checklist.upload.image.description', true)}
        onClose={() => {
          record('close');
          onClose();
        }}
      >
        <FadingButton hitSlop={12} style={styles.more} onPress={open}>
          <TrivonaText style={styles.moreText}>
            {translate('checklist.upload.image.know.more.text', true)}
          </TrivonaText>
          <SVG.ChevronRightSVG
            width={rw(14)}
            height={rw(14)}
            fill={COLORS.orange.o600}
            style={common.switchReverse}
          />
        </FadingButton>
      </Content>
    </TrivonaPressable>
  );
}

/**
 * `styles.success` has to follow `styles.card` in the array, because it only replaces the
 * background colour. The format 'D MMMM' asks for the day and the name of the month, without a
 * year.
 */
const SuccessCard = ({ onClose }: { onClose: () => void }) => (
  <TrivonaView style={[styles.card, styles.success]}>
    <Content
      sign={<SVG.ClapSVG width={rw(26)} height={rw(26)} />}
      title={translate('checklist.image.uploaded.success.card.title.text', true)}
      line={`${translate('checklist.image.uploaded.success.card.description.text')} ${shownDate(nextProgressPhoto(), 'D MMMM')}`}
      onClose={() => {
        services.FacebookManager.event('closeaddedimagebanner');
        onClose();
      }}
    />
  </TrivonaView>
);

/** Asks a member for this week's progress photo, or thanks them for it. */
export function WeeklyPhoto() {
  // Redraws on return: the user may have added a photo, or a new day has begun.
  useIsInFront();
  // The selector ignores its argument and reads the global state through `State`. The subscription
  // runs it again after store changes, and the card redraws only if the result differs.
  const isTourOver = useSelector(() => {
    const { isWorkoutTooltipsFinished, isWorkoutTooltipsDismissed } = State.getGlobalState();
    return isWorkoutTooltipsFinished || isWorkoutTooltipsDismissed;
  });
  // The result is dropped on purpose: the call subscribes the component to the number of photos,
  // so that adding one redraws it and `isWeeklyPhotoDue` is asked again. Without it the request
  // could stay on screen after an upload.
  useSelector(() => State.getUserProgressImages().length);
  const { closed, close } = useClosedCards();
  const isRecent = !isWeeklyPhotoDue();
  // Each case has its own closed flag. Someone who closed the request and then adds a photo still
  // gets the thanks, since `closed.success` is unset. Only the request waits for the end of the
  // tour.
  const isShown = isRecent ? !closed.success : !closed.upload && isTourOver;
  // Has to stay below the hooks, which must run in the same order at every drawing.
  if (!isShown) return null;
  return (
    <>
      <Section title={translate('checklist.start.with.simple.steps.text', true)} />
      {isRecent ? (
        <SuccessCard onClose={() => close('success')} />
      ) : (
        <UploadCard onClose={() => close('upload')} />
      )}
    </>
  );
}
