import { audio, type Sound } from '../../engine';
import { BaseManager } from '../eventSystem';
import type { SoundItemData } from '../soundItemData';
import type { ResManager } from './resManager';

/** Plays what "sound-play" asks for, and holds the player's switch for all that sounds. */
export class SoundManager extends BaseManager {
  /** What was loaded, by path. */
  private readonly _loadList = new Map<string, Sound>();
  /** The looped sound of each path. */
  private readonly _loopList = new Map<string, number>();

  constructor(private readonly res: ResManager) {
    super();
    this.registerEventListener();
  }

  registerEventListener(): void {
    this.on('sound-play', this.onSoundPlay);
    this.on('sound-stopall', this.stopAll);
  }

  /** While off, effects are dropped and never made up for. The music is muted apart, by `soundMute`. */
  get isSoundON(): boolean {
    return audio.hasEffects;
  }
  set isSoundON(isOn: boolean) {
    audio.hasEffects = isOn;
  }

  /** Lets the music run on unheard, or be heard again. */
  soundMute(isMute: boolean): void {
    audio.hasMusic = !isMute;
  }

  onSoundPlay(request?: SoundItemData | null): void {
    if (request?.url && this.isSoundON) this.play(request.url, request.isLoop, request.isBGM);
  }

  /** Plays a sound by its path. A looped one takes the place of its earlier run. */
  play(url: string, isLoop = false, isBGM = false): void {
    const known = this._loadList.get(url);
    if (known) {
      this.playLoaded(url, known, isLoop, isBGM);
      return;
    }
    this.res.getAudio(url).then(
      (sound) => {
        this._loadList.set(url, sound);
        this.playLoaded(url, sound, isLoop, isBGM);
      },
      () => {},
    );
  }

  stop(id: number): void {
    audio.stop(id);
  }
  pauseAll(): void {
    audio.pauseAll();
  }
  stopAll(): void {
    audio.stopAll();
  }
  resumeAll(): void {
    audio.resumeAll();
  }

  private playLoaded(url: string, sound: Sound, isLoop: boolean, isBGM: boolean): void {
    if (isLoop) audio.stop(this._loopList.get(url) ?? 0);
    const id = isBGM ? audio.playMusic(sound, isLoop) : audio.playEffect(sound, isLoop);
    if (isLoop) this._loopList.set(url, id);
  }
}
