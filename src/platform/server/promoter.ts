/*
 * Signs the player in on ByteDance and reports advertisements to the backends. `daRenLogin` comes
 * first: it reads the launch link, then either registers a promoted player or signs in normally.
 * What it learns stays in fields such as `drType`, `preVideoId` and `userInfo`, which later
 * reports send along. Sign-in requests and video uploads run through `tell`, which logs a failure
 * and goes on, while advertisement reports are sent without waiting.
 */
import { host } from '../../engine';
import { promotedFlag } from '../config';
import { ask, outcome } from '../promises';
import { settings } from '../settings';
import { BaseServer } from './baseServer';
import { Http } from './http';

/** What the client asks of the host, through the facade. */
export interface HostCalls {
  getLaunchOptionsSync(): { query?: Record<string, string> } | undefined;
  silentLogin(force?: boolean): Promise<unknown>;
  request(url: string, method?: string, data?: unknown): Promise<{ data?: { data?: any } }>;
}

interface Login {
  code?: string;
  anonymousCode?: string;
}

/**
 * The numbers are sent as they are, as `ad_type`, so changing one changes what the backend
 * receives.
 */
enum AdType {
  Video = 5,
  Interstitial = 6,
}

/**
 * 61 signs: both cases of the alphabet and the digits without 0.
 */
const characters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz123456789';

/**
 * Sign-in on ByteDance, promoters' links, and reports of advertisements. No progress of the game hangs on it:
 * a failure is logged and forgotten. Login codes and players' ids stay out of the log.
 */
export class PromoterServer extends BaseServer {
  launchOpt?: { query?: Record<string, string> };
  query?: Record<string, string>;
  userInfo?: { anonymous_openid: string; openid: string };

  /**
   * In this class `this.host` is the facade given here, while plain `host` is the engine's;
   * several methods use both.
   */
  constructor(private readonly host: HostCalls) {
    super();
  }

  override async daRenLogin(): Promise<void> {
    host.log('log', ' 开始登陆 ');
    this.launchOpt = this.host.getLaunchOptionsSync();
    // A launch without options or query gives an empty record, so the fields below become
    // undefined and nothing throws.
    this.query = this.launchOpt?.query ?? {};
    this.drPid = this.query.dr_pid;
    this.preVideoId = this.query.pre_video_id;
    this.drType = this.query.dr_type;
    host.log('log', ' drPid: ', this.drPid, ' preVideoId: ', this.preVideoId, ' drType: ', this.drType);
    try {
      // Both conditions are needed: "promote" without a `dr_pid` signs in normally, and so does
      // "share", which keeps the link's `preVideoId`.
      if (this.drPid && this.drType === 'promote') await this.registerPromoted(this.drPid);
      else await this.signIn();
    } catch {
      // The adapter has told of the failed login.
    }
  }

  private async registerPromoted(drPid: string): Promise<void> {
    // Not awaited, so it runs beside the login. That is possible because `tell` catches its
    // failure; when it succeeds, its answer replaces the `preVideoId` from the link.
    this.getPreVideoId(drPid);
    const login = (await this.host.silentLogin(true)) as Login | undefined;
    host.log('log', 'loginInfo 1 类型', this.drType);
    // If the host refuses the player's data, this rejects, nothing is uploaded, and `daRenLogin`
    // swallows the error.
    const user = await ask<{ rawData?: string }>((answers) =>
      host.globals.tt.getUserInfo({ withCredentials: true, ...answers }),
    );
    await this.uploadUserInfo({
      code: login?.code ?? '',
      raw_data: user?.rawData ?? '',
      dr_pid: drPid,
      bms_app_name: promotedFlag,
    });
  }

  private async signIn(): Promise<void> {
    // What the login lacks is sent as an empty string, so the request always has the same fields.
    const login = (await this.host.silentLogin(false)) as Login | undefined;
    host.log('log', 'loginInfo 2');
    await this.getOpenid({
      anonymous_code: login?.anonymousCode ?? '',
      code: login?.code ?? '',
      app_name: promotedFlag,
    });
  }

  override async getPreVideoId(drPid: string): Promise<void> {
    host.log('log', '获取视频前置id:', drPid);
    await this.tell('getPreVideoId', async () => {
      // The id comes from a link and is encoded to stay one parameter: "a&b" becomes "a%26b". The
      // address is built inside `tell`, so a missing ad-data host is logged like any other
      // failure.
      const address = adData(`/game/Video/getPreVideoId?dr_pid=${encodeURIComponent(drPid)}`);
      const { data } = await this.host.request(address);
      this.preVideoId = data?.data;
    });
  }

