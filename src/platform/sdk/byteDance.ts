/*
 * Serves the game inside ByteDance's mini-game host: login, the real-name check, sharing, clips,
 * screenshots and links to other games; the advertisements come from the base class. Host calls
 * take success and fail handlers, which ask, askSoon and askPlayer turn into promises. A
 * successful silentLogin has to come first for the real-name check, as it sets isLogin, resets the
 * global RealNameTime and registers the share content. Promotion data is read from the backend
 * client at the moment of a share, and a promoted video is reported back to it.
 */
import { host, type Node } from '../../engine';
import { Screenshot } from '../../frame/screenshot';
import { appName, promotedFlag } from '../config';
import { askPlayer } from '../overlay';
import { ask, askSoon, refused } from '../promises';
import type { ShareEntry } from '../server/baseServer';
import { settings } from '../settings';
import { showText } from '../toast';
import words from '../words';
import { ByteDanceAds } from './byteDanceAds';
import type { FileCanvas } from './byteDanceGame';
import { ClipRecorder } from './clipRecorder';
import type { ShareContent } from './miniGame';

/** Seconds of play before a player without a checked name is asked for it. */
const HOUR = 3600;

const log = (...parts: unknown[]) => host.log('log', ...parts);

export class ByteDance extends ByteDanceAds {
  isLogin = false;
  _moreGamesButton: { show(): void } | null = null;

  /**
   * Made by the first screenshot and used again by later ones.
   */
  _canvas: FileCanvas | null = null;

  private readonly recorder = new ClipRecorder(() => this.api.getGameRecorderManager?.());

  // Login and user

  /** Gives the host's login result. From then on the player can share. */
  override async silentLogin(isForced = false): Promise<unknown> {
    // A forced login may ask the player, who takes as long as it takes.
    const wait = isForced ? ask : askSoon;
    try {
      const login = await wait((answers) => this.api.login({ force: isForced, ...answers }));
      this.isLogin = true;
      // Set anew by each successful login, so it also overwrites the 10 seconds that
      // updateRealNameTime may have left.
      host.globals.RealNameTime = HOUR;
      this.showShareMenu();
      this.onShareAppMessage();
      return login;
    } catch (error) {
      host.log('error', '[ByteDance] silentLogin --> ', error);
      // The reason goes to the log only; the caller gets a bare rejection.
      return Promise.reject();
    }
  }

  /** Calls back with whether the player's name has been checked, if the host knows. */
  async getIsRealName(callback: (isCertified: boolean) => void): Promise<void> {
    // Without a login the callback isn't called, nor is it when the request fails or the status is
    // empty. Callers can't count on an answer.
    if (!this.isLogin) return;
    log('登录成功');
    try {
      const user = await ask((answers) =>
        this.api.getUserInfo({ withRealNameAuthenticationInfo: true, ...answers }),
      );
      log('getUserInfo 调用成功');
      const status = user.realNameAuthenticationStatus;
      if (status) callback(status === 'certified');
    } catch (error) {
      log('getUserInfo 调用失败', (error as { errMsg?: string } | undefined)?.errMsg);
    }
  }

  startTimingRealName(): void {
    this.getIsRealName((isCertified) => {
      if (isCertified) return;
      // Drops the timer of an earlier call, so that repeated calls don't ask the player several
      // times. It clears whatever else is scheduled on this adapter too.
      this.unscheduleAllCallbacks();
      // The delay is read once the host has answered, not when the check was begun: 3600 after a
      // login, 10 after updateRealNameTime.
      this.scheduleOnce(() => this.authenticateRealName(), host.globals.RealNameTime);
    });
  }

  override updateRealNameTime(): void {
    log('更新实名时间为10秒');
    host.globals.RealNameTime = 10;
    // Before a login this schedules nothing, and the login then puts the time back to 3600.
    this.startTimingRealName();
  }

  authenticateRealName(): void {
    this.api.authenticateRealName?.({ success: () => {}, fail: () => {} });
  }

  override getLaunchOptionsSync(): { query?: Record<string, string> } {
    const options = this.api.getLaunchOptionsSync();
    log('options===', Object.keys(options ?? {}));
    return options;
  }

  override request(url: string, method = 'GET', data?: unknown): Promise<any> {
    return askSoon((answers) => this.api.request({ url, method, data, ...answers }));
  }

  override async setClipboardData(): Promise<void> {
    try {
      await askSoon((answers) => this.api.setClipboardData({ data: settings.clipboardText, ...answers }));
    } catch {
      return Promise.reject();
    }
  }

  override gameLog(event: string, value: string | number): void {
    // The value must be JSON text: '{"level":3}' reaches the host as an object and 5 as a number,
    // while a bare word makes the parser throw. Where the host has no reportAnalytics, nothing is
    // parsed.
    this.api.reportAnalytics?.(event, JSON.parse(String(value)));
  }

  override follow(): void {
    this.api.openAwemeUserProfile?.();
  }

  // Sharing and recording

  override onShareAppMessage(): void {
    log('[右上角转发信息]');
    this.api.onShareAppMessage((request) => {
      log('分享回调');
      // Runs at each share, so a share from the menu draws a new random entry every time.
      return request?.channel === 'video' ? this.videoContent() : this.menuContent(this.randomShare());
    });
  }

