import {
  type FormValue,
  type HttpClient,
  HttpFailure,
  type HttpMethod,
  type HttpOptions,
} from '../../platform/http';

/** Answers that only say whether it worked. */
export interface StatusAnswer {
  status?: boolean;
  error?: string;
  [field: string]: unknown;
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

  /** What a failed call rejects with: the answer's body where there is one, else the failure itself. */
  GetErrorData(failure: unknown): unknown {
    return (failure instanceof HttpFailure && failure.response?.data) || failure;
  }

  /** Takes the server's own fields off a record, in place. */
  Sanitize<Fields extends object>(record: Fields): Fields {
    for (const field of ['createdAt', 'updatedAt', '__typename']) delete record[field as keyof Fields];
    return record;
  }

  /** Sends one request and resolves with the answer's body, or with what `take` makes of it. */
  protected async call<Answer, Result = Answer>(
    method: HttpMethod,
    path: string,
    options?: HttpOptions,
    take: (answer: Answer) => Result = (answer) => answer as unknown as Result,
  ): Promise<Result> {
    try {
      const { data, request } = await this.instance.request<Answer>(method, this.apiUrl + path, options);
      if (isPage(data)) throw new HttpFailure('A web page came in place of the answer', request);
      return take(data);
    } catch (failure) {
      throw this.GetErrorData(failure);
    }
  }
}

/** Networks that want a sign-in, and guards in front of a server, answer with a page and the status 200. */
const isPage = (answer: unknown): boolean => typeof answer === 'string' && answer.trimStart().startsWith('<');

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
