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

export interface StatusAnswer {
  status?: boolean;
  error?: string;
}

/** Base class of the main API's calls. */
export class MainCatalogue {
  readonly apiUrl: string;

  constructor(
    readonly baseURL: string,
    protected readonly instance: HttpClient,
  ) {
    this.apiUrl = `${baseURL}/api`;
  }

  /**
   * What a failed call rejects with: the body of the answer if there is one, else the failure itself. The plain text of
   * a server error ("Internal error") isn't passed on, since the user would see it.
   */
  GetErrorData(failure: unknown): unknown {
    if (!(failure instanceof HttpFailure) || !failure.response?.data) return failure;
    const { status, data } = failure.response;
    if (typeof data === 'string') return status < 500 || isPage(data) ? data : failure;
    return FROM_GATEWAYS.includes(status) ? failure : data;
  }

  /** Removes the fields that only the server sets, in the record itself. */
  Sanitize<Fields extends object>(record: Fields): Fields {
    for (const field of ['createdAt', 'updatedAt', '__typename']) delete record[field as keyof Fields];
    return record;
  }

  /**
   * For reports that are sent again until the service has them. Rejects with the failure itself, whose status tells
   * whether to try again.
   */
  protected async report<Answer extends object>(path: string, options: HttpOptions): Promise<Answer> {
    return recordOf((await this.instance.request<Answer>('POST', this.apiUrl + path, options)).data);
  }

  /** Resolves with the body of the answer, or with what `take` returns for it. */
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

/** The server expects every field of a form, so fields without a usable value are sent empty. */
export const formOf = (fields: object): Record<string, FormValue> =>
  Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.map(formText) : formText(value),
    ]),
  );

const formText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? value : '';
