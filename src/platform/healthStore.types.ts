/** One timed reading; `date` is the ISO text of its start. */
export interface HealthSample {
  value: number;
  date: string;
}

/** The types of the answers, which differ between Apple's and Google's health store. */
export interface HealthAnswers {
  steps: unknown;
  distance: unknown;
  heartRate: unknown;
  /** One entry: the reads return a list of them. */
  energy: unknown;
}

/**
 * A health store with the answers of its platform. `start` and `end` are ISO texts. Without permission, a read rejects
 * or acts as if there were no data.
 */
export interface RawHealthStore<Answers extends HealthAnswers = HealthAnswers> {
  isAvailable(): Promise<boolean>;
  hasAccess(): Promise<boolean>;
  /** Shows the store's permission dialog. Rejects if that gives no access. */
  askForAccess(): Promise<void>;
  steps(start: string, end: string): Promise<Answers['steps']>;
  distance(start: string, end: string): Promise<Answers['distance']>;
  heartRate(start: string, end: string): Promise<Answers['heartRate']>;
  activeEnergy(start: string, end: string): Promise<Answers['energy'][]>;
  basalEnergy(start: string, end: string): Promise<Answers['energy'][]>;
  /** The latest value; -1 if there is none. */
  bodyMassIndex(): Promise<number>;
  /** The latest value in percent; -1 if there is none. */
  bodyFat(): Promise<number>;
  /** Missing if the store doesn't report new steps. */
  observeSteps?(listener: () => void): () => void;
}

export interface AndroidHealthAnswers extends HealthAnswers {
  /** `source` is the app's package and its stream, joined by ":". */
  steps: { source: string; steps: { value: number }[] }[];
  /** In meters; empty without data. */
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
