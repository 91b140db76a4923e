/*
 * Asks about meals for Ramadan in a full window and saves the answer to the user's details.
 * `useQuestion` waits for a calm moment and then fixes the question, and until then the component
 * renders nothing. A pressed row is only remembered; the button saves it, whereas the cross saves
 * `ANY_MEALS` instead. Both ways go through `save`, which hides the window before it dispatches.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UserInfo } from '../../../api/records';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { loadSubs, updateUserInfo_async } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { waitForStore } from '../../../store/waitForStore';
import {
  ActionBtn,
  CloseButton,
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  Window,
  WindowTitle,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { ChoiceRow } from './ChoiceRow';
import { ANY_MEALS, ramadanQuestion } from './ramadan';

const { rh, rw } = Responsive;

/**
 * Also halved for the radius, which makes the area behind the lantern round.
 */
const CIRCLE = rw(112);
/**
 * Both marks use this size, so the text doesn't shift when a row becomes chosen.
 */
const MARK = 26;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
  close: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    margin: 4,
    marginTop: rh(8) + 4,
    marginEnd: rw(16) + 4,
    borderRadius: 18,
    backgroundColor: '#ededed',
  },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: rw(24), paddingBottom: rh(16) },
  circle: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: COLORS.orange.o50,
  },
  title: { ...letters('Bold', 22, COLORS.text.t900), marginTop: rh(20), textAlign: 'center' },
  subtitle: { ...letters('Regular', 15, COLORS.text.t500), marginTop: rh(4), textAlign: 'center' },
  choices: { gap: rh(12), marginTop: rh(24) },
  choice: {
    minHeight: 56,
    paddingHorizontal: rw(16),
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g200,
  },
  chosen: { borderColor: COLORS.primary.orange, backgroundColor: COLORS.orange.o50 },
  mark: { width: MARK, height: MARK },
  footer: { gap: rh(8), paddingHorizontal: rw(24), paddingTop: rh(8), paddingBottom: rh(16) },
  note: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'center' },
  save: { minHeight: 48 },
  waiting: { backgroundColor: COLORS.gray.g300 },
});

/** The question to ask. This is decided once, as soon as the app is idle and has its startup data. */
function useQuestion() {
  // Undefined both before the decision and after the window is hidden, so one check covers the two
  // cases.
  const [question, setQuestion] = useState<ReturnType<typeof ramadanQuestion>>();
  useEffect(() => {
    // With a slow connection, the home tab opens before the startup data has arrived.
    const isTime = () => State.getAppState().startupdata && !State.getBusy() && !State.getBusy2();
    // A function, because it runs either at once or later through `waitForStore`. The feature is
    // therefore checked at the moment of the decision, not when the component mounts.
    const consider = () =>
      setQuestion(State.isFeatureEnabled('ramadan_popup') ? ramadanQuestion() : undefined);
    // This code loads after the home tab, perhaps when nothing in the store will change any more.
    if (!isTime()) return waitForStore(() => Boolean(isTime()) && consider);
    // The store is ready already, so there is nothing to wait for and no cleanup to return. In the
    // other case the result of `waitForStore` becomes the cleanup of the effect.
    consider();
    return undefined;
  }, []);
  // Hiding just forgets the question. The effect has no dependencies and doesn't run again, so the
  // question stays away until the component is mounted anew.
  return [question, () => setQuestion(undefined)] as const;
}

/** Offers members meals for Ramadan while the service has them. Only an answer or the cross closes it. */
export function RamadanPopup() {
  const [question, hide] = useQuestion();
  // Holds the very object from `question.choices`, since the rows compare by identity. That works
  // because the question stays in state and keeps the same objects between renders; rebuilding the
  // choices in each render would lose the mark.
  const [chosen, setChosen] = useState<UserInfo>();
  // Has to come after the hooks, because React needs them in the same order in each render.
  if (!question) return null;
  const save = (info: UserInfo) => {
    // Closes the window right away instead of waiting for the request, so a slow connection
    // doesn't hold the user here.
    hide();
    // Passes `loadSubs(false)` along with the answer rather than dispatching it separately, which
    // leaves its timing to `updateUserInfo_async`.
    void root.dispatch(updateUserInfo_async(info, loadSubs(false)));
  };
  const confirm = () => {
    // The button is disabled without a choice. The check also tells TypeScript that `chosen` is
    // defined below.
    if (!chosen) return;
    // Reported only for a confirmed choice: the cross calls `save` directly and sends no event.
    services.FacebookManager.event('Startramadannutri');
    save(chosen);
  };
  const title = translate(question.title);
  return (
    <Window motion="slide" label={title} style={styles.page}>
      <CloseButton
        size={21.6}
        color="#1c1c1c"
        hitSlop={12}
        style={styles.close}
        onPress={() => save(ANY_MEALS)}
      />
      <TrivonaScrollView contentContainerStyle={styles.content}>
        <TrivonaView style={styles.circle}>
          <SVG.FanosRamadanSVG width={rw(64)} height={rw(64)} />
        </TrivonaView>
        <WindowTitle style={styles.title}>{title}</WindowTitle>
        <TrivonaText style={styles.subtitle}>{translate(question.subTitle)}</TrivonaText>
        <TrivonaView role="radiogroup" aria-label={title} style={styles.choices}>
          {question.choices.map(([text, saved]) => (
            <ChoiceRow
              key={text}
              text={translate(text)}
              isChosen={saved === chosen}
              style={[styles.choice, saved === chosen && styles.chosen]}
              onPress={() => setChosen(saved)}
            >
              {saved === chosen ? (
                <TrivonaImage source={IMAGES.checkCircle} style={styles.mark} />
              ) : (
                <SVG.GreyCheckCircle width={MARK} height={MARK} />
              )}
            </ChoiceRow>
          ))}
        </TrivonaView>
      </TrivonaScrollView>
      <TrivonaView style={styles.footer}>
        <TrivonaText style={styles.note}>{translate('RamadanPopup.changeLater')}</TrivonaText>
        <ActionBtn
          text={translate('RamadanPopup.saveChanges')}
          disabled={!chosen}
          style={[styles.save, !chosen && styles.waiting]}
          onPress={confirm}
        />
      </TrivonaView>
    </Window>
  );
}
