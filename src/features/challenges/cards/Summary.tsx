/*
 * Shows a challenge as a card that can be pressed: a coloured strip, title, chips, picture and
 * footer. The status, derived from the challenge in each render, picks the strip's colour and goes
 * to the footer. On mount it also decides whether the member's weight change is requested. That
 * result never enters the component's state: it is held by the progress module, and a press reads
 * it from there and hands it to the caller together with the status.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import {
  type CardStatus,
  challengeDuration,
  imageURL,
  renderBackgroundColor,
  statusOf,
} from '../../../helpers/challenges';
import { counted } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  CardContainer,
  COLORS,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { Chip } from '../../../widgets/basics/Chip';
import { RoundedImage } from '../../../widgets/basics/RoundedImage';
import { dateText } from '../frame/dateText';
import { heldProgress, loadProgress } from '../progress';
import { chipStyles } from './chipStyles';
import { Footer } from './Footer';

const { rh, rw } = Responsive;
export const SUMMARY_WIDTH = rw(365);

/**
 * The content grows within the card's minimum height, so the footer stays at the lower edge even
 * if title and chips are short.
 */
const styles = StyleSheet.create({
  frame: { width: SUMMARY_WIDTH },
  card: {
    flexGrow: 1,
    minHeight: rh(162),
    marginBottom: 0,
    borderWidth: 1,
    borderColor: COLORS.gray.g200,
    borderRadius: rw(12),
  },
  strip: { height: rh(5) },
  content: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: rw(12), padding: rw(16) },
  texts: { flex: 1, gap: rh(10) },
  title: { ...letters('Bold', 17, COLORS.text.t900), ...typography().alignStart },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: rw(6) },
  picture: { width: rw(64), height: rw(64), borderRadius: rw(32), backgroundColor: COLORS.gray.g100 },
});

/**
 * Handed on when no weight change is held for the challenge. Receivers can't tell it from a real
 * change of 0, and since all cards share this one object, they must not modify it.
 */
const UNKNOWN: MetricProgress = { data: 0 };

/** A member's weight change is known only once the challenge has begun. */
const hasBegun = (status?: CardStatus) => status === 'during' || status === 'expired';

export interface SummaryProps {
  data: ChallengeDetails;
  /**
   * The status is undefined if the dates of the challenge can't be read, so callers need a case
   * for that.
   */
  onPress?: (status: CardStatus | undefined, progress: MetricProgress) => void;
  styleContainer?: StyleProp<ViewStyle>;
}

export function Summary({ data, onPress, styleContainer }: SummaryProps) {
  const { id, title, info } = data;
  // Challenges without info, details or period give undefined dates here instead of an error.
  const { from, to } = info?.details?.period ?? {};
  const status = statusOf(data);
  // From day 3 to day 10 this is 7. It can be undefined or 0, and in both cases the duration chip
  // is left out.
  const days = challengeDuration({ from, to });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the challenge's home page loads later changes
  useEffect(() => {
    // If this fails, the home of the challenge shows 0 for the time being.
    if (hasBegun(status)) loadProgress(data).catch(() => undefined);
  }, []);

  // The event is sent first, and also when the card has no `onPress`.
  const press = () => {
    services.FacebookManager.event('challenge_viewinfo');
    // Status and progress are read at the moment of the press, not taken from the render. A weight
    // change that arrived since then is included, although its arrival doesn't draw the card
    // again.
    onPress?.(statusOf(data), heldProgress(id) ?? UNKNOWN);
  };
  // Called as a plain function, not used as a component: a component defined in here would be a
  // new type in each render, and React would mount its chips anew every time.
  const chip = (leftIcon: unknown, text?: string) => (
    <Chip {...chipStyles} leftIcon={leftIcon as number} tintColor="#000" title={text} />
  );
  return (
    <FadingButton style={[styles.frame, styleContainer]} onPress={press}>
      <CardContainer withShadow style={styles.card}>
        <TrivonaView style={[styles.strip, { backgroundColor: renderBackgroundColor(status) }]} />
        <TrivonaView style={styles.content}>
          <TrivonaView style={styles.texts}>
            <TrivonaText numberOfLines={2} style={styles.title}>
              {title}
            </TrivonaText>
            <TrivonaView style={styles.chips}>
              {chip(IMAGES.inclineDumbell, info?.target?.text)}
              {Boolean(days) && chip(IMAGES.watch, counted(days ?? 0, 'day'))}
              {!State.isPalmoraUser() && chip(IMAGES.startFlag, dateText(data))}
            </TrivonaView>
          </TrivonaView>
          <RoundedImage
            source={{ uri: info?.image && imageURL(info.image) }}
            defaultSource={IMAGES.defaultChallenge as number}
            imageStyle={styles.picture}
          />
        </TrivonaView>
        <Footer status={status} challenge={data} />
      </CardContainer>
    </FadingButton>
  );
}
