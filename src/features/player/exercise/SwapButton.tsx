import type { StepModel } from '../../../helpers/plan/models';
import { translate } from '../../../i18n';
import { SVG } from '../../../ui/assets/SVG';
import { RoundButton } from '../frame/RoundButton';
import { usePlayerObject } from '../PlayerContext';
import { onChangeWorkoutBtnClick } from './toggles';

interface SwapButtonProps {
  model: StepModel;
}

/** Hidden if the exercise has no alternatives. */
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
