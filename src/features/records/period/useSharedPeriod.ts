import { useSelector } from 'react-redux';
import { PERIODIC_TABLE, type Period } from '../../../helpers/periods';
import type { RootState } from '../../../store/types';

/** The period of all performance screens: by default the last 30 days, until the user chooses another. */
export const useSharedPeriod = (defaultPeriod: Period = PERIODIC_TABLE.MONTHLY): Period =>
  useSelector(({ metricsState }: RootState) => metricsState.currentFiltrationPeriod as Period) ||
  defaultPeriod;
