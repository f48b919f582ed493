import type { Account, Order, Role } from './GameSDKInterface';

const camelCase = (name: string) => name.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase());

/**
 * The parameters of a call as JSON: fields in the order in which a host expects them, each from the value of the same
 * name or of the one behind its colon. Hosts want an empty text for what is missing, and for 0 as well.
 */
function record(fields: string, values: object): string {
  const entries = fields.split(' ').map(field => {
    const [name = '', source = camelCase(name)] = field.split(':');
    return [name, (values as Record<string, unknown>)[source] || ''];
  });
  return JSON.stringify(Object.fromEntries(entries));
}

export const accountRecord = (account: Account) => record('access_token user_id', account);

export const orderRecord = (fields: string, order: Order) => record(fields, order);

/** Of a role that enters a server; `withType` says whether the host's edition knows its `type`. */
export function enterRecord(fields: string, role: Role, withType: boolean): string {
  const text = record(fields, role);
  return withType ? JSON.stringify({ ...JSON.parse(text), type: role.type ?? 1 }) : text;
}

export const roleRecord = (fields: string, role: Role) => record(fields, role);
