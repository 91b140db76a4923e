/*
 * Posts JSON records to the identify and track addresses below one base address, both through one
 * private method that adds the API key.
 */
import type { HttpClient } from '../platform/http';

/** The service's own analytics. */
export class AnalyticsEndPoints {
  readonly IDENTIFY_URL: string;
  readonly TRACK_URL: string;

  constructor(
    readonly baseURL: string,
    private readonly instance: HttpClient,
    private readonly apiKey: string,
  ) {
    this.IDENTIFY_URL = `${baseURL}/identify`;
    this.TRACK_URL = `${baseURL}/track`;
  }

  identifyUser = (record: object) => this.send(this.IDENTIFY_URL, record);
  trackEvent = (record: object) => this.send(this.TRACK_URL, record);

  private async send(url: string, record: object) {
    const headers = { apiKey: this.apiKey, 'Content-Type': 'application/json; charset=utf-8' };
    // The answer's body is dropped. Callers get the fixed status once the post resolves, while a
    // rejected post is passed on to them.
    await this.instance.post(url, { json: record, headers });
    return { status: true };
  }
}
