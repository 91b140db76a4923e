/*
 * Shows the praise for a finished level with two cards, which open sheets for picking the current
 * weight and body fat. Picks go straight into the state of `useBodyChange`, so the gauges, the
 * value above them and the final save work on the same numbers. A single `sheet` state decides
 * what lies over the page, so two sheets can't be open together. Nothing is sent until the button
 * at the foot is pressed, which saves the changes and moves on to the tabs.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isValidUpdate } from '../../../helpers/isValidUpdate';
import { getParam } from '../../../helpers/routeParams';
import { getIndianNumber, percent, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { refresh } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import {
  ActionBtn,
  AppColors,
  ContentModalOvelay,
  DirectedText,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { Covered } from '../../../ui/windows/Covered';
import { UpdateUserBlockerPop } from '../../../widgets/body';
import { resetTo } from '../../../widgets/screen/resetTo';
import { FatStrip } from './FatStrip';
import { fatScaleOf } from './fatScale';
import { useBodyChange } from './useBodyChange';
import { WeightRuler } from './WeightRuler';

const { rh, rw } = Responsive;

/**
 * Shared by the value's box and the triangle under it, which must match to look like one shape.
 */
const GROUND = '#95a1c1';

/**
 * `away` hides the foot by opacity, so it keeps its height and the page doesn't shift when a sheet
 * opens. `triangle` has no size of its own: of its three borders only the top one is coloured,
 * which leaves a tip that points down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { flexGrow: 1, alignItems: 'center', paddingHorizontal: rw(20), paddingVertical: rh(20) },
  clap: { width: 120, height: 120 },
  headline: { ...letters('Bold', 30, AppColors.pumpkinOrange), textAlign: 'center' },
  line: { ...letters('SemiBold', 18, AppColors.primaryJetBlack), textAlign: 'center' },
  program: { ...letters('Bold', 20, AppColors.primaryJetBlack), textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8), marginBottom: rh(20) },
  arm: { width: 40, height: 40 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: rw(12),
    minHeight: 72,
    marginBottom: rh(12),
    padding: rw(14),
    borderRadius: rw(12),
    backgroundColor: '#f6f6f6',
  },
  texts: { flex: 1 },
  title: { ...letters('Bold', 16, AppColors.primaryJetBlack), textAlign: 'left' },
  hint: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'left' },
  edit: { width: 28, height: 28, opacity: 0.44 },
  foot: { paddingHorizontal: rw(20), paddingTop: rh(8) },
  away: { opacity: 0 },
  button: { minHeight: 50, borderRadius: rw(8), backgroundColor: AppColors.pumpkinOrange },
  picker: { paddingVertical: rh(16) },
  value: {
    alignSelf: 'center',
    paddingVertical: 6,
    paddingHorizontal: 18,
    borderRadius: 8,
    backgroundColor: GROUND,
  },
  valueText: { ...letters('Bold', 20, 'white'), textAlign: 'center' },
  triangle: {
    alignSelf: 'center',
    borderTopWidth: 8,
    borderStartWidth: 8,
    borderEndWidth: 8,
    borderTopColor: GROUND,
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
  },
});

interface CardProps {
  title: string;
  hint: string;
  onEdit: () => void;
}

/**
 * The whole card is the button and the edit picture has no handler of its own. Title and hint lie
 * inside it, so a screen reader gets them as the button's name.
 */
const Card = ({ title, hint, onEdit }: CardProps) => (
  <TrivonaPressable accessibilityRole="button" style={styles.card} onPress={onEdit}>
    <TrivonaView style={styles.texts}>
      <TrivonaText style={styles.title}>{title}</TrivonaText>
      <TrivonaText style={styles.hint}>{hint}</TrivonaText>
    </TrivonaView>
    <TrivonaImage source={IMAGES.editButton} style={styles.edit} />
  </TrivonaPressable>
);

/**
 * The frame of both gauges: the picked value, with a tip pointing down at the middle of the gauge.
 * `value` comes from the screen's state, so it follows each `onChange` of the gauge in `children`.
 */
const Picker = ({ value, children }: { value: string; children: ReactNode }) => (
  <TrivonaView style={styles.picker}>
    <TrivonaView style={styles.value}>
      <DirectedText style={styles.valueText}>{value}</DirectedText>
    </TrivonaView>
    <TrivonaView style={styles.triangle} />
    {children}
  </TrivonaView>
);

