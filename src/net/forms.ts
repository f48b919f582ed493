/** How the game's own backend is spoken to: a form with one field, answered by a text. */

/** The field is JSON, and the backend reads it as it stands, without escapes. */
export const form = (param: object): string => `param=${JSON.stringify(param)}`;

/** Answers hold JSON, and lists in them are JSON texts once more. Nothing for a failure or for nonsense. */
export function parse<T>(text: string | -1): T | undefined {
  try {
    return text === -1 ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}
