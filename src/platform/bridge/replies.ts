import type { Answer } from './GameSDKInterface';

/** What hosts that speak in texts tell, as JSON. */
export interface Reply {
  /** 1 done, 2 cancelled, all else failed. */
  ret?: number;
  msg?: string;
  /** The channel's code for a login. */
  authorize_code?: string;
}

/** Most hosts tell a record as JSON, some as it is. Nothing for what is none. */
function recordOf(told: unknown): Record<string, unknown> | null {
  try {
    const record = typeof told === 'string' ? JSON.parse(told) : told;
    return typeof record === 'object' ? record : null;
  } catch {
    return null;
  }
}

export function parseReply(told: unknown): Reply | null {
  const reply = recordOf(told);
  return reply && { ...reply, ret: Number(reply['ret']) };
}

/** The code of an answer travels under a name of its own in some. */
export function parseAnswer(told: unknown, code = 'code'): (Answer & Record<string, unknown>) | null {
  const answer = recordOf(told);
  return answer && { ...answer, code: codeOf(answer[code]) };
}

/** It may come in digits. A missing one means success, and nonsense a failure. */
function codeOf(code: unknown): number {
  const number = Number.parseInt(String(code || 0), 10);
  return Number.isNaN(number) ? 1 : number;
}

export const outcome = ({ ret }: Reply): Answer => ({ code: ret === 1 ? 0 : ret === 2 ? 2 : 1 });

/** For what nobody can cancel. */
export const success = ({ ret }: Reply): Answer => ({ code: ret === 1 ? 0 : 1 });

export const withSession = (answer: Answer, { authorize_code }: Reply): Answer =>
  answer.code === 0 ? { ...answer, sessionId: authorize_code } : answer;
