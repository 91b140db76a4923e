import { useEffect, useState } from 'react';
import { translate } from '../../i18n';
import { AppColors, Responsive } from '../../ui';
import { RealProgressCircle } from '../../ui/components';

const STEP_MS = 600;
const REACHES_90_MS = 9 * STEP_MS;

/** What is added at each percentage from 90 on, and after which share of the remaining time. */
const LAST_STEPS: Record<number, { by: number; share: number }> = {
  90: { by: 5, share: 1.5 / 11.5 },
  95: { by: 3, share: 2.5 / 11.5 },
  98: { by: 1, share: 2.5 / 11.5 },
  99: { by: 1, share: 4 / 11.5 },
};

const circle = { size: Responsive.rw(68), thickness: 6, color: AppColors.pumpkinOrange };

export interface PercentageLoaderProps {
  /** How long the work is expected to take, in milliseconds. */
  time: number;
  /** Keeps the loader at 0 %. Read only once. */
  start?: boolean;
}

/** Creeps towards 100 % while something of roughly known length runs. */
export function PercentageLoader({ time, start }: PercentageLoaderProps) {
  const [remaining] = useState(Math.max(time - REACHES_90_MS, 0));
  const [isHeld] = useState(start);
  const [percentage, setPercentage] = useState(0);
  useEffect(() => {
    if (isHeld || percentage >= 100) return undefined;
    const { by, wait } =
      percentage < 90
        ? { by: 10, wait: STEP_MS }
        : { by: LAST_STEPS[percentage].by, wait: remaining * LAST_STEPS[percentage].share };
    const timer = setTimeout(() => setPercentage(percentage + by), wait);
    return () => clearTimeout(timer);
  }, [percentage, remaining, isHeld]);
  return (
    <RealProgressCircle
      label={translate('screen.loading')}
      percentage={percentage}
      showsText
      style={circle}
    />
  );
}
