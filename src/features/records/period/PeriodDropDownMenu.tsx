import { useRoute } from '@react-navigation/native';
import { memo, useState } from 'react';
import { PERIODIC_TABLE, type Period } from '../../../helpers/periods';
import { services } from '../../../runtime/services';
import { setCurrentFiltrationPeriod } from '../../../store/actions/metrics';
import { PeriodicComboBox, TimeSpanPopup } from '../../../widgets/tracking';
import { useSharedPeriod } from './useSharedPeriod';

/** The periods to choose from, with their names in the analytics. */
const DAYS: Partial<Record<Period, string>> = {
  [PERIODIC_TABLE.DAILY]: '1 Day',
  [PERIODIC_TABLE.WEEKLY]: '7 Days',
  [PERIODIC_TABLE.MONTHLY]: '30 Days',
  [PERIODIC_TABLE.MONTHLY_3]: '90 Days',
  [PERIODIC_TABLE.MONTHLY_6]: '180 Days',
};
const PERIODS = Object.keys(DAYS) as Period[];

interface PeriodDropDownMenuProps {
  /** Shown until the user has chosen one. */
  defaultPeriod?: Period;
  /** The choices, in this order. */
  periods?: readonly Period[];
  onPeriodChange?: (period: Period) => void;
}

/** Chooses the period of all performance screens, which then load again. */
export const PeriodDropDownMenu = memo((props: PeriodDropDownMenuProps) => {
  const { defaultPeriod, periods = PERIODS, onPeriodChange } = props;
  const period = useSharedPeriod(defaultPeriod);
  const [isOpen, setOpen] = useState(false);
  const { name: screen } = useRoute();

  function choose(next: Period): void {
    setCurrentFiltrationPeriod(next);
    onPeriodChange?.(next);
    if (DAYS[next]) services.FacebookManager.event('Daterangelookback', { datatype: DAYS[next], screen });
    setOpen(false);
  }

  return (
    <>
      <PeriodicComboBox period={period} onPress={() => setOpen(true)} />
      <TimeSpanPopup
        periods={periods}
        selected={period}
        timeSpanVisible={isOpen}
        toggleTimeSpan={() => setOpen(false)}
        onSelect={choose}
      />
    </>
  );
});
