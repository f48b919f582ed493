/** Ends a request that takes so many milliseconds. `AbortSignal.timeout` is missing on phones of 2021, which wait for minutes. */
export function endAfter(time: number): AbortSignal {
  const line = new AbortController();
  setTimeout(() => line.abort(), time);
  return line.signal;
}
