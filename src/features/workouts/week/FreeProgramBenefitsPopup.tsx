/*
 * Compares the free and the private program in a popup, one row for each benefit with a mark for
 * either program. The rows come from a fixed list, and the table's head and the button are the
 * list's header and footer, so they scroll along with it. The parent owns the visibility: every
 * way of closing ends in setVisible(false), after an event has been sent.
 */
import { StyleSheet } from 'react-native';
import { type GenderedKey, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import {
  ActionBtn,
  AppColors,
  CloseButton,
  COLORS,
  letters,
  Responsive,
  TrivonaFlatList,
  TrivonaText,
  TrivonaView,
  TypedModal,
} from '../../../ui';
import { MODALS_TYPES, SVG } from '../../../ui/assets';

const { rh, rw } = Responsive;

/**
 * Side of the round badge; its border radius is half of this.
 */
const BADGE = rw(100);

/**
 * Several of these depend on each other. The sheet and the list may shrink, so that a long list
 * scrolls within the popup's height limit. The negative margin of thick cancels the side padding
 * of content, so the bar runs from edge to edge. Two columns share at least 88, thus 44 or more
 * each. The line is 1 high and clips a box of 4, leaving just its top border visible.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, backgroundColor: 'white' },
  list: { flexShrink: 1 },
  content: { paddingHorizontal: rw(20), paddingBottom: rh(24) },
  close: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: rh(12),
    marginStart: rw(16),
    borderRadius: 16,
    backgroundColor: COLORS.gray.g100,
  },
  head: { alignItems: 'center' },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: rh(12),
    borderRadius: BADGE / 2,
    backgroundColor: COLORS.orange.o50,
  },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  subtitle: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
  thick: {
    alignSelf: 'stretch',
    height: 5,
    marginVertical: rh(16),
    marginHorizontal: -rw(20),
    backgroundColor: COLORS.gray.g100,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  text: { ...letters('SemiBold', 15, COLORS.text.t700), flex: 1, textAlign: 'left' },
  questionText: letters('Bold', 16, COLORS.text.t900),
  columns: { flexDirection: 'row', width: Math.max(rw(80), 88), justifyContent: 'space-between' },
  column: { flex: 1, alignItems: 'center' },
  columnTitle: { ...letters('Bold', 13, COLORS.text.t700), textAlign: 'center' },
  private: { color: AppColors.pumpkinOrange },
  question: { alignSelf: 'stretch' },
  line: { height: 1, overflow: 'hidden', marginVertical: 14 },
  dashes: { height: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: COLORS.gray.g300 },
  action: { marginTop: rh(24), borderRadius: 8 },
});

/**
 * Without the const assertion, width would widen to string, which React Native's style types don't
 * accept.
 */
const BUTTON = { width: '100%', minHeight: rh(56), borderRadius: 8 } as const;

interface Answer {
  /**
   * Serves as the list key, so it has to be unique among the answers.
   */
  id: number;
  text: GenderedKey;
  /** Only the private program has it. */
  isPremium?: boolean;
}

/**
 * Kept outside the component, so the list gets the same array on every render. The order here is
 * the order of the rows.
 */
const answers: Answer[] = [
  { id: 1, text: 'workout.freeProgram.answer1', isPremium: true },
  { id: 2, text: 'workout.freeProgram.answer2', isPremium: true },
  { id: 3, text: 'workout.freeProgram.answer3' },
  { id: 4, text: 'workout.freeProgram.answer4' },
  { id: 5, text: 'workout.freeProgram.answer5', isPremium: true },
];

type SetVisible = (isVisible: boolean) => void;

/**
 * Sends the popup's events and passes visibility changes to the parent's setter; it keeps no state
 * of its own.
 */
export function useFreeProgramBenefitsPopupHook(setVisible: SetVisible) {
  const onClose = () => {
    services.FacebookManager.event('freeprogramclosesheet');
    setVisible(false);
  };
  // Closes through onClose, so a press on the main button sends two events:
  // 'freeprogrammainbutton' and then 'freeprogramclosesheet'. Counts of the second one include
  // these presses.
  const onSubmit = () => {
    services.FacebookManager.event('freeprogrammainbutton');
    onClose();
  };
  return { onOpen: () => setVisible(true), onClose, answers, onSubmit };
}

/**
 * The icon alone says nothing to a screen reader, so the view around it is one accessible element
 * with a spoken label.
 */
function Mark({ isIncluded }: { isIncluded: boolean }) {
  const Icon = isIncluded ? SVG.TickIconSmall : SVG.CheckIconSmall;
  return (
    <TrivonaView
      accessible
      accessibilityLabel={translate(
        isIncluded ? 'workout.freeProgram.included' : 'workout.freeProgram.notIncluded',
      )}
      style={styles.column}
    >
      <Icon width={18} height={18} fill={isIncluded ? COLORS.text.green : COLORS.gray.g400} />
    </TrivonaView>
  );
}

/**
 * The first mark is for the free program and the second for the private one, in the order of the
 * titles in Head. An answer with isPremium gets a gray and a green mark; without it, the default
 * of false makes both green.
 */
const Row = ({ text, isPremium = false }: Answer) => (
  <TrivonaView style={styles.row}>
    <TrivonaText style={styles.text}>{translate(text, true)}</TrivonaText>
    <TrivonaView style={styles.columns}>
      <Mark isIncluded={!isPremium} />
      <Mark isIncluded />
    </TrivonaView>
  </TrivonaView>
);

/** The upper edge of a dashed box: phones draw no dashes on a single side. */
const Dashes = () => (
  <TrivonaView style={styles.line}>
    <TrivonaView style={styles.dashes} />
  </TrivonaView>
);

/**
 * The title row uses the same row and columns styles as the answers, which keeps the titles above
 * their marks. As head centers its children, question stretches the title row and the dashes to
 * full width. The dashes are needed here because the list puts separators only between items.
 */
const Head = () => (
  <TrivonaView style={styles.head}>
    <TrivonaView style={styles.badge}>
      <SVG.BillIcon width={rw(48)} height={rw(48)} fill={AppColors.pumpkinOrange} />
    </TrivonaView>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('workout.freeProgram.title', true)}
    </TrivonaText>
    <TrivonaText style={styles.subtitle}>{translate('workout.freeProgram.subTitle', true)}</TrivonaText>
    <TrivonaView style={styles.thick} />
    <TrivonaView style={[styles.row, styles.question]}>
      <TrivonaText style={[styles.text, styles.questionText]}>
        {translate('workout.freeProgram.question')}
      </TrivonaText>
      <TrivonaView style={styles.columns}>
        <TrivonaText style={[styles.column, styles.columnTitle]}>
          {translate('workout.freeProgram.freeTitle')}
        </TrivonaText>
        <TrivonaText style={[styles.column, styles.columnTitle, styles.private]}>
          {translate('workout.freeProgram.privateTitle')}
        </TrivonaText>
      </TrivonaView>
    </TrivonaView>
    <TrivonaView style={styles.question}>
      <Dashes />
    </TrivonaView>
  </TrivonaView>
);

