import type { HttpClient } from '../../platform/http';
import { ChallengeCalls } from './ChallengeCalls';
import { ProgressCalls } from './ProgressCalls';

/** The catalogue of the main API. Its topics build on each other, one file each. */
export class EndPoints extends ProgressCalls {
  readonly Challenge: ChallengeCalls;

  constructor(baseURL = '', instance: HttpClient) {
    super(baseURL, instance);
    this.Challenge = new ChallengeCalls(this.apiUrl, instance);
  }
}
