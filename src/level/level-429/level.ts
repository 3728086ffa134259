import { Dialogue } from '../../component/dialogue';
import { LevelRules } from '../../component/level-base';
import { ClipPlayer, component, type Node, type Picture, Sprite, to, tween } from '../../engine';

/** Nobody keeps still when tickled so often. */
const TICKLES = 3;

/** Three statues stand in the museum, and one of them has a mosquito. */
@component('kvorm_qev_level-429')
export class Level_429 extends LevelRules {
  chestNode!: Node;
  /** The statue's face and body as long as he keeps still, and when he can't any more. */
  face0!: Node;
  hand0!: Node;
  /** It gets harder with each tickle. */
  twitches!: readonly Picture[];
  face1!: Node;
  hand1!: Node;
  dialogueNode!: Node;
  insect!: Node;
  bgNode: Node[] = [];

  private times = 0;

  override start(): void {
    this.watchBackground(this.bgNode);
    this.chestNode.on('start', this.tickle, this);
  }

  private tickle(): void {
    this.gameBase.onClickSound();
    this.times++;
    if (this.times < TICKLES) {
      this.face0.get(Sprite).frame = this.twitches[this.times - 1];
      this.gameBase.shakeNode(this.hand0);
    }
    if (this.times !== TICKLES) return;
    this.isWin = true;
    for (const still of [this.face0, this.hand0]) still.active = false;
    for (const alive of [this.face1, this.hand1]) alive.active = true;
    // It makes room for what he has to say.
    this.insect.get(ClipPlayer).stop();
    tween(this.insect, to(0.6, { x: 470, y: 300 }, 'quadIn'));
    this.dialogueNode.get(Dialogue).init(() => this.gameBase.gameRight(1));
  }
}
