import { form } from '../src/net/forms';

/** Asks the backend below "/cgi/" as pages do. What it can't answer comes as the status alone. */
export async function askBackend(port: number, path: string, param: object | string): Promise<Record<string, unknown>> {
  const body = typeof param === 'string' ? param : form(param);
  const response = await fetch(`http://localhost:${port}/cgi/${path}`, { method: 'POST', body });
  return response.ok ? response.json() : { status: response.status };
}
