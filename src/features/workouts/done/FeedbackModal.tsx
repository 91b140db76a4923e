import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, type TextInput } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import {
  ActionBtn,
  COLORS,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { Field } from '../../../widgets/inputs/Field';
import { DoneSheet } from './DoneSheet';
import { type PictureChoice, PictureChoices } from './PictureChoices';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  content: { paddingHorizontal: rw(20), paddingVertical: rh(20), gap: rh(32) },
  question: { gap: rh(16) },
  title: { ...letters('Bold', 18, COLORS.text.t900), textAlign: 'center' },
  comment: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  commentText: letters('Regular', 14, COLORS.text.t700),
  link: { justifyContent: 'center', minHeight: 44, paddingHorizontal: rw(6) },
  linkText: { ...letters('SemiBold', 14, COLORS.orange.o600), textDecorationLine: 'underline' },
  box: { gap: rh(12) },
  message: { height: rh(120) },
  send: { paddingHorizontal: rw(20), paddingTop: rh(8) },
  button: { minHeight: 46 },
  off: { backgroundColor: '#8c8c8c' },
});

type Difficulty = 'easy' | 'medium' | 'hard';
type Enjoyment = 'happy' | 'good' | 'bad';

const DIFFICULTIES: PictureChoice<Difficulty>[] = [
  { value: 'easy', picture: IMAGES.easy, label: 'feedback.workout.easyLevel' },
  { value: 'medium', picture: IMAGES.medium, label: 'feedback.workout.normalLevel' },
  { value: 'hard', picture: IMAGES.hard, label: 'feedback.workout.hardLevel' },
];

const ENJOYMENTS: PictureChoice<Enjoyment>[] = [
  { value: 'happy', picture: IMAGES.happy, label: 'feedback.workout.liked' },
  { value: 'good', picture: IMAGES.good, label: 'feedback.workout.satisfied' },
  { value: 'bad', picture: IMAGES.bad, label: 'feedback.workout.donotLike' },
];

export interface WorkoutOpinion {
  email: string;
  message: string;
  difficulty: Difficulty | '';
  enjoy: Enjoyment | '';
}

const emptyOpinion = (): WorkoutOpinion => ({
  email: State.getUser().username ?? '',
  message: '',
  difficulty: '',
  enjoy: '',
});

interface CommentProps {
  opinion: WorkoutOpinion;
  change: (part: Partial<WorkoutOpinion>) => void;
}

/** A link that opens the fields for e-mail address and comment. */
function Comment({ opinion, change }: CommentProps) {
  const [isOpen, setOpen] = useState(false);
  const message = useRef<TextInput>(null);
  if (!isOpen) {
    return (
      <TrivonaView style={styles.comment}>
        <TrivonaText style={styles.commentText}>
          {translate('feedback.workout.doYouHaveComments')}
        </TrivonaText>
        <TrivonaPressable accessibilityRole="link" style={styles.link} onPress={() => setOpen(true)}>
          <TrivonaText style={styles.linkText}>{translate('feedback.workout.contactWithUs')}</TrivonaText>
        </TrivonaPressable>
      </TrivonaView>
    );
  }
  return (
    <TrivonaView style={styles.box}>
      <Field
        placeholder={translate('Profile.EditProfile.inputs.email')}
        value={opinion.email}
        onChangeText={(email) => change({ email })}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        keyboardType="email-address"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => message.current?.focus()}
      />
      <Field
        ref={message}
        multiline
        maxLength={2000}
        placeholder={translate('feedback.write.comment')}
        value={opinion.message}
        onChangeText={(text) => change({ message: text })}
        style={styles.message}
      />
    </TrivonaView>
  );
}

interface FeedbackModalProps {
  show: boolean;
  /** `opinion` is missing if the user only closes the form. */
  onClose?: (opinion?: WorkoutOpinion) => void;
}

function FeedbackForm({ onClose }: Pick<FeedbackModalProps, 'onClose'>) {
  const [opinion, setOpinion] = useState(emptyOpinion);
  const scroll = useRef<ScrollView>(null);
  const change = (part: Partial<WorkoutOpinion>) => setOpinion((now) => ({ ...now, ...part }));
  const { difficulty, enjoy } = opinion;
  const isReady = difficulty !== '' && enjoy !== '';
  // Each answer adds a question below it, and the keyboard takes room from the fields at the end.
  const showEnd = () => {
    if (difficulty !== '') scroll.current?.scrollToEnd();
  };
  const leave = (result?: WorkoutOpinion) => {
    if (!onClose) return;
    setOpinion(emptyOpinion());
    if (result) onClose(result);
    else onClose();
  };
  return (
    <DoneSheet label={translate('feedback.workout.level')} duration={400} onPressClose={() => leave()}>
      <TrivonaScrollView
        ref={scroll}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        onContentSizeChange={showEnd}
        onLayout={showEnd}
      >
        <TrivonaView style={styles.question}>
          <TrivonaText style={styles.title}>{translate('feedback.workout.level')}</TrivonaText>
          <PictureChoices
            white
            label={translate('feedback.workout.level')}
            options={DIFFICULTIES}
            chosen={difficulty}
            onChoose={(value) => change({ difficulty: value })}
          />
        </TrivonaView>
        {difficulty !== '' && (
          <TrivonaView style={styles.question}>
            <TrivonaText style={styles.title}>{translate('feedback.workout.doYouLike')}</TrivonaText>
            <PictureChoices
              white
              label={translate('feedback.workout.doYouLike')}
              options={ENJOYMENTS}
              chosen={enjoy}
              onChoose={(value) => change({ enjoy: value })}
            />
          </TrivonaView>
        )}
        {isReady && <Comment opinion={opinion} change={change} />}
      </TrivonaScrollView>
      <TrivonaView style={styles.send}>
        <ActionBtn
          text={translate('Landing.AboutUs.Send')}
          disabled={!isReady}
          style={[styles.button, !isReady && styles.off]}
          onPress={() => leave(opinion)}
        />
      </TrivonaView>
    </DoneSheet>
  );
}

/** Asks how hard the week's workouts were and whether they were fun. The caller has to hide it. */
export const FeedbackModal = ({ show, onClose }: FeedbackModalProps) =>
  show ? <FeedbackForm onClose={onClose} /> : null;
