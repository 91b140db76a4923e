/*
 * Shows how much water was drunk today against the goal, as a ring and as text, and opens a popup
 * for logging more. The amounts come from the water log, and this component holds only whether the
 * popup is open. Once the goal is reached the link disappears, but a press on the card still opens
 * the popup.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { calcProgress } from '../../../helpers/water';
import { shownNumber, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { COLORS, letters, TrivonaText } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { useLater } from '../../../widgets/useLater';
import { Task } from './Task';
import { useToday } from './useToday';
import { drunkToday, waterGoal } from './water/waterLog';

const styles = StyleSheet.create({ goal: letters('Regular', 12, COLORS.text.t500) });

/**
 * Imported on demand, so the popup's code isn't needed to draw the card. It stands outside the
 * component to remain the same function on each render.
 */
const loadModal = async () => (await import('./water/WaterModal')).WaterModal;

export function Water() {
  const drunk = useToday(drunkToday);
  const goal = useSelector(waterGoal);
  const WaterModal = useLater(loadModal);
  // Kept apart from the loading: a press before the popup has arrived is remembered, and the popup
  // then appears open.
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    // Not a toggle, so that a double tap doesn't close it again.
    setOpen(true);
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
            {shownNumber(drunk)}
            <TrivonaText
              style={styles.goal}
            >{` ${translate('count.of')} ${shownNumber(goal)} ${translate('water.logging.modal.ml')}`}</TrivonaText>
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
      />
      {WaterModal && (
        <WaterModal show={isOpen} togglePopup={() => setOpen(false)} drunk={drunk} goal={goal} />
      )}
    </>
  );
}
