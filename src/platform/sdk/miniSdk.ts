import { audio, host, randomOf } from '../../engine';
import { ask, askSoon, attempt, outcome, refused } from '../promises';
import { playerOf, RewardedVideo, type VideoPlayer } from '../rewardedVideo';
import type { ShareEntry } from '../server/baseServer';
import { BaseSDK } from './baseSdk';
import { playInterstitial } from './interstitial';
import { type AdUnit, type MiniGame, type VideoAd, wasWatched } from './miniGame';

const userScope = 'scope.userInfo';

/** What the adapters of ByteDance, WeChat, QQ and Baidu do alike. */
export abstract class MiniSDK extends BaseSDK {
  /** The host's own interface. */
  protected abstract readonly api: MiniGame;

  /** A video is on, or being loaded. */
  isShowReward = false;

  protected get shareList(): ShareEntry[] {
    return this.home.server.shareList;
  }

  override get canShare(): boolean {
    return this.shareList.length > 0;
  }

  protected randomShare(): ShareEntry | undefined {
    return randomOf(this.shareList);
  }

  override registerEvent(): void {
    attempt(() => this.api.onShow((info) => this._runEvent('onshow', info)));
    attempt(() => this.api.onHide((info) => this._runEvent('onhide', info)));
  }

  override showShareMenu(): void {
    this.api.showShareMenu({ withShareTicket: true });
  }

  override hideShareMenu(): void {
    this.api.hideShareMenu();
  }

  /** Opens the host's share sheet. The host says nothing of it, so the time away decides. */
  protected share(entry?: ShareEntry): Promise<void> {
    if (!entry) return refused();
    this.api.shareAppMessage({ title: entry.title, imageUrl: entry.image });
    return this.shareByTimeAway();
  }

  /** Logs in and gives the host's code for the player, which only a backend can read. */
  protected async loginForCode(name: string): Promise<string> {
    try {
      return (await askSoon((answers) => this.api.login(answers))).code;
    } catch (error) {
      host.log('error', `[${name}] silentLogin --> `, error);
      return Promise.reject();
    }
  }

  /** The player's data, once the player allows it. After an earlier refusal the host's settings open. */
  override async getUserInfo(): Promise<unknown> {
    try {
      const granted = await this._getAuthSetting();
      if (!granted[userScope]) await this.askForUserInfo(userScope in granted);
      const { userInfo } = await ask((answers) => this.api.getUserInfo(answers));
      if (userInfo) return userInfo;
    } catch {
      // Whatever went wrong: the caller only learns that there is nothing.
    }
    return Promise.reject();
  }

  private async askForUserInfo(wasRefused: boolean): Promise<void> {
    try {
      await this._authorize(userScope);
    } catch (error) {
      if (wasRefused) this.api.openSetting({});
      throw error;
    }
  }

  async _getAuthSetting(): Promise<Record<string, boolean>> {
    try {
      return (await askSoon((answers) => this.api.getSetting(answers))).authSetting;
    } catch {
      return Promise.reject();
    }
  }

  _authorize(scope: string): Promise<unknown> {
    return ask((answers) => this.api.authorize({ scope, ...answers }));
  }

  protected playerOf(ad: VideoAd): VideoPlayer {
    return playerOf(ad, true, (player) => this.listen(ad, player));
  }

  protected listen(ad: VideoAd, player: VideoPlayer): void {
    ad.onClose((result) => player.end(wasWatched(result)));
  }

  /** Loads and shows a rewarded video, with the game's sound held from the start. */
  protected watchVideo(ad: VideoAd): Promise<void> {
    const video = new RewardedVideo();
    audio.pauseAll(video);
    outcome(async () => {
      const player = this.playerOf(ad);
      await ad.load();
      if (!video.isOver) await player.show(video, () => ad.show());
    }).catch(video.fail);
    return video.done.finally(() => audio.resumeAll(video));
  }

  /** Plays a video where the host has only one at a time. */
  protected watchAlone(ad: VideoAd): Promise<void> {
    this.isShowReward = true;
    return this.watchVideo(ad).finally(() => {
      this.isShowReward = false;
    });
  }

  protected showInterstitial(unit: AdUnit, hearing?: Parameters<typeof playInterstitial>[1]): void {
    const ad = this.api.createInterstitialAd?.(unit);
    if (ad) playInterstitial(ad, hearing);
  }
}
