import type { ExerciseElement } from './program';

/** The change of a metric over a period; lost weight is negative. */
export interface MetricProgress {
  data?: number;
}

export interface MetricValue {
  value: number;
  unit?: string;
  date?: string;
}

export interface ChartData {
  labels: string[];
  values: number[];
}

/** A range of days as the metrics service expects it: each day by its number in the year, from 1. */
export interface DayRangeTexts {
  fromDayNumber: number;
  toDayNumber: number;
  fromYear: string;
  toYear: string;
}

/** One logged set of an exercise. */
export interface SetRecord {
  /** User, membership, week, day, exercise and section, each followed by "-", then YYMMDD and the set's number. */
  signature: string;
  set_number?: number;
  set_type?: string;
  /** Repetitions as text, a duration as a number of seconds. */
  set_count?: string | number;
  /** Kilograms as text; null where no weight belongs to the set. */
  set_weight?: string | null;
  element_id?: number;
  createdAt?: string;
  /** Present on a set that was not sent yet. */
  new?: boolean;
}

/** A logged set in the service's summaries, which use other names than `SetRecord`. */
export interface PerformanceRecord {
  set_type?: string;
  /** Kilograms. */
  weight?: number;
  /** Repetitions, or seconds. */
  rep_count?: number;
  /** Day of the year, where 1 January is 2. */
  day?: number;
}

/** An exercise logged for a muscle, with its latest performance. */
export interface RecordedExercise extends PerformanceRecord {
  element_id: number;
  element?: ExerciseElement;
}

/** Logged sets by the id of their exercise. */
export type SetLogs = Record<string, SetRecord[]>;