  async uploadUserInfo(user: object): Promise<void> {
    host.log('log', '上传用户信息：');
    await this.tell('uploadUserInfo', async () => {
      const { data } = await this.host.request(adData('/game/user/auth'), 'POST', user);
      // A promoted player's id goes here and not into `userInfo`, which only `getOpenid` fills.
      this.promoteOpenId = data?.data?.open_id;
    });
  }

  async getOpenid(login: object): Promise<void> {
    host.log('log', 'getOpenid:');
    await this.tell('getOpenid', async () => {
      // Thrown inside `tell`, so without a backend the failure is logged and `userInfo` stays as
      // it was.
      if (!this.Url) throw new Error('No backend');
      const header = { 'Content-Type': 'application/x-www-form-urlencoded;charset=utf-8' };
      const { data } = await post(`${this.Url}/common/tt/session/sign_in`, login, header);
      // An answer without the inner `data` throws here, before `userInfo` is touched.
      const { anonymous_openid, openid } = data.data;
      this.userInfo = { anonymous_openid, openid };
    });
  }

  override async uploadVideoId(video: object): Promise<void> {
    host.log('log', '上传视频数据:');
    await this.tell('uploadVideoId', () => post(adData('/game/Video/saveVideo'), video));
  }

  override playVideoShow(): void {
    // "eps" goes with the start of an advertisement and "adp", in `uploadAdPlayDone`, with its
    // end.
    this.report('playVideoShow', 'eps', AdType.Video);
  }

  override playInsertAdShow(): void {
    this.report('playInsertAdShow', 'eps', AdType.Interstitial);
  }

  override playVideoEnd(): void {
    this.uploadAdPlayDone(AdType.Video);
  }

  override playInsertAdEnd(): void {
    this.uploadAdPlayDone(AdType.Interstitial);
  }

  uploadAdPlayDone(adType: AdType): void {
    this.report('uploadAdPlayDone', 'adp', adType);
  }

  /** Sends a record; nobody reads the answer. */
  request(method: string, address: string, record: object): void {
    // The case of the method doesn't matter, and whatever isn't "post" is sent as GET with the
    // record in the query. Failures are dropped without a log line here.
    if (method.toLowerCase() === 'post') Http.post(address, undefined, record).catch(() => {});
    else Http.get(address, { ...record }).catch(() => {});
  }

  randomString(length = 32): string {
    // A random number from 0 up to but not including 1 gives an index from 0 to 60, so no pick
    // falls outside the string.
    const pick = () => characters[Math.floor(host.random() * characters.length)];
    return Array.from({ length }, pick).join('');
  }

  private report(name: string, event: 'eps' | 'adp', adType: AdType): void {
    host.log('log', name, event, adType);
    // This runs outside `tell`, so the error that `adData` throws without an address would reach
    // whoever plays the advertisement.
    if (!settings.adDataAddress) return;
    // Only "share" counts as "daren"; a player who came by "promote" is reported as "normal".
    // Spreading `false` adds nothing, so other reports lack both link fields altogether.
    const isShared = this.drType === 'share';
    this.request('post', adData('/game/Video/adEvent'), {
      event_type: event,
      bms_app_name: promotedFlag,
      user_info: this.userInfo,
      play_type: isShared ? 'daren' : 'normal',
      ad_type: adType,
      ...(isShared && { dr_pid: this.drPid, pre_video_id: this.preVideoId }),
    });
  }

  /** Runs a request and logs how it went, without what passed. */
  private async tell(name: string, request: () => Promise<unknown>): Promise<void> {
    // Never rejects because of the request, which lets callers leave its promise unawaited.
    // Success is logged at the level "warn" too, so the word "fail" is what tells them apart.
    try {
      await outcome(request);
      host.log('warn', name);
    } catch (error) {
      host.log('warn', `${name} fail`, reason(error));
    }
  }
}

/**
 * Takes the host's `errMsg` first, then the message of an `Error`. Anything else, such as a plain
 * string, gives an empty text.
 */
const reason = (error: unknown): string =>
  (error as { errMsg?: string } | undefined)?.errMsg ?? (error instanceof Error ? error.message : '');

function adData(path: string): string {
  if (!settings.adDataAddress) throw new Error('No ad-data host');
  return settings.adDataAddress + path;
}

/**
 * The header is left out when none is given, as for `uploadVideoId`. The answers come last in the
 * options, so the promise settles by the host's callbacks.
 */
const post = (url: string, data: object, header?: Record<string, string>): Promise<any> =>
  ask((answers) =>
    host.globals.tt.request({ url, method: 'POST', data, ...(header && { header }), ...answers }),
  );
