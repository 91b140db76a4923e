import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { useSelector } from 'react-redux';
import type { SetRecord } from '../../api/records';
import { type TextKey, translate } from '../../i18n';
import { randomId } from '../../platform/ids';
import { services } from '../../runtime/services';
import { getUserLoggingSets, logSets } from '../../services/loggedSets';
import { updateUserInfo } from '../../store/actions';
import { setIsWorkoutLoggingToolTipOrangeDotHidden } from '../../store/globalActions';
import { root } from '../../store/root';
import type { WorkoutData } from '../../store/setSignature';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import { COLORS } from '../../ui';
import { SVG } from '../../ui/assets';
import {
  byNumber,
  formatSets,
  formatWeights,
  isLoggedOn,
  loggedEarlier,
  nameRows,
  type SetEntry,
  unsentOfDay,
} from './setEntries';
import type { Tab } from './useTabsViewHooks';

/** The two forms of the control that opens the popup. */
export const ADD_RECORDS_POPUP_TYPES = { icon: 'icon', button: 'button' } as const;

const LOGGING = '1';
const ANALYTICS = '2';
const NO_SETS: SetRecord[] = [];
const APPEARING = {
  duration: 250,
  create: { type: LayoutAnimation.Types.linear, property: LayoutAnimation.Properties.opacity },
};

const isUnfinished = ({ value }: SetEntry): boolean => !value?.isFinished;

/**
 * State of the popup for one exercise: the form, its saving, and the look of the button, which depends on the stored
 * sets.
 */
export function useAddRecordsHooks(
  onSaveRecords: () => void,
  workoutData: WorkoutData,
  type: string | undefined,
  onClose: () => void,
  onOpen: () => void,
  _gran?: string,
  from?: string,
  exercisename?: string,
) {
  const { workoutID, week, day } = workoutData;
  const stored = useSelector(
    ({ workoutsRecordsState }: RootState) => workoutsRecordsState?.logs?.[workoutID] ?? NO_SETS,
  );
  const isWorkoutLoggingToolTipOrangeDotHidden = useSelector(({ globalState }: RootState) =>
    Boolean(globalState.isWorkoutLoggingToolTipOrangeDotHidden),
  );
  const [open, setOpen] = useState(false);
  const [selectedTab, setSelectedTab] = useState(LOGGING);
  const unsent = unsentOfDay(stored, workoutData);
  const [sets, setSets] = useState(() => formatWeights(unsent, type));
  // The unsent sets that the form was filled with. The stored ones may change while it is open, because an upload runs
  // or has failed.
  const [corrected, setCorrected] = useState(unsent);
  // Not a state: a window renders its content after its parent, and the editors report in between.
  const isChanged = useRef(false);
  const [isDisabled, setIsDisabled] = useState(true);

  const earlier = loggedEarlier(stored, corrected, workoutData);
  const names = nameRows(sets.length, corrected, earlier, workoutData);
  const isOfThisDay = isLoggedOn(workoutData, stored);
  const isRecorded = unsent.length > 0;
  const addButtonTitle: TextKey = isRecorded ? 'workouts.logging.edit' : 'workouts.logging.log';
  const tabs: Tab[] = [
    { id: LOGGING, name: translate('weightLogging.tabs.logging') },
    { id: ANALYTICS, name: translate('weightLogging.tabs.analytics') },
  ];

  const note = (what: Record<string, unknown>) =>
    services.FacebookManager.event('verifiedworkoutlogging', {
      ...what,
      type,
      progid: State.getProgramId(),
      progname: State.getProgramName(),
      week,
      day,
      exersiseid: workoutID,
      exercisename,
    });

  const setIsChangedData = (flag: boolean) => {
    isChanged.current = flag;
  };

  const isDisabledCheck = () => !isChanged.current || sets.some(isUnfinished);

  function togglePopup(): void {
    if (open) {
      setSelectedTab(LOGGING);
      onClose();
      setIsChangedData(false);
    } else {
      onOpen();
      // Another device may have logged sets since: the numbers go on after them.
      void getUserLoggingSets([workoutID]);
    }
    // Not those of the last render, which may have been before midnight.
    const due = unsentOfDay(stored, workoutData);
    setSets(formatWeights(due, type));
    setCorrected(due);
    setOpen(!open);
  }

  function addSet(): void {
    const last = sets[sets.length - 1];
    // A copy, because rows must not share a value.
    setSets([...sets, { ...last, id: randomId(), value: last.value && { ...last.value } }]);
    note({ Sets: 'Addsets' });
    setIsChangedData(true);
  }

  function onDelete({ id }: SetEntry): void {
    const left = sets.filter((entry) => entry.id !== id);
    setSets(left);
    note({ Sets: 'Removesets' });
    setIsChangedData(true);
    setIsDisabled(left.some(isUnfinished));
  }

  function onSave(): void {
    const records = formatSets(sets, type, workoutData, names);
    setOpen(false);
    onClose();
    onSaveRecords();
    void logSets(workoutID, [...earlier, ...records].sort(byNumber));
    note({ Totalsets: records.length });
    if (State.getUserInfo().isHasWeightLoggingRecords !== true)
      root.dispatch(updateUserInfo({ isHasWeightLoggingRecords: true }));
    setIsChangedData(false);
  }

  function onSelectTab({ id }: Tab): void {
    try {
      if (id === ANALYTICS) {
        if (!isWorkoutLoggingToolTipOrangeDotHidden)
          root.dispatch(setIsWorkoutLoggingToolTipOrangeDotHidden(true));
        services.FacebookManager.event('statistics', { from });
      }
      LayoutAnimation.configureNext(APPEARING);
      setSelectedTab(id);
    } catch (error) {
      services.SentryManager.logError(error);
    }
  }

  return {
    open,
    togglePopup,
    sets,
    numbers: names.map(({ set_number }) => set_number),
    addSet,
    onDelete,
    onSave,
    addButtonTitle,
    buttonIcon: (fill: string) => (isRecorded ? <SVG.Edit fill={fill} /> : <SVG.DumbbellIcon fill={fill} />),
    dumbbellButtonColor: isOfThisDay ? COLORS.green.g500 : COLORS.gray.g400,
    isDisabled,
    setIsDisabled,
    isDisabledCheck,
    get isChangedData() {
      return isChanged.current;
    },
    setIsChangedData,
    tabs,
    onSelectTab,
    isAnalyticsDisplay: selectedTab === ANALYTICS,
    isWorkoutLoggingToolTipOrangeDotHidden,
  };
}
