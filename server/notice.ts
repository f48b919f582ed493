export interface Notice {
  id: number;
  title: string;
  content: string;
}

/** Clients open each notice once by themselves, except for this id. */
const ON_REQUEST = -1;

const heading = (text: string) => `<size=30><color=#A9560F>${text}</color></size>`;

export const welcome: Notice = {
  id: ON_REQUEST,
  title: '欢迎光临',
  content: [
    heading('新镇开张'),
    '“铜沼新镇”欢迎每一位新掌柜：输入任意账号，取个名字，就能开始经营。',
    '',
    heading('想先看看以后？'),
    '用账号 <color=#E0312E>demo</color> 登录，直接接手一座已经热闹起来的小镇。',
    '',
    heading('见面礼'),
    '点自己的头像，输入兑换码 <color=#E0312E>黄铜早市</color>。',
  ].join('\n'),
};

/** Runs across the screen of everybody who is online, slowly: what is to come stands first. */
export function stopNotice(seconds: number, isSaved = true): string {
  const when = seconds ? `${seconds}秒后停机` : '服务器停机';
  return [when, ...(isSaved ? ['进度已保存'] : []), ...(seconds ? [] : ['请稍后再来'])].join('，');
}
