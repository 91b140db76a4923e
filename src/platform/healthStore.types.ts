/** One timed reading; `date` is the ISO text of its start. */
export interface HealthSample {
  value: number;
  date: string;
}

/** What the makers' stores answer with, each in its own way. */
export interface HealthAnswers {
  steps: unknown;
  distance: unknown;
  heartRate: unknown;
  /** One of several. */
  energy: unknown;
}

/**
 * A health store as its maker built it. Reads take the ISO texts of a start and an end, and reject where the app
 * may not read.
 */
export interface RawHealthStore<Answers extends HealthAnswers = HealthAnswers> {
  isAvailable(): Promise<boolean>;
  hasAccess(): Promise<boolean>;
  /** The store asks the user. Rejects with its message when that gives no access. */
  askForAccess(): Promise<void>;
  steps(start: string, end: string): Promise<Answers['steps']>;
  distance(start: string, end: string): Promise<Answers['distance']>;
  heartRate(start: string, end: string): Promise<Answers['heartRate']>;
  activeEnergy(start: string, end: string): Promise<Answers['energy'][]>;
  basalEnergy(start: string, end: string): Promise<Answers['energy'][]>;
  /** The latest; -1 without any. */
  bodyMassIndex(): Promise<number>;
  /** In percent. */
  bodyFat(): Promise<number>;
  /** Missing where the store tells nobody of new steps. Returns the end of it. */
  observeSteps?(listener: () => void): () => void;
}

export interface AndroidHealthAnswers extends HealthAnswers {
  /** By source: the app's package and its stream, joined by ":". */
  steps: { source: string; steps: { value: number }[] }[];
  /** A bucket for each day, in meters. */
  distance: { distance: number }[];
  heartRate: { value: number; startDate: string }[];
  energy: { calorie: number };
}

export interface AppleHealthAnswers extends HealthAnswers {
  steps: { value: number } | undefined;
  /** In meters. */
  distance: { value: number };
  heartRate: { value: number; startDate: string; sourceId: string }[];
  energy: { value: number };
}
