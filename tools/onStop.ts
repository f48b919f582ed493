import { fstatSync } from 'node:fs';
import { constants } from 'node:os';
import { isatty } from 'node:tty';

const SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'] as const;
/** In milliseconds. One Ctrl+C comes several times: npm and whoever else runs this process pass it on. */
const ECHO = 500;
const LOOK_EVERY = 1000;
/** Whoever stops npm alone stops only its shell with it, which ends without a word to this process. */
const shell = process.ppid;
const isLeft = () => process.env['npm_lifecycle_event'] && process.ppid !== shell;

/**
 * Whoever starts it by `nohup` means it to outlive his terminal. Node listens to the signal all the same, and npm ends by it:
 * what is left of his wish is the input, which then comes from nowhere.
 */
const outlivesTerminal = !isatty(0) && fstatSync(0).isCharacterDevice();

/** Whoever starts it in the background and logs out takes his terminal along: then nobody reads what it says. */
const deaf = () => {};

/** Does what must come before the end on the first stop signal; the second one ends this process at once. */
export function onStop(work: () => Promise<unknown>): { forget(): void } {
  let since = 0;
  const stop = (signal: NodeJS.Signals) => {
    if (signal === 'SIGHUP' && outlivesTerminal) {
      clearInterval(watch);
      return;
    }
    const now = performance.now();
    if (since && now > since + ECHO) process.exit(128 + constants.signals[signal]);
    if (since) return;
    since = now;
    work()
      .catch(console.error)
      .finally(() => process.exit());
  };
  // Before anybody else closes the lines over which players are told.
  for (const signal of SIGNALS) process.prependListener(signal, stop);
  for (const output of [process.stdout, process.stderr]) output.on('error', deaf);
  const watch = setInterval(() => !since && isLeft() && stop('SIGTERM'), LOOK_EVERY).unref();
  return {
    forget: () => {
      clearInterval(watch);
      for (const signal of SIGNALS) process.off(signal, stop);
      for (const output of [process.stdout, process.stderr]) output.off('error', deaf);
    },
  };
}
