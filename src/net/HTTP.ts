declare module '../core/registry' {
  interface Registry {
    http: typeof HTTP;
  }
}

/** The answer, or -1 for any failure. */
export type HttpCallback<T> = (answer: T | -1) => void;

export declare class HTTP {
  /** GET of a JSON answer. */
  static sendRequest<T = unknown>(
    path: string,
    params: Record<string, string | number | boolean> | null | '',
    callback: HttpCallback<T>,
    base: string,
  ): XMLHttpRequest;
  /** POST of a form that is already encoded; the answer is text. */
  static sendPost(body: string, callback: HttpCallback<string>, url: string): void;
}
