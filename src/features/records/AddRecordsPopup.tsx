import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import type { WorkoutData } from '../../store/setSignature';
import { AppColors, COLORS, NewResponsive, TrivonaPressable, TrivonaView, TypedModal } from '../../ui';
import { MODALS_TYPES, SVG } from '../../ui/assets';
import { LoggingTab } from './LoggingTab';
import { Statistics } from './Statistics';
import { TabsViewPicker } from './TabsViewPicker';
import { ADD_RECORDS_POPUP_TYPES, useAddRecordsHooks } from './useAddRecordsHooks';

const { rh, rw } = NewResponsive;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rw(48),
    height: rw(48),
    borderRadius: rw(24),
    backgroundColor: AppColors.pumpkinOrange90,
  },
  titleBlock: { borderBottomWidth: 0, paddingBottom: rh(8) },
  subTitle: { width: rw(317) },
  closeIcon: { backgroundColor: COLORS.primary.white },
  /** Overlaps the title by a pixel, because some screens would show a gap there. */
  below: { marginTop: -1 },
  /** The same height for both tabs and any number of sets; less only where the keyboard leaves less. */
  content: { flexShrink: 1, height: rh(600), backgroundColor: COLORS.primary.white },
  tabs: { alignSelf: 'center', alignItems: 'center', width: rw(270), marginVertical: rh(6) },
  dot: {
    position: 'absolute',
    top: rw(4),
    end: rw(16),
    width: rw(8),
    height: rw(8),
    borderRadius: rw(4),
    backgroundColor: AppColors.pumpkinOrange90,
  },
});

const nothing = () => undefined;

export interface AddRecordsPopupProps {
  /** The look of the control that opens the popup, see `ADD_RECORDS_POPUP_TYPES`; "button" when missing. */
  type?: string;
  /** What is logged of the exercise, see `WEIGHT_RECORD_TYPES`. */
  setType?: string;
  workoutData: WorkoutData;
  onSaveRecords?: () => void;
  onOpen?: () => void;
  /** Called whenever the popup closes, also after a save. */
  onClose?: () => void;
  name?: string;
  des?: string;
  /** The screen that shows the control, for the analytics. */
  from?: string;
  gran?: string;
}

/** The control beside an exercise, and the popup in which its sets are logged and looked at. */
export const AddRecordsPopup = memo((props: AddRecordsPopupProps) => {
  const { setType, workoutData, name = '', des } = props;
  const logging = useAddRecordsHooks(
    props.onSaveRecords ?? nothing,
    workoutData,
    setType,
    props.onClose ?? nothing,
    props.onOpen ?? nothing,
    props.gran,
    props.from,
    name,
  );
  const { open, togglePopup, isAnalyticsDisplay } = logging;
  const isIcon = props.type === ADD_RECORDS_POPUP_TYPES.icon;
  return (
    <>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={[translate(logging.addButtonTitle), name].filter(Boolean).join(', ')}
        hitSlop={isIcon ? rw(7) : undefined}
        style={!isIcon && styles.button}
        onPress={togglePopup}
      >
        <SVG.DumbbellIcon fill={isIcon ? logging.dumbbellButtonColor : COLORS.primary.white} />
      </TrivonaPressable>
      <TypedModal
        type={MODALS_TYPES.POPUP}
        show={open}
        togglePopup={togglePopup}
        title={isAnalyticsDisplay ? name : translate('workouts.logging.log')}
        subTitle={isAnalyticsDisplay ? des : translate('weight.record.subtitle.text', true)}
        renderIcon={() => <SVG.DumbbellIcon fill={AppColors.black100} />}
        iconPlace={isAnalyticsDisplay ? 'left' : 'right'}
        withCloseIcon
        closeIconStyle={styles.closeIcon}
        disabledScrollView
        swipeDirection={null}
        titleContainerStyle={styles.titleBlock}
        subTitleStyle={styles.subTitle}
        scrollContainerStyle={styles.below}
      >
        <TrivonaView style={styles.content}>
          <TrivonaView style={styles.tabs}>
            <TabsViewPicker items={logging.tabs} activeIndex={0} onSelect={logging.onSelectTab} />
            {!logging.isWorkoutLoggingToolTipOrangeDotHidden && <TrivonaView style={styles.dot} />}
          </TrivonaView>
          {isAnalyticsDisplay ? (
            <Statistics workoutId={workoutData.workoutID} type={setType} hideUI={false} />
          ) : (
            <LoggingTab logging={logging} workoutID={workoutData.workoutID} setType={setType} />
          )}
        </TrivonaView>
      </TypedModal>
    </>
  );
});
