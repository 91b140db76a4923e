import type { StepModel } from '../../../helpers/plan/models';
import { ImageWithCaching } from '../../../ui';
import { usePlayer } from '../PlayerContext';

interface TrainerPictureProps {
  /** The exercise that shows. */
  model: StepModel;
  size: number;
}

/** The trainer of the program. */
export function TrainerPicture({ size }: TrainerPictureProps) {
  const picture = usePlayer(({ sub }) => sub.program?.trainer?.info?.profile_pic);
  return <ImageWithCaching source={picture} style={{ width: size, height: size, borderRadius: size / 2 }} />;
}
