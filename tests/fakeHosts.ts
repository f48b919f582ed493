/** What hosts were asked for: "androidApp.SdkPay" with its arguments. */
export const asked: [call: string, ...parameters: unknown[]][] = [];

interface Answers {
  [name: string]: unknown;
}

/**
 * Puts the object of a channel's host on the page. It notes every call. A call without a function in `answers` is met
 * with silence; what stands there as an object is one of the host's own.
 */
export function fakeHost(name: string, answers: Answers = {}): void {
  Object.assign(globalThis, { [name]: standIn(name, answers) });
}

export const removeHost = (name: string): void => {
  Object.assign(globalThis, { [name]: undefined });
};

const standIn = (path: string, answers: Answers): object =>
  new Proxy(answers, {
    get(_, member) {
      const answer = answers[String(member)];
      const call = `${path}.${String(member)}`;
      if (typeof answer === 'object' && answer) return standIn(call, answer as Answers);
      return (...parameters: unknown[]) => {
        asked.push([call, ...parameters]);
        return typeof answer === 'function' ? answer(...parameters) : answer;
      };
    },
  });
