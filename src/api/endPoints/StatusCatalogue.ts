import { type HttpClient, HttpFailure, type HttpMethod, type HttpOptions } from '../../platform/http';

export type Id = string | number | null | undefined;

interface FlaggedAnswer {
  status?: boolean;
  errors?: string[];
}

/**
 * Base class of calls whose answers have a `status`. If that isn't true the call has failed, whatever the HTTP status,
 * and rejects with the list of `errors`.
 */
export class StatusCatalogue {
  constructor(
    readonly baseURL: string,
    private readonly instance: HttpClient,
  ) {}

  protected async whole<Answer>(method: HttpMethod, path: string, options?: HttpOptions): Promise<Answer> {
    let answer: Answer & FlaggedAnswer;
    try {
      answer = (await this.instance.request<Answer & FlaggedAnswer>(method, this.baseURL + path, options))
        .data;
    } catch (failure) {
      const errors = failure instanceof HttpFailure && (failure.response?.data as FlaggedAnswer)?.errors;
      throw Array.isArray(errors) && errors.length ? errors : failure;
    }
    if (answer?.status !== true) throw answer?.errors;
    return answer;
  }

  protected async part<Part>(
    field: 'item' | 'data' | 'status' | 'user_info',
    method: HttpMethod,
    path: string,
    options?: HttpOptions,
  ): Promise<Part> {
    return (await this.whole<Record<string, Part>>(method, path, options))[field];
  }
}

export const jsonUtf8 = (json: unknown): HttpOptions => ({
  json,
  headers: { 'Content-Type': 'application/json; charset=utf-8' },
});
