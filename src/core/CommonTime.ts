declare module './registry' {
  interface Registry {
    time: typeof CommonTime;
  }
}

export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
const WEEKDAYS = ['星期日', '星期一', '星期二', '星期三', '星期四', '星期五', '星期六'];

/** The server's clock and the texts of times and durations. All times and durations are in seconds. */
export class CommonTime {
  /** The last time that the server sent; -1 before the first. */
  static serverTime = -1;
  /** The page's clock at that moment, in milliseconds. It goes on evenly when the device's is set. */
  static lastLocalTime = -1;
  /** Told since the line was opened. Before that the page may have slept with its device, and its clock with it. */
  static isSure = false;

  static setServerTime(seconds: number): void {
    CommonTime.isSure = true;
    CommonTime.serverTime = seconds;
    CommonTime.lastLocalTime = performance.now();
  }

  static getServerTime(): number {
    return Math.floor(CommonTime.getServerNanoTime() / 1000);
  }

  /** In milliseconds. The device's clock stands in while the server's is unknown. */
  static getServerNanoTime(): number {
    const { serverTime, lastLocalTime } = CommonTime;
    return serverTime === -1 ? Date.now() : serverTime * 1000 + performance.now() - lastLocalTime;
  }

  /** The midnight that begins the day; today's without a time. */
  static getCurZeroTime(time?: number): number {
    return midnight(dateOf(time || CommonTime.getServerTime()));
  }

  /** The midnight so many days after that. Where clocks are changed, a day is an hour longer or shorter. */
  static getZeroTimeIn(days: number, time?: number): number {
    const date = dateOf(time || CommonTime.getServerTime());
    date.setDate(date.getDate() + days);
    return midnight(date);
  }

  /** The midnight that begins the week's Monday. */
  static getCurWeekFirstDataZeroTime(time?: number): number {
    const date = dateOf(time || CommonTime.getServerTime());
    date.setDate(date.getDate() - ((date.getDay() + 6) % 7));
    return midnight(date);
  }

  static isToday(time: number): boolean {
    return CommonTime.getCurZeroTime() === midnight(dateOf(time));
  }

  /** Mode 1 "1天", 2 "1天1小时1分", 3 "1天01:01:01" or "01:01:01", else always with the days. */
  static getTimeStrByEndTimeDHMS(duration: number, mode?: number): string {
    const { days, hours, minutes, seconds } = split(Math.max(0, duration));
    if (mode === 1) return `${days}天`;
    if (mode === 2)
      return [days && `${days}天`, (days || hours) && `${hours}小时`, `${minutes}分`].filter(Boolean).join('');
    const clock = [hours, minutes, seconds].map(two).join(':');
    return mode === 3 && !days ? clock : `${days}天${clock}`;
  }

  /** Mode 1 "1小时1分钟1秒", mode 2 "01:01:01" or "01:01"; both leave out what is zero in front. */
  static getTimeStrByTime(duration?: number | null, mode?: number): string {
    if (duration == null || duration <= -1) return '';
    const { hours, minutes, seconds } = splitHours(duration);
    const hasMinutes = hours > 0 || minutes > 0;
    if (mode === 1) {
      return (hours ? `${hours}小时` : '') + (hasMinutes ? `${minutes}分钟` : '') + (seconds ? `${seconds}秒` : '');
    }
    if (!hasMinutes && !seconds) return '';
    return (hours ? [hours, minutes, seconds] : [minutes, seconds]).map(two).join(':');
  }

  /** "01:01:40", in mode 2 "01:40". */
  static getTimeStrByTimeLong(duration?: number | null, mode?: number): string {
    if (duration == null || duration <= -1) return '';
    const { hours, minutes, seconds } = splitHours(duration);
    const clock = [minutes, seconds].map(two).join(':');
    return mode === 2 ? clock : `${two(hours)}:${clock}`;
  }

  static getTimeStrByEndTime(end: number, mode?: number): string {
    return end > 0 ? CommonTime.getTimeStrByTime(end - CommonTime.getServerTime(), mode) : '';
  }

  static getTimeStrByEndTimeLong(end: number, mode?: number): string {
    return end > 0 ? CommonTime.getTimeStrByTimeLong(end - CommonTime.getServerTime(), mode) : '';
  }