/** After a level of the program: praise, and the question how the body has changed. */
export function UserProgress(props: ScreenProps<'UserProgress'>) {
  const { top, bottom } = useSafeAreaInsets();
  // Read once, when the screen opens. Without the parameter, a translated default text takes its
  // place; the same holds for `program`.
  const [level] = useState(() => getParam(props, 'level', translate('levelEnd.level')));
  const [program] = useState(() => getParam(props, 'program', translate('levelEnd.program')));
  const body = useBodyChange();
  // Kept for the life of the screen, because `fatOffset` only has a meaning on the scale it was
  // measured on: 300 points are 17 percent for men, but 24 on the other scale.
  const [scale] = useState(() => fatScaleOf(State.getUserInfo().gender));
  // Held here so that it outlives the strip in the sheet. The percentage couldn't restore the
  // exact place, since it is rounded down: on the men's scale, offsets 150 and 170 both give 12.
  const fatOffset = useRef<number>(undefined);
  // Undefined means that no sheet is open. 'tooEarly' takes the place of 'weight' when
  // `isValidUpdate` refuses; body fat has no such check.
  const [sheet, setSheet] = useState<'weight' | 'fat' | 'tooEarly'>();
  const close = () => setSheet(undefined);
  // Runs after the first render, when `useBodyChange` has already taken its starting values, so
  // the refresh doesn't alter what `save` compares with. `void` matters: React would take a
  // returned promise for a cleanup function.
  useEffect(() => void root.dispatch(refresh()), []);

  // Doesn't wait for the request, so the user moves on at once, also when nothing was changed. The
  // stack is then just 'Tabbed', so going back doesn't lead here again.
  function save(): void {
    body.save();
    resetTo(props.navigation, 'Tabbed');
  }

  // Used for the card's hint with `body.last.weight`, which stays as it was, and for the sheet
  // with `body.weight`, which follows the ruler.
  const kilograms = (value: number) => `${getIndianNumber(value)} ${translate('levelEnd.kilograms')}`;
  // The label of the button in both sheets. That button only closes the sheet, as `onClose` does:
  // the pick is in `body` by then, and is sent by the button at the foot.
  const ok = translate('levelEnd.save');
  return (
    <TrivonaView style={[styles.page, { paddingTop: top, paddingBottom: bottom + rh(12) }]}>
      <Covered isCovered={sheet !== undefined} style={styles.page}>
        <TrivonaScrollView contentContainerStyle={styles.content}>
          <TrivonaImage source={IMAGES.clap} style={styles.clap} />
          <TrivonaText accessibilityRole="header" style={styles.headline}>
            {translate('levelEnd.praise')}
          </TrivonaText>
          <TrivonaText style={styles.line}>
            {`${translate('levelEnd.finished', true)} ${level} ${translate('levelEnd.ofProgram')}`}
          </TrivonaText>
          <TrivonaText style={styles.program}>{program}</TrivonaText>
          <TrivonaView style={styles.row}>
            <TrivonaImage source={IMAGES.arm} style={styles.arm} />
            <TrivonaText style={styles.line}>{translate('levelEnd.successfully')}</TrivonaText>
          </TrivonaView>
          <Card
            title={translate('levelEnd.weight.question')}
            hint={`${translate('levelEnd.weight.last')} ${kilograms(body.last.weight)}`}
            onEdit={() => setSheet(isValidUpdate() ? 'weight' : 'tooEarly')}
          />
          <Card
            title={translate('levelEnd.fat.question')}
            hint={translate('levelEnd.fat.hint')}
            onEdit={() => setSheet('fat')}
          />
        </TrivonaScrollView>
        <TrivonaView style={[styles.foot, sheet && styles.away]}>
          <ActionBtn text={translate('levelEnd.continue')} style={styles.button} onPress={save} />
        </TrivonaView>
      </Covered>
      <ContentModalOvelay
        show={sheet === 'weight'}
        model={{ title: translate('levelEnd.weight.title'), ok }}
        onClose={close}
        onOk={close}
      >
        {() => (
          <Picker value={kilograms(body.weight)}>
            <WeightRuler weight={body.weight} onChange={body.setWeight} />
          </Picker>
        )}
      </ContentModalOvelay>
      <ContentModalOvelay
        show={sheet === 'fat'}
        model={{ title: translate('levelEnd.fat.title'), ok }}
        onClose={close}
        onOk={close}
      >
        {() => (
          <Picker value={percent(body.fat)}>
            <FatStrip
              label={translate('levelEnd.fat.title')}
              scale={scale}
              fat={body.fat}
              lastOffset={fatOffset}
              onChange={body.setFat}
            />
          </Picker>
        )}
      </ContentModalOvelay>
      <UpdateUserBlockerPop displayPop={sheet === 'tooEarly'} setDisplayPop={close} />
    </TrivonaView>
  );
}