/** Compares the free program with the private one. */
export function FreeProgramBenefitsPopup(props: { visible: boolean; setVisible: SetVisible }) {
  // The same onClose serves the close icon and the modal's togglePopup, so both send the closing
  // event.
  const { onClose, onSubmit } = useFreeProgramBenefitsPopupHook(props.setVisible);
  // The close icon stands outside the list and stays in place while the rows scroll.
  return (
    <TypedModal
      type={MODALS_TYPES.POPUP}
      withCorner
      disabledScrollView
      label={translate('workout.freeProgram.title', true)}
      show={props.visible}
      maxHeight="90%"
      togglePopup={onClose}
    >
      <TrivonaView style={styles.sheet}>
        <CloseButton size={18} color={COLORS.text.t700} hitSlop={8} style={styles.close} onPress={onClose} />
        <TrivonaFlatList
          data={answers}
          keyExtractor={({ id }) => String(id)}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.content}
          ListHeaderComponent={Head}
          ItemSeparatorComponent={Dashes}
          renderItem={({ item }) => <Row {...item} />}
          ListFooterComponent={
            <ActionBtn
              native
              text={translate('workout.freeProgram.get')}
              containerStyle={styles.action}
              style={BUTTON}
              onPress={onSubmit}
            />
          }
        />
      </TrivonaView>
    </TypedModal>
  );
}
