/*
 * Lists the programs of the user's subscriptions as cards, and a press opens the details of the
 * chosen one. The subscriptions come from the Redux store, so the list follows changes there. The
 * whole program travels with the navigation, not just an id.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { Program } from '../../../api/records';
import { Dict, translate } from '../../../i18n';
import type { RootState } from '../../../store/types';
import {
  AppColors,
  generateShadow,
  ImageWithCaching,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import type { ScreenNavigation } from '../../../widgets/screen';

const { rh, rw } = Responsive;
const text = typography();

const styles = StyleSheet.create({
  list: { width: '100%' },
  title: { ...letters('Regular', 11, '#6d6d6d'), ...text.alignStart, marginBottom: rh(8) },
  note: { ...letters('Regular', 15, '#6d6d6d'), textAlign: 'center' },
  card: {
    justifyContent: 'space-between',
    height: rh(144),
    marginBottom: rh(12),
    padding: rw(12),
    borderRadius: rw(5),
    overflow: 'hidden',
    backgroundColor: AppColors.purplishBrown,
    ...generateShadow(2),
  },
  banner: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0, opacity: 0.2 },
  trainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: rw(6) },
  trainerName: letters('Regular', 11, 'white'),
  photo: { width: rw(24), height: rw(24), borderWidth: 1, borderRadius: rw(12), borderColor: 'white' },
  name: { ...letters('Bold', 20, 'white'), ...text.alignStart },
});

/**
 * Created once outside the component, so that each render passes the same object.
 */
const RIPPLE = { color: AppColors.purplishGrey };

/**
 * The banner is drawn first, at 20 percent opacity over the card's background, so the trainer and
 * the name lie on top of it. Without a trainer the name moves to the top of the card, because
 * space-between puts a lone child at the start and the banner is positioned absolutely.
 */
function ProgramCard({ program, onPress }: { program: Program; onPress: () => void }) {
  const { banner } = program.info ?? {};
  // A trainer without info still gets a row: the label is followed by an empty name, and the image
  // receives the missing profile_pic itself as its source.
  const { name, profile_pic } = program.trainer?.info ?? {};
  return (
    <TrivonaPressable
      accessibilityRole="button"
      android_ripple={RIPPLE}
      style={styles.card}
      onPress={onPress}
    >
      {banner && <ImageWithCaching withoutDefault source={Dict.Image(banner)} style={styles.banner} />}
      {program.trainer && (
        <TrivonaView style={styles.trainer}>
          <TrivonaText style={styles.trainerName}>
            {`${translate('trivona.program.name')} ${name ?? ''}`}
          </TrivonaText>
          <ImageWithCaching source={profile_pic && Dict.Image(profile_pic)} style={styles.photo} />
        </TrivonaView>
      )}
      <TrivonaText style={styles.name}>{program.name}</TrivonaText>
    </TrivonaPressable>
  );
}

/**
 * A subscription without a program gives no card. The key is the id of the subscription, so two
 * subscriptions to the same program remain separate cards.
 */
export function ProgramsList({ navigation }: { navigation: ScreenNavigation }) {
  const subs = useSelector(({ subsState }: RootState) => subsState.subs);
  // Only a missing array counts as loading. An empty one passes this line and shows the note about
  // having no subscriptions under the title.
  if (!subs) return <TrivonaText style={styles.note}>{translate('trivona.programs.loading')}</TrivonaText>;
  return (
    <TrivonaScrollView style={styles.list} showsVerticalScrollIndicator={false}>
      <TrivonaText style={styles.title}>{translate('trivona.programs.list')}</TrivonaText>
      {!subs.length && (
        <TrivonaText style={styles.note}>{translate('trivona.noSubscriptions.no')}</TrivonaText>
      )}
      {subs.map(
        ({ id, program }) =>
          program && (
            <ProgramCard
              key={id}
              program={program}
              onPress={() => navigation.navigate('ProgramDetails', { program })}
            />
          ),
      )}
    </TrivonaScrollView>
  );
}
