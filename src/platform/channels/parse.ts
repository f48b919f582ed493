/** The record in an answer of the backend; an empty one for a failure and for nonsense. */
export function parse<T>(answer: string | -1): Partial<T> {
  try {
    return JSON.parse(answer === -1 ? '{}' : answer) || {};
  } catch {
    return {};
  }
}
