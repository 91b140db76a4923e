/*
 * Runs the quick workout wizard from its first question to the confirmed change of today's
 * workout. Sheet asks the questions and writes the answers into a ref that QuickWizard owns, so
 * they outlive the sheet. Its update button closes the sheet and opens the confirmation, and only
 * confirming passes the answers to assignRandomFW. The stretching answer skips this path and
 * navigates straight to its group of workouts.
 */
import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../../i18n';
import { services } from '../../../../runtime/services';
import { getMissingFeed } from '../../../../store/actions';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import {
  ActionBtn,
  AnnouncedText,
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { IMAGES } from '../../../../ui/assets/IMAGES';
import { ConfirmationSheet } from '../../../../widgets/popups/ConfirmationSheet';
import type { AssignRandomFW } from '../inputs';
import { BottomSheetFlow } from './BottomSheetFlow';
import type { FlowDirection } from './flow';
import { getStretchesCard } from './quickFeed';
import { FIRST_STAGE, QUICK_STORY, RELAX } from './story';

const { rh, rw } = Responsive;
const AVATAR = rw(56);
const ORANGE = '#FF6904';

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: rh(4) },
  circle: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    overflow: 'hidden',
    backgroundColor: ORANGE,
  },
  avatar: { width: AVATAR, height: AVATAR },
  name: letters('Bold', 14, COLORS.text.t900),
  note: { ...letters('SemiBold', 14, COLORS.text.t700), textAlign: 'center' },
});

const BUTTON = { height: rh(52), borderRadius: rw(12) };

const CoachHeader = () => (
  <TrivonaView style={styles.header}>
    <TrivonaView style={styles.circle}>
      <TrivonaImage source={IMAGES.CoachAvatar} style={styles.avatar} />
    </TrivonaView>
    <TrivonaText style={styles.name}>{translate('Trivona.text')}</TrivonaText>
  </TrivonaView>
);

/** The id of the answer, by the id of its stage. */
type Answers = Partial<Record<string, string>>;

interface QuickWizardProps {
  isOpen: boolean;
  close: () => void;
  /** Only set for members. Other users can only open the stretching workouts. */
  assignRandomFW?: AssignRandomFW;
}

/** All offers come from the feed of quick workouts, so it is loaded if it is missing. */
const loadMissingFeed = () => void root.dispatch(getMissingFeed());

/**
 * Besides telling the user, this asks for the feed again, so that another try can succeed.
 */
const notFound = () => {
  services.alert(translate('GetFWWizard.notFound', true));
  loadMissingFeed();
};

interface SheetProps {
  answers: RefObject<Answers>;
  close: () => void;
  onUpdate: () => void;
}

function Sheet({ answers, close, onUpdate }: SheetProps) {
  const navigation = useNavigation();
  // A copy of the stage inside BottomSheetFlow, kept up to date by onStageChange and needed only
  // to show the coach on the first stage.
  const [stageId, setStageId] = useState(FIRST_STAGE);
  // True from a choice until the next change of stage. It controls what appears below the answers:
  // the update button for members, the note for others.
  const [isAnswered, setAnswered] = useState(false);
  useEffect(loadMissingFeed, []);

  // Receives the answers without a destination. A choice only reveals the content below, while
  // RELAX opens the stretching workouts.
  const act = ({ id, type }: FlowDirection) => {
    if (type === 'choice') setAnswered(true);
    if (id !== RELAX) return;
    // Looked up at the press rather than on render, so a feed that has arrived in the meantime is
    // found. Without a card the sheet stays open for another try.
    const card = getStretchesCard();
    if (!card) return notFound();
    services.FacebookManager.event('addfastworkout', { type: 'Stretches' });
    close();
    navigation.navigate('WorkoutsGroup', { card, type: 'noequipment' });
  };
  return (
    <BottomSheetFlow
      story={QUICK_STORY}
      toggle={close}
      onAction={act}
      onStageChange={({ id }) => {
        setStageId(id);
        // Going back also hides the button, even if the stage still shows an earlier choice as
        // selected; the user has to answer again.
        setAnswered(false);
      }}
      onDecisionsChange={(decisions) => {
        // Replaces the whole record each time. After Dumbbells, Legs, back and No equipment it is
        // tools "none" with muscle "Legs", since going back keeps later answers.
        answers.current = Object.fromEntries(decisions.map(({ key, value }) => [key, value]));
      }}
      Header={stageId === FIRST_STAGE && <CoachHeader />}
      ExtraContent={
        isAnswered &&
        (State.isPremiumUser() ? (
          <ActionBtn native text={translate('Update.daily.tasks.text')} style={BUTTON} onPress={onUpdate} />
        ) : (
          <AnnouncedText style={styles.note}>{translate('GetFWWizard.membersOnly')}</AnnouncedText>
        ))
      }
    />
  );
}

/** For days without the time or the energy for the program's workout: offers a quick one instead, or stretching. */
export function QuickWizard({ isOpen, close, assignRandomFW }: QuickWizardProps) {
  // A ref is enough because the answers are read only in confirm and nothing drawn depends on
  // them.
  const answers = useRef<Answers>({});
  const [isConfirming, setConfirming] = useState(false);
  const stay = () => setConfirming(false);

  const confirm = () => {
    // A stage that was never reached or answered has no value here, so No equipment alone gives
    // "none" and an empty muscle.
    const { tools = '', muscle = '' } = answers.current;
    services.FacebookManager.event('addfastworkout', { type: '15minsworkout' });
    // The check below follows at once without waiting, so assignRandomFW has to store the new
    // randomFW before it returns.
    assignRandomFW?.('assign', tools, muscle);
    stay();
    // The feed had no workout that fits, so the program's stays.
    if (!State.getUserInfo().randomFW?.id) notFound();
  };
  return (
    <>
      {isOpen && (
        <Sheet
          answers={answers}
          close={close}
          onUpdate={() => {
            // The sheet gives way to the confirmation, so the two aren't open together. Declining
            // there leads back to the screen, not to the questions.
            close();
            setConfirming(true);
          }}
        />
      )}
      <ConfirmationSheet
        show={isConfirming}
        onClose={stay}
        isGenderTranslate
        emoji={IMAGES.CoachAvatar}
        title="GetFWWizard.confirm.title"
        subtitle="GetFWWizard.confirm.subtitle"
        positiveText="Confirm.update.daily.tasks.text"
        onPositive={confirm}
      />
    </>
  );
}
