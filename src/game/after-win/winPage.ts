import { audio, engine, type Sound } from '../../engine';
import { GameUtils, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { formatted } from '../format';
import { GameData } from '../record';
import { givePower } from '../stamina';
import { DialogView } from '../widget';
import common from '../words';

/**
 * A page after a win. It leads on once: what a video or a share has earned is given whenever it comes, but once the
 * player has moved on, it moves nobody any more.
 */
export class WinPage extends DialogView {
  override comesUnasked = true;
  buttonSound: Sound | null = null;

  /** The player has moved on, or home. */
  protected isLeft = false;

  protected click(): void {
    audio.playEffect(this.buttonSound);
  }

  /** Asks for a video or a share. Whenever it succeeds, the reward is given, and the player moves on. */
  protected earn(asked: () => Promise<unknown>, reward: () => void, moveOn: () => void): void {
    if (this.isLeft || Platform.instance.isSharing) return;
    const onEarned = () => {
      reward();
      if (this.isValid && !this.isLeft) moveOn();
    };
    asked().then(onEarned, () => {});
  }

  /** After the last level of a mode there is no next one: home, and true. */
  protected goHomeAtTheEnd(): boolean {
    if (!GameData.instance.getIsLevelMax()) return false;
    this.goHome();
    return true;
  }

  protected goHome(): void {
    this.leaveFor(ResPath.StartScene);
  }

  protected leaveFor(scene: string): void {
    this.isLeft = true;
    // When the scene can't be loaded, the page stays and can be left again.
    engine.loadScene(scene).then(() => {
      this.isLeft = false;
    });
  }
}

/** Gives stamina and says so. */
export function rewardPower(points: number): void {
  givePower(points);
  GameUtils.showText(formatted(common.staminaAdded.zh, points));
}
