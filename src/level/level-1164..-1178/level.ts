/*
 * Ties the maze to winning and failing in the level. At the start it hooks its own handlers into
 * the maze rules, which call them when a walk is over; a win swaps the figure, and a failure sends
 * it back to where it stood.
 */
import { LevelRules } from '../../component/level-base';
import type { TiledmapMaze } from '../../component/maze';
import { audio, component, type Node, type Point, type Sound, set, to, tween } from '../../engine';

/** Somebody looks for something in a maze, and is shown the way. */
@component('kvorm_qev_level-1164')
export class Level_1164 extends LevelRules {
  tmMgr!: TiledmapMaze;
  /** Its first child shows it searching, the second one after the find. */
  player!: Node;
  foundSound!: Sound;

  playerPosition!: Point;

  /**
   * The position is noted before any walk, because a failure returns the player to it.
   */
  override start(): void {
    const { player, tmMgr } = this;
    this.showPlayer('searching');
    this.playerPosition = player.position;
    tmMgr.gameWin = () => this.gameWin();
    tmMgr.gameFail = () => this.gameFail();
  }

  private showPlayer(look: 'searching' | 'found'): void {
    const [searching, found] = this.player.children;
    searching.active = look === 'searching';
    found.active = look === 'found';
  }

  private gameWin(): void {
    this.showPlayer('found');
    tween(this.player.children[1], set({ scale: 0.3 }), to(0.45, { scale: 1 }, 'backOut'));
    audio.playEffect(this.foundSound);
    this.gameBase.gameRight(0.5);
  }

  /**
   * The cross is shown where the walk ended; only half a second later does the player go back.
   */
  private gameFail(): void {
    this.gameBase.showWrong(this.player);
    this.scheduleOnce(() => {
      this.player.position = this.playerPosition;
    }, 0.5);
  }
}
