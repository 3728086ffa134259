import type { DragItem } from '../../component/drag-item';
import { LevelRules } from '../../component/level-base';
import {
  ClipPlayer,
  call,
  component,
  distance,
  type Figure,
  type Label,
  type Node,
  type ProgressBar,
  to,
  tween,
} from '../../engine';
import { Language } from '../../language';
import words from './words';

/** How well each outfit does, as a share. */
const SCORES = [0.5, 0.3, 0.9, 0.8, 1.2];
/** The one that does best. */
const BEST = 4;
/** An outfit is let go above his feet by so much, and less than this far from there. */
const [CHEST, REACH] = [317, 150];

/** A snowman on a hot day, and five things that he might wear. */
@component('kvorm_qev_level-389')
export class Level_389 extends LevelRules {
  dragItem!: DragItem;
  scoreText!: Label;
  scoreProg!: ProgressBar;
  roleNode!: Node;
  roleSpine!: Figure;

  override start(): void {
    const { dragItem, roleSpine } = this;
    this.showScore(0);
    this.scoreProg.progress = 0;
    roleSpine.onComplete = () => this.play('daiji', true);
    dragItem.onItemDragStartCallBack = (_, index) => {
      if (!this.gameBase.isGame) return;
      dragItem.canDrag[index] = true;
      this.gameBase.onClickSound();
    };
    dragItem.onItemDragEndCallBack = (_, index) => {
      if (this.gameBase.isGame) this.tryOn(index);
    };
  }

  private tryOn(index: number): void {
    const { dragItem, roleNode } = this;
    const item = dragItem.items[index];
    const chest = roleNode.worldPosition;
    if (distance(item.worldPosition, { x: chest.x, y: chest.y + CHEST }) >= REACH) {
      dragItem.resetItemPos(index);
      return;
    }
    this.showScore(SCORES[index]);
    tween(
      this.scoreProg,
      to(0.2, { progress: SCORES[index] }),
      call(() => {
        if (this.isWin) this.getComponent(ClipPlayer)?.play();
      }),
    );
    this.roleSpine.setSkin(`${index}`);
    this.play('dd', false);
    item.active = false;
    if (index !== BEST) return;
    this.gameBase.gameRight(1.5);
    dragItem.active = false;
    this.isWin = true;
  }

  private showScore(score: number): void {
    this.scoreText.string = Language.formatStr(words.cool.zh, Math.floor(100 * score));
  }

  private play(name: string, loop: boolean): void {
    this.roleSpine.setAnimation(0, name, loop);
  }
}
