/*
 * Lists the given answers and lets the user reopen each in a sheet. Whether a question is open
 * isn't kept here: chat.getInput() decides it, both covering the list and showing the sheet.
 * Pressing a row calls chat.setInputData with the index of its answer, and closing the sheet calls
 * it without one. The confirm button only calls onConfirm, so finishing the chat is up to the
 * caller.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import {
  AppColors,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { Covered } from '../../ui/windows/Covered';
import { OverlaySheet } from '../../ui/windows/OverlaySheet';
import { SendButton } from '../../widgets/inputs';
import { AnswerInput } from './AnswerInput';
import { shownAnswer } from './answers';
import type { Chat, ChatView } from './createChat';
import type { ChatAnswer } from './inputs/types';
import { useIsNew } from './useIsNew';

const { rh, rw } = Responsive;

/**
 * The height of a row scales with the screen but is never below 44, so that rows stay easy to
 * press on small screens.
 */
const styles = StyleSheet.create({
  root: { flex: 1, paddingHorizontal: rw(20), paddingTop: rh(16), paddingBottom: rh(16), gap: rh(12) },
  ring: {
    alignSelf: 'center',
    padding: rw(4),
    borderWidth: 2,
    borderRadius: rw(50),
    borderColor: AppColors.pumpkinOrange,
  },
  face: { width: rw(72), height: rw(72), borderRadius: rw(36) },
  title: { ...letters('Bold', 20, AppColors.semiBlack), textAlign: 'center' },
  subTitle: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'center' },
  rows: { flex: 1 },
  asked: { ...letters('SemiBold', 16, AppColors.dimGray), textAlign: 'center', marginTop: rh(16) },
  input: { flexShrink: 1 },
  confirm: { marginTop: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: Math.max(rh(52), 44),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.gray55,
  },
  pressed: { opacity: 0.6 },
  label: { ...letters('Regular', 14, AppColors.dimGray), flexShrink: 1, textAlign: 'left' },
  value: { ...letters('SemiBold', 14, AppColors.semiBlack), flex: 1, textAlign: 'right' },
});

const LONGEST = 30;
/**
 * A text of 30 characters stays whole; one of 31 is cut to 30 and gets three dots.
 */
const shortened = (text: string): string => (text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text);

/** Some scripts have these two labels only in Arabic. */
function labelOf(summary = ''): string {
  // The comparison is exact, so other labels come back unchanged, and a missing summary gives an
  // empty label.
  if (summary === 'المستوى') return translate('Profile.level');
  return summary === 'النظام الغذائي' ? translate('Chat.Diet.System') : summary;
}

interface RowProps {
  label: string;
  answer: ChatAnswer;
  onPress: () => void;
}

/**
 * The answer is trimmed before it is shortened, because spaces at its ends would otherwise count
 * towards the limit.
 */
const Row = ({ label, answer, onPress }: RowProps) => (
  <TrivonaPressable
    accessibilityRole="button"
    accessibilityHint={translate('Chat.edit')}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <TrivonaText style={styles.label}>{label}</TrivonaText>
    <TrivonaText style={styles.value}>{shortened(shownAnswer(answer).trim())}</TrivonaText>
    <SVG.EditIconSVG width={rw(18)} height={rw(18)} />
  </TrivonaPressable>
);

interface SummaryProps {
  chat: Chat;
  view: ChatView;
  face?: string;
  onConfirm: () => void;
}

/** All answers. The user can change each of them, and then confirms them. */
export function Summary({ chat, view, face, onConfirm }: SummaryProps) {
  // A plain read at render time: the sheet opens or closes only when this component renders again
  // after the chat has changed.
  const input = chat.getInput();
  // The buttons of chat, summary and sheet are in the same place: a double press must not hit the next one.
  const isNew = useIsNew(view.answer_id);
  // The index is taken before the filter, because setInputData expects a place in view.answers. If
  // the second of three answers has no step in the script, the rows left carry 0 and 2; numbering
  // them after the filter would make the last row open answer 1.
  const rows = view.answers
    .map((answer, place) => ({ answer, place, step: chat.script[answer.pointer] }))
    .filter(({ step }) => step);
  // While isNew holds, list and sheet ignore touches, and a request to close the sheet is dropped
  // too. The key on AnswerInput mounts a new input when answer_id changes, so that what was
  // entered for one question isn't carried into the next while the sheet stays open.
  return (
    <>
      <Covered isCovered={Boolean(input)} style={styles.root} pointerEvents={isNew ? 'none' : 'auto'}>
        <TrivonaView style={styles.ring}>
          <ImageWithCaching source={face} style={styles.face} />
        </TrivonaView>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('Chat.summaryTitle')}
        </TrivonaText>
        <TrivonaText style={styles.subTitle}>{translate('Chat.summarySubTitle')}</TrivonaText>
        <TrivonaScrollView style={styles.rows}>
          {rows.map(({ answer, place, step }) => (
            <Row
              key={place}
              label={labelOf(step.summary)}
              answer={answer}
              onPress={() => chat.setInputData(place)}
            />
          ))}
        </TrivonaScrollView>
        <SendButton text={translate('Chat.buttons.confirm')} style={styles.confirm} onPress={onConfirm} />
      </Covered>
      <OverlaySheet
        isShown={Boolean(input)}
        label={labelOf(input?.step.summary)}
        onClose={() => isNew || chat.setInputData()}
      >
        {input && (
          <TrivonaView style={styles.input} pointerEvents={isNew ? 'none' : 'auto'}>
            <TrivonaText accessibilityRole="header" style={styles.asked}>
              {labelOf(input.step.summary)}
            </TrivonaText>
            <AnswerInput key={view.answer_id} chat={chat} input={input} />
          </TrivonaView>
        )}
      </OverlaySheet>
    </>
  );
}
