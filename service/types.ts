import type { StartupData } from '../src/api/records';

/** The stand-in for the coaching service, as tests and the development server use it. */
export interface StandIn {
  /** Answers a request in process; hand it to `replaceFetch`. */
  fetch(url: string, init?: RequestInit): Promise<Response>;
  /** Every request since the last reset, oldest first. */
  log: LoggedRequest[];
  /** Spoils the answers of a path until the returned function is called. */
  fault(fault: Fault): () => void;
  /** The access token of a sample user, as a sign-in would give it. */
  tokenOf(sample: SampleName): string;
  /** Ends the sign-ins of a sample user on all devices: from now on the service refuses their tokens. */
  endSignIns(sample: SampleName): void;
  settings: StandInSettings;
  /** Restores the state at the start. */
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
  /** A whole path, or the beginning of one followed by "*". */
  path: string;
  /** Milliseconds by which the answer is delayed. */
  delay?: number;
  /** With `status` or `body`, this is the answer, and the request doesn't reach the service. */
  status?: number;
  body?: unknown;
  /** Breaks the connection instead of answering. */
  drop?: boolean;
  /** How many requests are affected; all if undefined. */
  times?: number;
}

/** All fields are also sent with the start-up data. */
export interface StandInSettings extends StartupData {
  features: string[];
  ipcountry: string;
  local_metric: boolean;
  /** Whether the fixed meal plan is offered. */
  fixed_meals?: boolean;
}
