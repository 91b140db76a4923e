import { StyleSheet } from 'react-native';
import type { RecordedExercise } from '../../../api/records';
import { counted, translate } from '../../../i18n';
import type { Routes, ScreenProps } from '../../../runtime/routes';
import {
  COLORS,
  letters,
  NewResponsive,
  Shade,
  TrivonaFlatList,
  TrivonaLoading,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { MusclesPicker, muscleText } from '../../../widgets/bodyMap';
import { NotLoaded } from '../../../widgets/placeholders';
import { BusyScreen, TopHeader } from '../../../widgets/screen';
import { PeriodDropDownMenu } from '../period/PeriodDropDownMenu';
import { EmptyRecordedWorkout } from './EmptyRecordedWorkout';
import { RecordedWorkout } from './RecordedWorkout';
import { useMuscleDetails } from './useMuscleDetails';

const { rh, rw } = NewResponsive;

const NAME_HEIGHT = 2 * rh(25);
/** At least 274: the figure doesn't shrink on low screens. */
const MAP_HEIGHT = Math.max(rh(281), 274);
const SHADE = ['#ffffff', COLORS.gray.g200] as const;

const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  map: { height: MAP_HEIGHT },
  shade: { position: 'absolute', inset: 0 },
  header: { position: 'absolute', top: 0, start: 0, end: 0, paddingHorizontal: 16 },
  nameRow: { alignItems: 'center', height: NAME_HEIGHT, marginTop: -NAME_HEIGHT / 2 },
  name: {
    height: NAME_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: rw(24),
    borderRadius: NAME_HEIGHT / 2,
    backgroundColor: COLORS.primary.jetBlack,
  },
  nameText: { ...letters('Bold', 16, 'white'), textTransform: 'capitalize' },
  content: { flex: 1 },
  list: { paddingHorizontal: rw(16), paddingVertical: rh(16) },
  note: { ...letters('Regular', 14, COLORS.gray.g600), textAlign: 'center', marginBottom: rh(16) },
  blurred: { filter: 'blur(5px)' },
  labelRow: { flexDirection: 'row', alignItems: 'center', gap: rw(8), marginBottom: rh(16) },
  label: { ...letters('Bold', 16, COLORS.gray.g900), textAlign: 'left' },
  count: { paddingHorizontal: rw(10), borderRadius: rw(12), backgroundColor: COLORS.orange.o50 },
  countText: letters('SemiBold', 13, COLORS.orange.o700),
  gap: { height: rh(24) },
});

const Gap = () => <TrivonaView style={styles.gap} />;
const keyOf = ({ element_id }: RecordedExercise) => String(element_id);
const renderItem = ({ item }: { item: RecordedExercise }) => <RecordedWorkout recordedWorkout={item} />;

/** One muscle, and the exercises that the user has logged for it. */
export function MuscleDetails({ navigation, route }: ScreenProps<'MuscleDetails'>) {
  const { muscleName, musclePosition, ...muscle }: Partial<Routes['MuscleDetails']> = route.params ?? {};
  const { recorded, state, retry, disabledMuscles } = useMuscleDetails(muscle);
  const isEmpty = state === 'loaded' && recorded.length === 0;
  return (
    <BusyScreen
      withHeader={false}
      disablePadding
      fluidHeader
      useScrollView={false}
      active={state === 'loading'}
      style={styles.screen}
    >
      <TrivonaView style={styles.map}>
        <Shade colors={SHADE} style={styles.shade} />
        <MusclesPicker
          disabled
          hideFooter
          position={musclePosition}
          defaultScale={0.52}
          disabledMuscles={disabledMuscles}
        />
        <TopHeader
          navigation={navigation}
          headerStyle={styles.header}
          headerLeftSide={<PeriodDropDownMenu />}
        />
      </TrivonaView>
      <TrivonaView style={styles.nameRow}>
        {muscleName && (
          <TrivonaView style={styles.name}>
            <TrivonaText accessibilityRole="header" style={styles.nameText}>
              {muscleText(muscleName)}
            </TrivonaText>
          </TrivonaView>
        )}
      </TrivonaView>
      <TrivonaView style={styles.content}>
        <TrivonaFlatList
          removeClippedSubviews
          data={recorded}
          keyExtractor={keyOf}
          renderItem={renderItem}
          ItemSeparatorComponent={Gap}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <>
              <TrivonaText aria-hidden={isEmpty} style={[styles.note, isEmpty && styles.blurred]}>
                {translate('muscle.details.note', true)}
              </TrivonaText>
              {recorded.length > 0 && (
                <TrivonaView style={styles.labelRow}>
                  <TrivonaText accessibilityRole="header" style={styles.label}>
                    {translate('muscle.details.workout.list.label', true)}
                  </TrivonaText>
                  <TrivonaView style={styles.count}>
                    <TrivonaText style={styles.countText}>{counted(recorded.length, 'exercise')}</TrivonaText>
                  </TrivonaView>
                </TrivonaView>
              )}
              {state === 'slow' && <TrivonaLoading size="large" color={COLORS.primary.orange} />}
              {state === 'failed' && <NotLoaded onRetry={retry} />}
            </>
          }
        />
        {isEmpty && <EmptyRecordedWorkout />}
      </TrivonaView>
    </BusyScreen>
  );
}
