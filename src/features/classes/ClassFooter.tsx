/*
 * Draws the row that ends both the card and the details page of a class, with the possible action
 * and, for well-attended classes, the number of participants. `classAction` decides on the action
 * from the state of the class, its date and the place where the row is shown. The result is
 * nothing, a reminder of day and time, a mark that the class has ended, or a button. A press on
 * the button reaches one of the two handlers only if the user is a member or the class is free,
 * otherwise a notice is shown.
 */
import { StyleSheet } from 'react-native';
import { format24HourToArabic } from '../../helpers/clock';
import { getFullDayName } from '../../helpers/weekDays';
import { fillIn, getIndianNumber, nounAfter, shownNumber, translate } from '../../i18n';
import { dayOf, weekDayOf } from '../../platform/dates';
import { State } from '../../store/state';
import { ActionBtn, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { tellMembersOnly } from '../../widgets/tellMembersOnly';
import { classAction } from './classAction';
import type { PlannedClass } from './schedule';
import { useClassState } from './useClassState';

const { rh, rw } = Responsive;
const ORANGE = '#FF6904';
/** Smaller numbers of participants aren't shown, since they don't speak for a class. */
const CROWD = 20;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(12) },
  action: { flexShrink: 1, minWidth: rw(120) },
  wide: { flex: 1 },
  reminder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(6),
    minHeight: rh(42),
    paddingHorizontal: rw(12),
    borderWidth: 1,
    borderColor: '#eee',
    borderRadius: rh(21),
  },
  reminderText: { ...letters('SemiBold', 13, '#383838'), flexShrink: 1 },
  ended: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(6),
    minHeight: rh(42),
    paddingHorizontal: rw(12),
    borderRadius: rw(8),
    backgroundColor: '#00803a',
  },
  endedText: letters('Bold', 14, '#fff'),
  users: { alignItems: 'center' },
  count: letters('Bold', 15, '#383838'),
  joined: letters('Regular', 12, '#6f6f6f'),
});

/** Not in the style sheet: `ActionBtn` reads its height from a plain object. */
const CARD_BUTTON = { height: Math.max(rh(42), 40), borderRadius: rw(8) };
const PAGE_BUTTON = { height: rh(48), borderRadius: rw(8) };

interface ClassFooterProps {
  item: PlannedClass;
  /**
   * Left out on the details page. It influences the choice of the action, the size of the button,
   * and whether the action takes all the width that the participants leave.
   */
  cardView?: boolean;
  onPressJoinNow: (item: PlannedClass) => void;
  onPressRegister: (item: PlannedClass) => void;
}

/**
 * May return nothing. The view around it in `ClassFooter` is drawn all the same, so the
 * participants keep their place at the end of the row.
 */
function Action({ item, cardView, onPressJoinNow, onPressRegister }: ClassFooterProps) {
  // The hook is called before any return, so it runs in each render as React demands. Today's date
  // is also read anew each time, and is compared as it is, so `item.date` needs the form that
  // `dayOf` returns.
  const action = classAction({ ...useClassState(item), isToday: item.date === dayOf(), cardView });
  if (!action) return null;
  if (action === 'reminder') {
    // The translated text holds "###" where the day belongs. If there is no name for the day, an
    // empty text takes its place.
    const day = fillIn(
      translate('LiveClasses.reminderDay'),
      '###',
      getFullDayName(weekDayOf(item.date)) ?? '',
    );
    const time = getIndianNumber(format24HourToArabic(item.time ?? ''));
    return (
      <TrivonaView style={styles.reminder}>
        <SVG.Bell width={rw(18)} height={rw(18)} fill={ORANGE} />
        <TrivonaText style={styles.reminderText}>{`${day}  ${time}`}</TrivonaText>
      </TrivonaView>
    );
  }
  // Only a mark, with nothing to press.
  if (action === 'ended')
    return (
      <TrivonaView style={styles.ended}>
        <SVG.CheckMark width={rw(16)} height={rw(16)} fill="#fff" />
        <TrivonaText style={styles.endedText}>{translate('LiveClasses.ended')}</TrivonaText>
      </TrivonaView>
    );
  // Everything but 'join' is treated as registering from here on. A new kind of action needs its
  // own branch above, or it would get the register button.
  const isJoin = action === 'join';
  // Membership is looked up at the press, not while drawing, so a user who has become a member in
  // the meantime gets through without a new render.
  const press = () => {
    if (State.isPremiumUser() || item.isFree) (isJoin ? onPressJoinNow : onPressRegister)(item);
    else tellMembersOnly();
  };
  return (
    <ActionBtn
      text={translate(isJoin ? 'LiveClasses.joinNow' : 'LiveClasses.register', true)}
      style={cardView ? CARD_BUTTON : PAGE_BUTTON}
      onPress={press}
    />
  );
}

/** What can be done with a class now, and how many others are coming. */
export function ClassFooter(props: ClassFooterProps) {
  const { usersCount = 0 } = props.item;
  // With 19 participants the number is left out, with 20 it is shown. A missing number counts as
  // 0.
  const hasUsers = usersCount >= CROWD;
  return (
    <TrivonaView style={styles.row}>
      <TrivonaView style={[styles.action, !props.cardView && styles.wide]}>
        <Action {...props} />
      </TrivonaView>
      {hasUsers && (
        <TrivonaView style={styles.users}>
          <TrivonaText style={styles.count}>{shownNumber(usersCount)}</TrivonaText>
          <TrivonaText style={styles.joined}>{nounAfter(usersCount, 'joined')}</TrivonaText>
        </TrivonaView>
      )}
    </TrivonaView>
  );
}