  /** The days left; a started day counts. */
  static getTianStrByEndTime(end: number): string {
    const left = end - CommonTime.getServerTime();
    return end > 0 && left > 0 ? `${Math.ceil(left / DAY)}天` : '';
  }

  /** "01:05" within the hour that likes and rumours rest. */
  static getTimeStrByLike(duration: number): string {
    return duration < 0 || duration >= HOUR ? '00:00' : CommonTime.getTimeStrByTimeLong(duration, 2);
  }

  /** "2019-03-05 09:07:02", or the clock part alone. */
  static timeToString(time: number, timeOnly?: boolean): string {
    const date = dateOf(time);
    const clock = [date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':');
    if (timeOnly) return clock;
    return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())} ${clock}`;
  }

  /** How long ago: "刚刚", "59分钟前". */
  static timeToSubTimeString(time: number): string {
    const age = CommonTime.getServerTime() - time;
    if (age < MINUTE) return '刚刚';
    if (age < HOUR) return `${Math.floor(age / MINUTE)}分钟前`;
    if (age < DAY) return `${Math.floor(age / HOUR)}小时前`;
    return `${Math.floor(age / DAY)}天前`;
  }

  /** "3-5 9:07" */
  static TimeToDate(time?: number | null): string | undefined {
    if (!time) return undefined;
    const { month, day, hour, minute } = fields(time);
    return `${month}-${day} ${hour}:${minute}`;
  }

  /** 1 "2019-3-5", 2 "2019-3-5 9:07", 3 "2019年3月5号   星期二", 4 "2019年3月5号", 5 "2019-3-5 9时", else "2019年3月5号 9:07". */
  static TimeToDateHang(time?: number | null, format?: number): string | undefined {
    if (!time) return undefined;
    const { year, month, day, weekday, hour, minute } = fields(time);
    const short = `${year}-${month}-${day}`;
    const long = `${year}年${month}月${day}号`;
    switch (format) {
      case 1:
        return short;
      case 2:
        return `${short} ${hour}:${minute}`;
      case 3:
        return `${long}   ${weekday}`;
      case 4:
        return long;
      case 5:
        return `${short} ${hour}时`;
      default:
        return `${long} ${hour}:${minute}`;
    }
  }

  /** Fills "#hh#", "#mm#" and "#ss#", each once, with as many digits as there are letters. */
  static TimeToFormat(time: number, pattern: string): string {
    const date = dateOf(time);
    const put = (text: string, group: RegExp, value: number) =>
      text.replace(group, letters => String(value).padStart(letters.length - 2, '0'));
    const hours = put(pattern, /#h+#/, date.getHours());
    return put(put(hours, /#m+#/, date.getMinutes()), /#s+#/, date.getSeconds());
  }

  /** Reads "2018-12-22", "2018.12.22 9:07" and the like as local time. Not a number for any other text. */
  static DateToTime(text?: string | null): number | undefined {
    if (!text) return undefined;
    const parts = /^\s*(\d+)[./-](\d+)[./-](\d+)(?:\s+(\d+):(\d+)(?::(\d+))?)?\s*$/.exec(text);
    if (!parts) return Number.NaN;
    const [year, month, day, hour, minute, second] = parts.slice(1).map(part => Number(part ?? 0));
    return Math.floor(new Date(year!, month! - 1, day, hour, minute, second).getTime() / 1000);
  }
}

const dateOf = (seconds: number) => new Date(seconds * 1000);
const midnight = (date: Date) => new Date(date).setHours(0, 0, 0, 0) / 1000;
const two = (value: number) => String(value).padStart(2, '0');

function splitHours(duration: number) {
  const hours = Math.trunc(duration / HOUR);
  const minutes = Math.trunc((duration % HOUR) / MINUTE);
  return { hours, minutes, seconds: Math.trunc(duration % MINUTE) };
}

function split(duration: number) {
  const { hours, minutes, seconds } = splitHours(duration);
  return { days: Math.floor(hours / 24), hours: hours % 24, minutes, seconds };
}

function fields(time: number) {
  const date = dateOf(time);
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    weekday: WEEKDAYS[date.getDay()],
    hour: date.getHours(),
    minute: two(date.getMinutes()),
  };
}
