import { callTied, Homes, isTap, makeDraggable } from '../../component/gesture';
import { QuietLevel } from '../../component/numbered-level';
import { component, type Node, type Touch, to, tween } from '../../engine';

/** How far things can be carried: not over the bars, nor out of sight. */
const REACH = { left: -375, right: 375, bottom: -410, top: 350 };

/** Everybody holds something against the wind. Nobody looks where it comes from. */
@component('kvorm_qev_level917')
export class Level917 extends QuietLevel {
  /** The background: a drag on it pulls the whole scene. */
  touchNode!: Node;
  fanNode1!: Node;
  fanNode2!: Node;
  girlNode1!: Node;
  girlNode2!: Node;
  boardNode!: Node;
  skirtNode!: Node;
  cameraNode!: Node;

  private posList!: Homes;
  /** All that moves with the background, and between which places. */
  private panned: [node: Node, left: number, right: number][] = [];

  override onLoad(): void {
    this.panned = [
      [this.fanNode1, -500, -260],
      [this.fanNode2, -500, -260],
      [this.girlNode1, 0, 240],
      [this.girlNode2, 0, 240],
      [this.boardNode, -220, 0],
      [this.skirtNode, 0, 240],
      [this.cameraNode, 220, 460],
    ];
    this.noteHomes();
    for (const ground of [this.touchNode, this.girlNode1, this.fanNode1]) {
      callTied(ground, () => this.panned.filter(([node]) => node !== ground).map(([node]) => [node, 1]));
      ground.on('move', this.pan, this);
    }
    for (const thing of [this.boardNode, this.skirtNode, this.cameraNode]) {
      makeDraggable(thing, this, {
        when: () => !this.isEnd,
        isRaised: true,
        within: REACH,
        onDrop: () => this.release(thing),
      });
    }
  }

  private noteHomes(): void {
    this.posList = new Homes(this.panned.map(([node]) => node));
  }

  private pan({ delta }: Touch): void {
    if (this.isEnd) return;
    for (const [node, left, right] of this.panned) node.x = Math.max(left, Math.min(right, node.x + delta.x));
    this.noteHomes();
  }

  private release(thing: Node): void {
    this.posList.send(thing);
    if (thing !== this.cameraNode) return;
    this.playBtnAudio();
    this.wrongAt(thing);
  }

  onClickFan(): void {
    if (this.isEnd) return;
    this.isEnd = true;
    this.playBtnAudio();
    for (const gone of [this.fanNode1, this.girlNode1]) gone.active = false;
    for (const come of [this.fanNode2, this.girlNode2]) come.active = true;
    this.scheduleOnce(() => {
      this.playBtnAudio();
      tween(this.girlNode2, to(0.1, { x: 0, y: 0 }));
      this.celebrateWith(this.rightNode);
    }, 0.5);
  }

  /** A finger that has gone further has pulled the scene, and meant nobody. */
  onBtn(touch: Touch): void {
    if (isTap(touch)) this.wrongAt(touch);
  }
}
