import { endAfter } from '../core/endAfter';
import { guard } from '../core/guard';

declare module '../core/registry' {
  interface Registry {
    http: typeof HTTP;
  }
}

/** Receives the answer, or -1 for any failure. It is called exactly once. */
type HttpCallback<T> = (answer: T | -1) => void;

type Params = Record<string, string | number | boolean>;

const TIMEOUT = 5000;

/** Requests to the game's own backend. */
export class HTTP {
  /** GET of a JSON answer. */
  static sendRequest<T = unknown>(path: string, params: Params | null, callback: HttpCallback<T>, base: string): void {
    const url = `${base}${path}${query(params)}`;
    console.log(`请求url : ${url}`);
    send(url, {}, response => response.json(), callback);
  }

  /** POST of a form that the caller has encoded. The answer is text. */
  static sendPost(body: string, callback: HttpCallback<string>, url: string): void {
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    send(url, { method: 'POST', headers, body }, response => response.text(), callback);
  }
}

/** Escapes as a whole address is escaped, and what would end a value besides. */
const escape = (value: string) => encodeURI(value).replace(/[&#+]/g, encodeURIComponent);

function query(params: Params | null): string {
  if (!params) return '';
  return `?${Object.entries(params)
    .map(([key, value]) => `${escape(key)}=${escape(String(value))}`)
    .join('&')}`;
}

type Read<T> = (response: Response) => Promise<T>;

function send<T>(url: string, request: RequestInit, read: Read<T>, callback: HttpCallback<T>): void {
  answer(url, request, read).then(reply => guard(() => callback(reply)));
}

async function answer<T>(url: string, request: RequestInit, read: Read<T>): Promise<T | -1> {
  try {
    const response = await fetch(url, { ...request, signal: endAfter(TIMEOUT) });
    if (response.ok) return await read(response);
    console.log(`请求返回状态不对 : ${response.status}`);
  } catch (error) {
    console.log('请求处理报错 : ', error);
  }
  return -1;
}
