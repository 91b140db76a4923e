import {
  type FormValue,
  type HttpClient,
  HttpFailure,
  type HttpMethod,
  type HttpOptions,
  isPage,
} from '../../platform/http';
import { FROM_GATEWAYS } from '../refusals';
import { recordOf } from './answers';

/** Answers that only say whether it worked. */
export interface StatusAnswer {
  status?: boolean;
  error?: string;
}

/** What all calls of the main API share: address, bodies and how they settle. */
export class MainCatalogue {
  readonly apiUrl: string;

  constructor(
    readonly baseURL: string,
    protected readonly instance: HttpClient,
  ) {
    this.apiUrl = `${baseURL}/api`;
  }

  /**
   * What a failed call rejects with: the answer's body where there is one, else the failure itself. A server that
   * is out of order talks to engineers ("Internal error"): such a text is none for the user.
   */
  GetErrorData(failure: unknown): unknown {
    if (!(failure instanceof HttpFailure) || !failure.response?.data) return failure;
    const { status, data } = failure.response;
    if (typeof data === 'string') return status < 500 || isPage(data) ? data : failure;
    return FROM_GATEWAYS.includes(status) ? failure : data;
  }

  /** Takes the server's own fields off a record, in place. */
  Sanitize<Fields extends object>(record: Fields): Fields {
    for (const field of ['createdAt', 'updatedAt', '__typename']) delete record[field as keyof Fields];
    return record;
  }

  /**
   * For what goes again until the service has it. Rejects with the failure itself: its status tells whether to send it
   * again.
   */
  protected async report<Answer extends object>(path: string, options: HttpOptions): Promise<Answer> {
    return recordOf((await this.instance.request<Answer>('POST', this.apiUrl + path, options)).data);
  }

  /** Sends one request and resolves with the answer's body, or with what `take` makes of it. */
  protected async call<Answer, Result = Answer>(
    method: HttpMethod,
    path: string,
    options?: HttpOptions,
    take: (answer: Answer) => Result = (answer) => answer as unknown as Result,
  ): Promise<Result> {
    try {
      const { data } = await this.instance.request<Answer>(method, this.apiUrl + path, options);
      return take(data);
    } catch (failure) {
      throw this.GetErrorData(failure);
    }
  }
}

/** The server expects every field of a form: what has no text goes out empty. */
export const formOf = (fields: object): Record<string, FormValue> =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.map(formText) : formText(value),
    ]),
  );

const formText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? value : '';
