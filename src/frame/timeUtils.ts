import { host } from '../engine';
import { BaseManager } from './eventSystem';
import { LogUtils } from './logUtils';

/** Year, month (1 to 12), day, hour, minute, second. */
type DateParts = [year: number, month: number, day: number, hour: number, minute: number, second?: number];

const HOUR = 3600;
const DAY = 24 * HOUR;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The server's time, and dates in the player's time zone. All times are whole seconds. */
export class TimeUtils extends BaseManager {
  private static inst?: TimeUtils;

  static get instance(): TimeUtils {
    TimeUtils.inst ??= new TimeUtils();
    return TimeUtils.inst;
  }

  /** The device's time minus the server's. */
  serverTimeDt = 0;
  /** Whether the server has told its time since the game last came to the front. */
  isGetServerTimeDt = false;

  getLocalTime(): number {
    return Math.floor(host.now() / 1000);
  }

  getServerTime(): number {
    return this.getLocalTime() - this.serverTimeDt;
  }

  updateServerTimeDt(serverTime: number): void {
    LogUtils.log('更新服务器时间差');
    this.serverTimeDt = this.getLocalTime() - serverTime;
    this.emit('server-time-update', this.serverTimeDt);
  }

  timestamp2date(time: number): Required<DateParts> {
    const date = new Date(time * 1000);
    const day = [date.getFullYear(), date.getMonth() + 1, date.getDate()] as const;
    return [...day, date.getHours(), date.getMinutes(), date.getSeconds()];
  }

  /** The moment that a text such as "2024-05-01 12:00" names. */
  date2timestamp(text: string): number {
    return Math.floor(new Date(text.replaceAll('-', '/')).getTime() / 1000);
  }

  /** The midnight with which today began. */
  timestampToday(): number {
    return Math.floor(new Date(host.now()).setHours(0, 0, 0, 0) / 1000);
  }

  timestampYesterday(): number {
    return this.timestampToday() - DAY;
  }

  /** Whether a day has begun since that time. */
  getIsSecondDay(time: number): boolean {
    return time < this.timestampToday();
  }

  getIsTimeInTimePart(time: number, start: number, end: number): boolean {
    return start <= time && time < end;
  }

  /** "01:02:03", or "02:03" in form 2. With `hundredths`, the last field counts them in place of seconds. */
  secondFormat1(seconds: number, form = 3, hundredths = false): string {
    const second = Math.floor(seconds % 60);
    const last = hundredths ? Math.floor((100 * second) / 60) : second;
    const fields = [Math.floor(seconds / HOUR), Math.floor((seconds % HOUR) / 60), last].map(twoDigits);
    return fields.slice(form === 2 ? 1 : 0).join(':');
  }

  getDHMS(seconds: number): [days: number, hours: number, minutes: number, seconds: number] {
    const hours = Math.floor(seconds / HOUR);
    return [Math.floor(hours / 24), hours % 24, Math.floor((seconds % HOUR) / 60), Math.floor(seconds % 60)];
  }

  getTimeStampByYMDHM([year, month, day, hour, minute, second = 0]: DateParts): number {
    return Math.floor(new Date(year, month - 1, day, hour, minute, second).getTime() / 1000);
  }

  /** The time left until a moment, in days or as a clock; nothing is left of a past one. */
  getTimeFormatByTimeNumArr1(moment: DateParts): string {
    const left = Math.max(0, this.getTimeStampByYMDHM(moment) - this.getServerTime());
    return left >= DAY ? `${Math.floor(left / DAY)}天` : this.secondFormat1(left);
  }
}
