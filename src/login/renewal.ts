import { endAfter } from '../core/endAfter';
import { reg } from '../core/registry';
import { readStored, writeStored } from '../core/stored';

/** Milliseconds to read why the page goes. */
const READING_TIME = 2000;
/** Milliseconds for an answer. On a line that is this slow nobody wants to load everything anew. */
const PATIENCE = 3000;
/** Milliseconds for which a page stays that was just loaded anew, where nothing remembers what it ran before. */
const REST = 600_000;
const KEY = 'renewal';

/** What a page leaves to the one that takes its place. */
interface Renewal {
  /** The build that it ran. Whoever is given the same one again would go round in circles. */
  build: string;
  /** Who was playing. */
  account?: { userName: string; serverId: number } | undefined;
}

let isAsking: Promise<void> | null = null;

/** Loads the page anew when the server has another build by now. Settles only if the page stays. */
export function renew(): Promise<void> {
  isAsking ??= leaveOldBuild().finally(() => {
    isAsking = null;
  });
  return isAsking;
}

/** The player who goes on where the former page has stopped; he is told once. */
export function takeReturning(): Renewal['account'] {
  const { account, ...left } = readStored<Renewal>(KEY, 'sessionStorage') ?? {};
  if (account) writeStored(KEY, left, 'sessionStorage');
  return account;
}

async function leaveOldBuild(): Promise<void> {
  // An app has no page to load, and before the services are there the page offers it by itself.
  if (globalThis.CommonControl || !reg.gameNetMgr) return;
  const build = import.meta.url;
  const former = () => readStored<Renewal>(KEY, 'sessionStorage')?.build;
  const leave = (left: Renewal) => writeStored(KEY, left, 'sessionStorage');
  if (!(await isGone(build)) || former() === build) return;
  leave({ build });
  // Frames and apps may store nothing, and then it could happen again and again. The address says when it last did.
  if (former() !== build && Date.now() - reg.pageVars.getPageVarAsInt('bft') < REST) return;
  reg.commonUi.createShowTipInfoLoading('游戏有新版本，正在更新……');
  await new Promise(done => setTimeout(done, READING_TIME));
  // Only now: the answer to a login may have come meanwhile.
  leave({ build, account: whoPlays() });
  reg.gameNetMgr.reStart();
  await new Promise(() => {});
}

/** Each build has names of its own for its scripts, and takes those of the last one away. */
async function isGone(file: string): Promise<boolean> {
  try {
    // Proxies that keep files for others answer from memory, whatever the page says: only a new address gets past them.
    const address = `${file}?${Date.now()}`;
    return (await fetch(address, { method: 'HEAD', cache: 'no-store', signal: endAfter(PATIENCE) })).status === 404;
  } catch {
    return false;
  }
}

function whoPlays(): Renewal['account'] {
  const { isDisconnect, isElsewhere } = reg.gameNetMgr;
  const userName = globalThis.sdk?.getUid();
  const serverId = reg.front.curServer?.serverId;
  const isIn = reg.data.loginData && !isDisconnect && !isElsewhere;
  return isIn && userName && serverId ? { userName, serverId } : undefined;
}
