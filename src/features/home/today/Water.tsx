import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { calcProgress } from '../../../helpers/water';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { COLORS, letters, TrivonaText } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { Task } from './Task';
import { WaterModal } from './water/WaterModal';
import { drunkToday, waterGoal } from './water/waterLog';

const styles = StyleSheet.create({ goal: letters('Regular', 12, COLORS.text.t500) });

/** The day's water, and the way to log it. */
export function Water() {
  // Each day begins without water.
  useCalendarDay();
  const drunk = useSelector(drunkToday);
  const goal = useSelector(waterGoal);
  const [isOpen, setOpen] = useState(false);
  const toggle = () => setOpen((isShown) => !isShown);
  const open = () => {
    toggle();
    services.FacebookManager.event('initiatelogwater');
  };
  return (
    <>
      <Task
        type="Water"
        title={translate('Waterneed.text')}
        TitleIconSVG={SVG.OverViewWaterSVG}
        mainText={
          <>
            {drunk}
            <TrivonaText
              style={styles.goal}
            >{` /${goal} ${translate('water.logging.modal.ml')}`}</TrivonaText>
          </>
        }
        progressType="circle"
        circleProgress={calcProgress(drunk, goal)}
        hideProgressBar
        actionText={translate('water.banner.add.btn')}
        ActionPrefixSVG={SVG.AddRoundSVG}
        onPress={open}
        action={open}
        isCompleted={drunk >= goal}
        disableWhenComplete
      />
      <WaterModal show={isOpen} togglePopup={toggle} drunk={drunk} goal={goal} />
    </>
  );
}
