import type { StartupData } from '../src/api/records';

/** The stand-in for the coaching service, as tests and the development server use it. */
export interface StandIn {
  /** Answers a request in process; hand it to `replaceFetch`. */
  fetch(url: string, init?: RequestInit): Promise<Response>;
  /** Every request since the last reset, oldest first. */
  log: LoggedRequest[];
  /** Spoils the answers of a path. Returns the end of it. */
  fault(fault: Fault): () => void;
  /** The access token of a sample user, as a sign-in would give it. */
  tokenOf(sample: SampleName): string;
  settings: StandInSettings;
  /** Everything as at the start. */
  reset(): void;
}

export type SampleName =
  | 'new'
  | 'guest'
  | 'free'
  | 'lite'
  | 'member'
  | 'orientation'
  | 'oldProgram'
  | 'organizer'
  | 'operator'
  | 'bank';

export interface LoggedRequest {
  at: number;
  method: string;
  /** With the base path, without query: "/api/user/me". */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** Parsed JSON or form; undefined without a body. */
  body?: unknown;
  status?: number;
}

export interface Fault {
  method?: string;
  /** The whole path, or its beginning with a closing "*". */
  path: string;
  /** Milliseconds to hold the answer. */
  delay?: number;
  /** Answer with this instead. */
  status?: number;
  body?: unknown;
  /** Break the connection off: no answer at all. */
  drop?: boolean;
  /** How many requests it spoils; all of them when missing. */
  times?: number;
}

/** Each is also sent as a field of the start-up data. */
export interface StandInSettings extends StartupData {
  features: string[];
  ipcountry: string;
  local_metric: boolean;
  /** A fixed plan of meals is on offer. */
  fixed_meals?: boolean;
}
