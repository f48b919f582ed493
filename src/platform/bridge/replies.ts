import type { Answer } from './GameSDKInterface';

/** What hosts that speak in texts tell, as JSON. */
export interface Reply {
  /** 1 done, 2 cancelled, all else failed. */
  ret?: number;
  msg?: string;
  /** The channel's code for a login. */
  authorize_code?: string;
}

/** Nothing for a text that is none of a host's. */
export function parseReply(text: unknown): Reply | null {
  try {
    const reply: unknown = JSON.parse(String(text));
    return typeof reply === 'object' && reply ? { ...reply, ret: Number((reply as Reply).ret) } : null;
  } catch {
    return null;
  }
}

/** The code of an answer, which may come in digits. A missing one means success, and nonsense a failure. */
export function codeOf(code: unknown): number {
  const number = Number.parseInt(String(code || 0), 10);
  return Number.isNaN(number) ? 1 : number;
}

export const outcome = ({ ret }: Reply): Answer => ({ code: ret === 1 ? 0 : ret === 2 ? 2 : 1 });

/** For what nobody can cancel. */
export const success = ({ ret }: Reply): Answer => ({ code: ret === 1 ? 0 : 1 });

export const withSession = (answer: Answer, { authorize_code }: Reply): Answer =>
  answer.code === 0 ? { ...answer, sessionId: authorize_code } : answer;
