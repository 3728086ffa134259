import { events, host, replaceHost } from '../../engine';
import { unawaited } from '../../frame/unawaited';
import { HostKind } from '../hostKind';
import { inTime } from '../promises';
import { showText } from '../toast';
import words from '../words';

/** Milliseconds of a short pulse that can be felt. */
const PULSE = 30;

/**
 * The page as the game's shell: it answers the calls that the native Android shell takes, as far as a page can.
 * It has videos and vibration, but no banners, no interstitials and no analytics.
 */
class PageShell {
  private isPageShown = true;
  private isVideoOn = false;
  private wasShown = true;
  private readonly hearers = new Set<(isShown: boolean) => void>();

  private readonly calls: Record<string, () => void> = {
    vibrate: () => host.vibrate(PULSE),
    showVideo: () => void host.setTimeout(() => this.showVideo(), 0),
  };

  fetchCard = (): Promise<{ playVideo(onWatched: () => void): Promise<void> }> => import('./videoCard');

  /** Plays a video, and tells when it begins and when it was watched to its end. */
  async playVideo(onWatched: () => void, onBegin = () => {}): Promise<void> {
    const { playVideo } = await inTime(this.fetchCard());
    onBegin();
    await playVideo(onWatched);
  }

  /** Puts the shell around the game; returns the way back. */
  open(): () => void {
    // Who heard of it in an earlier game is gone.
    this.hearers.clear();
    host.onVisibility((isShown) => {
      this.isPageShown = isShown;
      this.tellOfChange();
    });
    // The video is fetched with the first puzzle: it then plays on a bad line, too.
    if (import.meta.env.PROD) events.once('player-thinks', () => unawaited(this.fetchCard()));
    host.globals.callStatic = (_class: string, method: string) => this.calls[method]?.();
    return replaceHost({
      platform: HostKind.Android,
      onVisibility: (hear) => void this.hearers.add(hear),
    });
  }

  /** A video covers the game as another app would: the game goes to the background. */
  private tellOfChange(): void {
    const isShown = this.isPageShown && !this.isVideoOn;
    if (isShown === this.wasShown) return;
    this.wasShown = isShown;
    for (const hear of this.hearers) hear(isShown);
  }

  /** The game goes on until the video has been fetched. */
  private async showVideo(): Promise<void> {
    const { unionSdkCallback, iOSSendMsg } = host.globals;
    const begin = () => {
      iOSSendMsg('rewardVideoSuccess');
      this.isVideoOn = true;
      this.tellOfChange();
    };
    try {
      await this.playVideo(unionSdkCallback.onRewardVideoComplete, begin);
    } catch (error) {
      host.log('error', 'The video could not be played.', error);
      showText(words.noNetwork);
      events.emit('got-lost', 'video');
    } finally {
      unionSdkCallback.onRewardVideoClose();
      this.isVideoOn = false;
      this.tellOfChange();
    }
  }
}

export const pageShell = new PageShell();
