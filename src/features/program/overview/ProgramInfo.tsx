/*
 * Renders the card at the head of a program: the coach's picture, a greeting with a title, and the
 * journey's tags. The journey and the flags come from the caller, while the coach, the program's
 * name and the membership are read from the store during rendering. The description and the goals
 * follow below the separator when the caller asks for them.
 */
import { StyleSheet } from 'react-native';
import type { ProgramJourney } from '../../../api/records';
import { Dict, translate } from '../../../i18n';
import { State } from '../../../store';
import {
  AppColors,
  CardContainer,
  GranCapsule,
  generateShadow,
  ImageWithCaching,
  letters,
  Responsive,
  ToggleContent,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { Separator } from '../../../widgets/basics';
import { ProgramGoals } from './ProgramGoals';

const { rh, rw } = Responsive;
const text = typography();

/**
 * The frame has the same radius as the picture, 26 for a side of 52, so its shadow follows the
 * round edge. The tags take at most 40 percent of the row, which leaves room for the words.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 14, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  frame: { borderRadius: rw(26), backgroundColor: 'white', ...generateShadow(2), shadowOpacity: 0.1 },
  trainer: { width: rw(52), height: rw(52), borderRadius: rw(26) },
  words: { flex: 1 },
  greeting: { ...letters('SemiBold', 14, AppColors.dimGray), ...text.alignStart },
  name: { ...letters('Bold', 16, '#383838'), ...text.alignStart },
  tags: { minWidth: rw(67), maxWidth: '40%', backgroundColor: '#eaeaea' },
  tagsText: letters('Bold', 10, '#000'),
});

/**
 * Returns the two lines beside the picture. The flag wins over membership: with it the result is
 * the welcome and the program's name. Without it, a premium user gets the "your own program" text
 * with the name, and others get the welcome with an invitation instead of a name.
 */
function titleOf(displayProgramName: boolean): [greeting: string, title: string] {
  const welcome = translate('program.info.welcome.champ.text', true);
  if (displayProgramName) return [welcome, State.getProgramName()];
  return State.isPremiumUser()
    ? [translate('program.info.your.own.program.text'), State.getProgramName()]
    : [welcome, translate('program.info.lets.go.through.your.program.text', true)];
}

interface ProgramInfoProps {
  journey?: ProgramJourney;
  /** Shows the journey's description. */
  desc?: boolean;
  /** Shows a welcome and the program's name, whether or not the user is a member. */
  displayProgramName?: boolean;
  /**
   * Undefined leaves the goals out altogether, but an empty array still shows their heading, since
   * an array is truthy.
   */
  programGoals?: string[];
}

/** Whose program it is, by which coach, and what it is about. */
export function ProgramInfo({ journey, desc, displayProgramName = false, programGoals }: ProgramInfoProps) {
  // Empty tags are dropped before the length is checked and the rest joined, so they leave neither
  // a stray comma nor an empty capsule.
  const tags = (journey?.tags ?? []).filter(Boolean);
  // The trainer details themselves must exist, as only their info may be missing. Without a
  // picture the default profile image is shown.
  const picture = State.getDefaultTrainerDetails().info?.profile_pic;
  const [greeting, title] = titleOf(displayProgramName);
  return (
    <CardContainer style={styles.card}>
      <TrivonaView style={styles.row}>
        <TrivonaView style={styles.frame}>
          <ImageWithCaching
            source={picture ? Dict.Image(picture) : IMAGES.defaultProfile}
            resizeMode="cover"
            style={styles.trainer}
          />
        </TrivonaView>
        <TrivonaView style={styles.words}>
          <TrivonaText style={styles.greeting}>{greeting}</TrivonaText>
          <TrivonaText accessibilityRole="header" style={styles.name}>
            {title}
          </TrivonaText>
        </TrivonaView>
        {tags.length > 0 && (
          <GranCapsule
            text={tags.join(translate('list.comma'))}
            containerStyle={styles.tags}
            textStyle={styles.tagsText}
          />
        )}
      </TrivonaView>
      <Separator marginVertical={rh(10)} />
      {desc && <ToggleContent content={journey?.desc} limit={200} />}
      {programGoals && <ProgramGoals goals={programGoals} />}
    </CardContainer>
  );
}
