/*
 * Shows the supplements of one plan entry in two sections, mandatory and optional, with a popup
 * for the one that was pressed. The entry comes with the route and is split by
 * `useGetSupplements`; each row hands its supplement to `show`, which stores it and thereby opens
 * the popup. Closing clears that same state. The guide card at the end leaves for the Browser page
 * instead.
 */
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ExerciseItem, MealItem } from '../../../api/records';
import { type TextKey, translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store';
import {
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  TypedModal,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { MODALS_TYPES } from '../../../ui/assets/modals';
import { Screen } from '../../../widgets/screen';
import { Element } from '../../../widgets/workouts/Element';
import { InformationGuide } from './InformationGuide';
import { SupplementItem } from './SupplementItem';
import { type SupplementRow, useGetSupplements } from './useGetSupplements';

const { calcHeightFromPercentage, rh, scwidth } = Responsive;
const text = typography();

/**
 * A percentage used twice: for the modal's `maxHeight` and for the height of the view inside it.
 * Keep both on this constant, or the content no longer fits its frame.
 */
const POPUP_HEIGHT = 60;

/**
 * The picture fills the screen's width and keeps the ratio 430 to 229, so a screen 860 wide gives
 * it a height of 458.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  picture: { width: scwidth, height: (scwidth * 229) / 430 },
  section: { paddingTop: rh(20), paddingHorizontal: 16 },
  title: { ...letters('Bold', 18, '#383838'), ...text.alignStart },
  description: { ...letters('Regular', 14, '#666666'), ...text.alignStart, marginBottom: rh(16) },
  rule: { height: 1, marginHorizontal: 16, backgroundColor: '#e7e7e7' },
  guide: { padding: 16 },
  popup: { height: calcHeightFromPercentage(POPUP_HEIGHT) },
});

interface SectionProps {
  /**
   * Selects the title through `TITLES` and is also built into the key of the description, so a new
   * name needs both texts.
   */
  name: 'mandatory' | 'optionals';
  rows: SupplementRow[];
  /**
   * Gets the supplement alone, without the time of day that its row carries.
   */
  onPress: (supplement: MealItem) => void;
}

/**
 * Typed as a full record, so a section name without a title does not compile.
 */
const TITLES: Record<SectionProps['name'], TextKey> = {
  mandatory: 'supplements.mandatory.title',
  optionals: 'supplements.optionals.title',
};

/**
 * Title and description are drawn even when there are no rows. The last row is told so, because it
 * must not draw a line to a next one.
 */
const Section = ({ name, rows, onPress }: SectionProps) => (
  <TrivonaView style={styles.section}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate(TITLES[name])}
    </TrivonaText>
    <TrivonaText style={styles.description}>{translate(`supplements.${name}.desc`, true)}</TrivonaText>
    {rows.map((row, position) => (
      <SupplementItem
        // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place, and one may be taken twice a day
        key={position}
        {...row}
        isLast={position === rows.length - 1}
        onPress={() => onPress(row.supplement)}
      />
    ))}
  </TrivonaView>
);

/** The supplements of the plan in the order of the day. They are the same every day. */
export const Supplement = memo(({ navigation, route }: ScreenProps<'Supplement'>) => {
  // The page may be opened without params; `entry` is then undefined and both sections come out
  // empty.
  const { entry, payload, sub } = route.params ?? {};
  const { mandatory, optionals } = useGetSupplements(entry);
  // One state for two questions: whether the popup is open and what it shows. Undefined means
  // closed, so the two cannot disagree.
  const [shown, setShown] = useState<MealItem>();
  // Reports every press as an event, also when the same supplement is opened again.
  const show = (supplement: MealItem) => {
    services.FacebookManager.event('CheckSupplement', { type: 'item' });
    setShown(supplement);
  };
  // The address is looked up at the press, so it follows the start-up data and reading direction
  // of that moment. Right-to-left readers get `suplfaqurlar`, the others `suplfaqurlen`.
  const openGuide = () => {
    services.FacebookManager.event('supplementhelp');
    const url = State.getStartUpProperty(direction.isRightToLeft() ? 'suplfaqurlar' : 'suplfaqurlen') || '';
    navigation.navigate('Browser', { url });
  };
  // `Element` is mounted only while a supplement is shown, so each opening starts with a fresh
  // viewer. `payload` and `sub` are passed on to it untouched.
  return (
    <Screen
      navigation={navigation}
      title={translate('supplement.card.title')}
      withSupport
      fluidHeader
      disablePadding
      style={styles.screen}
    >
      <TrivonaImage source={IMAGES.supplementHeader} style={styles.picture} />
      <Section name="mandatory" rows={mandatory} onPress={show} />
      <TrivonaView style={styles.rule} />
      <Section name="optionals" rows={optionals} onPress={show} />
      <TrivonaView style={styles.guide}>
        <InformationGuide faq={openGuide} />
      </TrivonaView>
      <TypedModal
        type={MODALS_TYPES.POPUP}
        show={Boolean(shown)}
        label={translate('supplement.card.title')}
        withCorner
        disabledScrollView
        maxHeight={`${POPUP_HEIGHT}%`}
        togglePopup={() => setShown(undefined)}
      >
        <TrivonaView style={styles.popup}>
          {shown && (
            <Element
              params={{ type: 'single', item: shown as ExerciseItem, payload, sub, showPreview: true }}
            />
          )}
        </TrivonaView>
      </TypedModal>
    </Screen>
  );
});
