import type { StepModel } from '../../../helpers/plan/models';
import { translate } from '../../../i18n';
import { SVG } from '../../../ui/assets/SVG';
import { RoundButton } from '../frame/RoundButton';
import { usePlayerObject } from '../PlayerContext';
import { onChangeWorkoutBtnClick } from './toggles';

interface SwapButtonProps {
  /** The exercise to swap. */
  model: StepModel;
}

/** Offers the alternatives of an exercise that has any. */
export function SwapButton({ model }: SwapButtonProps) {
  const player = usePlayerObject();
  if (!model.element?.replaces?.length) return null;
  return (
    <RoundButton
      icon={SVG.RefreshIconSVG}
      label={translate('workout.preview.swap', true)}
      onPress={() => onChangeWorkoutBtnClick(player)}
    />
  );
}
