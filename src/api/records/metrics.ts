import type { ExerciseElement } from './program';

export interface MetricValue {
  value: number;
  unit?: string;
  date?: string;
}

export interface ChartData {
  labels: string[];
  values: number[];
}

/** One logged set of an exercise. `new` marks a set that was not sent yet. */
export interface SetRecord {
  signature: string;
  set_number?: number;
  set_type?: string;
  set_count?: string;
  set_weight?: string;
  element_id?: number;
  createdAt?: string;
  new?: boolean;
  element?: ExerciseElement;
  [field: string]: unknown;
}

/** Logged sets by exercise. */
export type SetLogs = Record<string, SetRecord[]>;
