/*
 * Lists the stored values of one body size and lets the user add another. The measure comes from
 * the route; `useMetricHistory` supplies its entries and the `add` function, and calls back when a
 * value has been saved, which raises the success message. The button opens the stepper popup,
 * whose choice closes the popup and goes to `add`. An empty history gets a hint instead of a list,
 * but not before loading has finished.
 */
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { SCREEN_IDS } from '../../../api/metricIds';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { lastSize } from '../../../services/body';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { Separator } from '../../../widgets/basics';
import { Screen } from '../../../widgets/screen';
import { GoalChangePopup, MetricRecord, Widget } from '../../../widgets/tracking';
import { UpdateButton } from '../expanded/UpdateButton';
import { useMetricHistory } from './useMetricHistory';

const { rh, rw } = Responsive;

/** Where the stepper begins without an earlier value. */
const START = 15;

/**
 * Texts that don't depend on the measure; its own are looked up by its id below.
 */
const TEXTS = METRIC_CONFIGS[SCREEN_IDS.METRIC_HISTORY];

const styles = StyleSheet.create({
  page: { flex: 1 },
  screen: { backgroundColor: '#f3f3f3' },
  /** Room for the button. */
  content: { paddingTop: rh(12), paddingBottom: rh(52) + 56 },
  list: { paddingHorizontal: rw(16) },
  empty: {
    ...letters('Regular', 16, AppColors.dimGray),
    marginTop: rh(160),
    marginHorizontal: rw(32),
    textAlign: 'center',
  },
  bold: letters('Bold', 16, AppColors.primaryJetBlack),
});

/** All values of one body measure, and a button to add one. */
export function MetricHistory({ navigation, route }: ScreenProps<'MetricHistory'>) {
  const { metricId } = route.params;
  const { title, gran, granShort, updateValueText, SVGIcon, themeColor } = METRIC_CONFIGS[metricId];
  // Without a busy state in the store the destructuring falls back to an empty object, which gives
  // false.
  const isBusy = useSelector(({ appState }: RootState) => {
    const { isBusy: isLoading, reason } = appState.isGoalTrackingBusy ?? {};
    // Only loads of this measure count.
    return Boolean(isLoading && reason?.includes(metricId));
  });
  // Has to go back to false when the message has finished, or the next save would set true over
  // true and change nothing.
  const [isSaved, setSaved] = useState(false);
  // Set by the button after `checkForNetwork`, so a failed network check keeps the popup shut.
  const [isAdding, setAdding] = useState(false);
  // The popup starts from `entries[0]`, the newest value, then from `lastSize`, then from `START`.
  // `||` also skips a 0 and the NaN of an empty list: with no entries and no last size it starts
  // at 15.
  const { isLoaded, entries, add } = useMetricHistory(metricId, () => setSaved(true));
  return (
    <TrivonaView style={styles.page}>
      <Screen
        fluidHeader
        navigation={navigation}
        title={translate(title)}
        style={styles.screen}
        contentContainerStyle={styles.content}
        active={isBusy}
        success={isSaved}
        messageText={translate(TEXTS.successText)}
        onSuccessFinish={() => setSaved(false)}
      >
        {entries.length > 0 && (
          <Widget style={styles.list}>
            {entries.map(({ value, date }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two may be of the same time
              <Fragment key={place}>
                {place > 0 && <Separator />}
                <MetricRecord value={Number(value)} gran={translate(gran)} date={date} />
              </Fragment>
            ))}
          </Widget>
        )}
        {isLoaded && !entries.length && (
          <TrivonaText style={styles.empty}>
            {translate(TEXTS.pressOnButton)}
            <TrivonaText style={styles.bold}> {translate(TEXTS.updateTheInfo)}</TrivonaText>{' '}
            {translate(TEXTS.toAddMoreMeasures)}
          </TrivonaText>
        )}
      </Screen>
      <UpdateButton onPress={() => State.checkForNetwork() && setAdding(true)} />
      <GoalChangePopup
        isFractional
        goalChangeVisible={isAdding}
        toggleGoalChange={() => setAdding(false)}
        SVGIcon={SVG[SVGIcon]}
        themeColor={themeColor}
        metricTargetText={translate(updateValueText)}
        userValue={Number(entries[0]?.value) || lastSize(metricId) || START}
        fractionStep={0.1}
        gran={translate(granShort)}
        buttonText={translate(updateValueText)}
        onSelect={(value) => {
          // Closed first, without waiting for the save; the outcome shows through `entries` and
          // the callback above.
          setAdding(false);
          void add(value);
        }}
      />
    </TrivonaView>
  );
}
