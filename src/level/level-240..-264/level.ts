import type { DrawOneGame, MapData } from '../../component/draw-one';
import { LevelBase } from '../../component/level-base';
import { audio, component, type Node, type Sound } from '../../engine';

/** The right mark appears above the cow's head, below the question, and as a whole on the screen. */
const MARK = { above: 180, highest: 265, aside: 240 };

/** The cow goes along a line that collects all coins. */
@component('kvorm_qev_level-240')
export class Level_240 extends LevelBase {
  drawOneGame!: DrawOneGame;
  board!: MapData;
  /** Shows in the first level how to draw. */
  handNode: Node | null = null;
  gladSound!: Sound;
  /** Where the right mark appears. */
  markNode!: Node;

  override start(): void {
    super.start();
    const { drawOneGame } = this;
    drawOneGame.setMap(this.board);
    drawOneGame.onFinishCallBack = () => this.onFinishCallBack();
    drawOneGame.onStartMove = () => this.onStartMove();
  }

  private onFinishCallBack(): void {
    audio.playEffect(this.gladSound);
    const { markNode, drawOneGame } = this;
    const { x, y } = this.node.toLocal(drawOneGame.nRole.worldPosition);
    markNode.position = {
      x: Math.max(-MARK.aside, Math.min(MARK.aside, x)),
      y: Math.min(MARK.highest, y + MARK.above),
    };
    this.gameRight(1, markNode);
  }

  /** The line is whole: the walk is only to be looked at. */
  private onStartMove(): void {
    this.isWin = true;
    if (this.handNode) this.handNode.active = false;
  }
}
