import type { TaskProps } from './Task';

export interface StepsProps extends Pick<TaskProps, 'hasCheckIcon' | 'style' | 'containerStyle'> {
  onPress: () => void;
  onPressEnableSteps: () => void;
}

/** Not built yet: its place under the free users' lists is kept. */
export const Steps = (_inputs: StepsProps) => null;
