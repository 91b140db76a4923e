/*
 * Draws the bottom row of a challenge card, which tells the user where they stand. Two inputs
 * decide it: the status of the card and the user's standing in the challenge. A standing under
 * review is checked first and replaces the usual row of a joined or running challenge; otherwise
 * the status alone picks the row.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import type { ChallengeDetails } from '../../../api/records';
import type { CardStatus } from '../../../helpers/challenges';
import { translate } from '../../../i18n';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { Chip } from '../../../widgets/basics/Chip';
import { standingOf } from '../frame/standing';
import { chipStyles } from './chipStyles';
import { Members } from './Members';

const { rh, rw } = Responsive;
const ICON = rw(18);

/**
 * If scaling changed nothing, `minHeight` would be 36 + 2 * 7 + 1 = 51: the photos, the padding
 * above and below, and the top border. A change to the padding or the border has to be repeated
 * there.
 */
const styles = StyleSheet.create({
  row: {
    // The height of a row with member photos, so that all cards are equally high.
    minHeight: rw(36) + 2 * rh(7) + 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(8),
    paddingVertical: rh(7),
    paddingHorizontal: rw(16),
    borderTopWidth: 1,
    borderColor: COLORS.gray.g100,
  },
  text: { flexShrink: 1, ...letters('SemiBold', 14, COLORS.text.t900), ...typography().alignStart },
});

const Row = ({ children }: { children: ReactNode }) => (
  <TrivonaView style={styles.row}>{children}</TrivonaView>
);

/**
 * Returns two siblings without a container, so the parent lays them out. Directly in a `Row` the
 * text and the arrow move to opposite ends; the wrapper under 'firstJoin' keeps them together
 * beside the chip.
 */
function Way({ text, colour }: { text: string; colour: string }) {
  const { common } = use(ThemeContext);
  return (
    <>
      <TrivonaText style={styles.text}>{text}</TrivonaText>
      <SVG.ForwardArrow width={ICON} height={ICON} fill={colour} style={common.reverse} />
    </>
  );
}

export function Footer({ status, challenge }: { status?: CardStatus; challenge: ChallengeDetails }) {
  // Two different things are called subscribers: the list at the top level, renamed to `members`
  // here, and the total in `stat`, which may be missing.
  const { id, subscribers: members, stat } = challenge;
  const standing = standingOf(id);
  // Users with a partner may still apply after the challenge has begun.
  if (standing === 'inReview' && (status === 'joined' || status === 'during'))
    return (
      <Row>
        <TrivonaText style={styles.text}>{translate('challenge.join.reivew.text')}</TrivonaText>
      </Row>
    );
  // For the other statuses a standing under review changes nothing, so an expired challenge still
  // says that it has expired.
  switch (status) {
    case 'firstJoin':
      return (
        <Row>
          <Chip
            {...chipStyles}
            leftIcon={IMAGES.users as number}
            title={translate('challenges.first.join', true)}
          />
          <TrivonaView style={{ flexDirection: 'row', alignItems: 'center', gap: rw(6) }}>
            <Way text={translate('challenges.openDetails', true)} colour={AppColors.pumpkinOrange} />
          </TrivonaView>
        </Row>
      );
    // The review case has already returned, so the chip appears for any other standing that isn't
    // empty. Without one, the row looks the same as under 'join'.
    case 'joined':
      return (
        <Row>
          <Members members={members} count={stat?.subscribers} />
          {standing && (
            <Chip
              {...chipStyles}
              rightIcon={IMAGES.checkVector as number}
              title={translate('challenges.first.joined', true)}
            />
          )}
        </Row>
      );
    case 'join':
      return (
        <Row>
          <Members members={members} count={stat?.subscribers} />
        </Row>
      );
    case 'during':
      return (
        <Row>
          <Way text={translate('challenges.openChallenge', true)} colour="#00C853" />
        </Row>
      );
    case 'expired':
      return (
        <Row>
          <TrivonaText style={styles.text}>{translate('challenges.expiredChallenge')}</TrivonaText>
          <SVG.ChallengeJoinedSVG width={ICON} height={ICON} fill="#A6A4A4" />
        </Row>
      );
    // Also covers a card without a status: it gets no footer at all, not even an empty row.
    default:
      return null;
  }
}
