import type { HttpClient } from '../../platform/http';
import { ChallengeCalls } from './ChallengeCalls';
import { ProgressCalls } from './ProgressCalls';

/** All calls of the main API. Each topic has its own file and extends the one before. */
export class EndPoints extends ProgressCalls {
  readonly Challenge: ChallengeCalls;

  constructor(baseURL = '', instance: HttpClient) {
    super(baseURL, instance);
    this.Challenge = new ChallengeCalls(this.apiUrl, instance);
  }
}