  private menuContent(entry?: ShareEntry): ShareContent {
    // An empty title or image falls back as a missing one does.
    return { title: entry?.title || appName, imageUrl: entry?.image || settings.shareImage };
  }

  /** A shared video of a player whom a promoter brought carries the promoter's data on. */
  private videoContent(): ShareContent {
    const { drType, drPid = '', preVideoId = '' } = this.home.server;
    const isPromoted = drType === 'promote';
    // With drPid 'p1' and preVideoId 'v9' the query reads
    // 'dr_pid=p1&dr_type=share&pre_video_id=v9'. It is sent only when drType is 'promote'; other
    // players share with an empty query.
    const query = new URLSearchParams({ dr_pid: drPid, dr_type: 'share', pre_video_id: preVideoId });
    return {
      channel: 'video',
      title: appName,
      imageUrl: '',
      query: isPromoted ? String(query) : '',
      extra: { withVideoId: true },
      // The default covers a host that calls back with no argument; the video id is then
      // undefined.
      success: ({ videoId }: { videoId?: string } = {}) => {
        host.log('warn', '分享成功', drType);
        if (isPromoted) this.tellOfVideo(videoId);
      },
      fail: (error: unknown) => host.log('warn', '分享失败', error),
    };
  }

  private tellOfVideo(videoId?: string): void {
    const { server } = this.home;
    const { drPid = '', preVideoId, promoteOpenId = '' } = server;
    server.uploadVideoId({
      dr_pid: drPid,
      bms_app_name: promotedFlag,
      video_id: videoId,
      pre_video_id: preVideoId,
      open_id: promoteOpenId,
    });
    // Started without waiting for the upload above to finish.
    server.getPreVideoId(drPid);
  }

  /** The host never tells how a share of this kind went, so it earns nothing. */
  override shareAppMessage(): Promise<void> {
    const [entry] = this.shareList;
    if (entry) this.api.shareAppMessage({ title: entry.title, imageUrl: entry.image });
    return refused();
  }

  override record(isStart: boolean): Promise<string | undefined> {
    return this.recorder.record(isStart);
  }

  override async shareRecord(path = this.recorder.path): Promise<void> {
    if (!path) {
      showText(words.noClip);
      return Promise.reject();
    }
    log('[ByteDance] --> 分享视频', path);
    const content: ShareContent = {
      ...this.menuContent(this.shareList[0]),
      channel: 'video',
      extra: { videoPath: path, videoTopics: [appName], createChallenge: true },
    };
    try {
      await askPlayer((answers) => this.api.shareAppMessage({ ...content, ...answers }));
    } catch (error) {
      // An undefined error has no JSON form, hence the empty text. An error whose text holds
      // 'cancel', such as {"errMsg":"fail cancel"}, counts as the player's choice; every other
      // failure shows the clipTooShort message.
      const text = JSON.stringify(error) ?? '';
      log('分享视频失败', text);
      showText(text.includes('cancel') ? words.clipNotShared : words.clipTooShort);
      throw error;
    }
  }

  /** Puts a node's picture into the player's files. */
  override async screenShot(node: Node): Promise<void> {
    log('测试', node.name);
    try {
      await Screenshot.nodeShot(node);
      this._canvas ??= this.api.createCanvas();
      const canvas = this._canvas;
      Screenshot.draw(canvas);
      // Read after drawing, so that a size set by the drawing counts. Source and target sizes are
      // equal, so the picture isn't scaled.
      const { width, height } = canvas;
      const size = { x: 0, y: 0, width, height, destWidth: width, destHeight: height };
      const { tempFilePath } = await askSoon((answers) =>
        canvas.toTempFilePath({ ...size, fileType: 'png', quality: 1, ...answers }),
      );
      log('Capture file success!', tempFilePath);
      // The capture yields a temporary path, and this second step saves the file from it.
      const { savedFilePath } = await askSoon((answers) =>
        this.api.getFileSystemManager().saveFile({ tempFilePath, ...answers }),
      );
      log('saveFile=', savedFilePath);
    } catch (error) {
      // A failure at any step ends here, and the promise still resolves: the caller can't tell
      // whether a picture was saved.
      log('err', error);
    }
  }

  // The maker's other games

  private get otherGames(): object[] {
    return settings.otherGames.map((appId) => ({ appId, query: 'foo=bar&baz=qux', extraData: {} }));
  }

  showMoreGameBtn(style?: object): void {
    const isAndroid = host.globals.wx?.getSystemInfoSync().platform === 'android';
    // The button needs Android, a style and a host that offers it; otherwise the call does
    // nothing.
    if (!isAndroid || !style || !host.globals.tt?.createMoreGamesButton) return;
    if (this._moreGamesButton) log('[ToutiaoAdCtrler][showMoreGameBtn]已存在更多游戏按钮');
    else
      this._createMoreGameBtn(style, (button) => {
        this._moreGamesButton = button;
      });
    // The callback above runs before _createMoreGameBtn returns, so a new button is already stored
    // here. A button made earlier keeps its first style.
    this._moreGamesButton?.show();
  }

  _createMoreGameBtn(style: object, callback: (button: { show(): void }) => void): void {
    callback(this.api.createMoreGamesButton!({ style, games: this.otherGames }));
  }

  override showMoreGamesModal(): void {
    this.api.showMoreGamesModal?.({ games: this.otherGames, success: () => {}, fail: () => {} });
  }
}
