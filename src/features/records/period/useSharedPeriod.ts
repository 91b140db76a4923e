import { useSelector } from 'react-redux';
import { PERIODIC_TABLE, type Period } from '../../../helpers/periods';
import type { RootState } from '../../../store/types';

/** The period that all performance pages look at. Who has chosen none yet sees the last 30 days. */
export const useSharedPeriod = (defaultPeriod: Period = PERIODIC_TABLE.MONTHLY): Period =>
  useSelector(({ metricsState }: RootState) => metricsState.currentFiltrationPeriod as Period) ||
  defaultPeriod;
