import { type RefObject, useState } from 'react';
import { METRIC_IDS, type ProfileMeasure } from '../../api/metricIds';
import { isValidUpdate } from '../../helpers/isValidUpdate';
import { isValidWeight } from '../../helpers/isValidWeight';
import { roundIfNeeded } from '../../helpers/numbers';
import { withUnit } from '../../helpers/withUnit';
import { translate } from '../../i18n';
import { METRIC_CONFIGS } from '../../services/metrics/catalogue';
import { State } from '../../store/state';
import { SVG } from '../../ui/assets';
import { GoalChangePopup } from '../tracking';
import { UpdateUserBlockerPop } from './UpdateUserBlockerPop';

interface BodyValuePopupProps {
  id: ProfileMeasure;
  isOpen: boolean;
  /** The present value, if it isn't the stored one. */
  known?: number;
  /** Keeps the stepper's value while the popup is closed. */
  step?: RefObject<number>;
  /** The value is being sent to the service. */
  isBusy?: boolean;
  /** Only shown to users in a running challenge. */
  hint?: string;
  onClose: () => void;
  /** Called with the stepper's number, not yet rounded: see `logBody`. */
  onSelect: (value: number) => void;
}

function ValuePopup({ id, isBusy, hint, step, onClose, onSelect, ...props }: BodyValuePopupProps) {
  const isWeight = id === METRIC_IDS.WEIGHT;
  // Checked only at the opening: a weight logged here blocks the next one for a week.
  const [isBlocked] = useState(() => isWeight && !isValidUpdate());
  const [stored] = useState(isWeight ? State.getUserWeight : State.getUserFat);
  const value = props.known ?? stored;
  if (isBlocked) return <UpdateUserBlockerPop displayPop setDisplayPop={onClose} />;
  const { SVGIcon, themeColor, min, max, ...texts } = METRIC_CONFIGS[id];
  const gran = translate(texts.gran);
  const known = 'yourCurrentWeight' in texts ? texts.yourCurrentWeight : texts.yourCurrentBodyFat;
  return (
    <GoalChangePopup
      goalChangeVisible
      isFractional
      isBusy={isBusy}
      fractionStep={0.1}
      min={min}
      max={max}
      userValue={step?.current ?? value}
      onStep={(next) => {
        if (step) step.current = next;
      }}
      gran={gran}
      SVGIcon={SVG[SVGIcon]}
      themeColor={themeColor}
      metricTargetText={translate(texts.updateValueText)}
      metricTargetSubText={`${translate(known)} ${withUnit(roundIfNeeded(value), isWeight ? gran : translate(texts.granShort))}`}
      updateWeightHintText={hint}
      buttonText={translate(texts.updateValueText)}
      checkValue_Fn={isWeight ? isValidWeight : undefined}
      errorMessage={translate('update.weight.error', true)}
      toggleGoalChange={onClose}
      onSelect={onSelect}
    />
  );
}

/** Asks for the user's weight or body fat. If a challenge doesn't take a new weight yet, the popup says so. */
export const BodyValuePopup = (props: BodyValuePopupProps) => props.isOpen && <ValuePopup {...props} />;
