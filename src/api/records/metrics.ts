import type { ExerciseElement } from './program';

/** How far a metric has moved over a period; weight that was lost is negative. */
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

/** Days as the metrics service addresses them: by their number in their own year, from 1. */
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

/** One logged performance as the service's summaries tell it: a set's values under other names. */
export interface PerformanceRecord {
  set_type?: string;
  /** Kilograms. */
  weight?: number;
  /** Repetitions, or seconds. */
  rep_count?: number;
  /** Of the year; 1 January is 2. */
  day?: number;
}

/** An exercise logged for a muscle, with its latest performance. */
export interface RecordedExercise extends PerformanceRecord {
  element_id: number;
  element?: ExerciseElement;
}

/** Logged sets by exercise. */
export type SetLogs = Record<string, SetRecord[]>;
