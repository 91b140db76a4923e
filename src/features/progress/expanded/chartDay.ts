import { shownDate } from '../../../helpers/shownDate';

/** The service names a chart's days in English, "Jan 5", without their year. */
const DAY = /^[A-Z][a-z]{2} \d{1,2}$/;
/** It has every day. */
const LEAP_YEAR = 2024;

/** A chart's label as its reader writes it. */
export const chartDay = (label: string): string =>
  DAY.test(label) ? shownDate(new Date(`${label} ${LEAP_YEAR}`), 'D MMM') : label;
