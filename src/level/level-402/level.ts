import { DaubRules } from '../../component/daub-game';
import { Homes, makeDraggable } from '../../component/gesture';
import { remark } from '../../component/remark';
import { audio, component, type Label, type Node, type Picture, type Sound, type Sprite } from '../../engine';

/** What the thermometer shows after each tool. */
const TARGETS = [75, 50, 25];

/** She is as red as a lobster. Three things cool her down, one after the other. */
@component('kvorm_qev_level-402')
export class Level_402 extends DaubRules {
  starNode!: Node;
  starSound!: Sound;
  /** A backdrop for each step. */
  daub_bgNode: Node[] = [];
  faceSpriteFrame: Picture[] = [];
  faceNode!: Sprite;
  /** The first heat, and the falling one. */
  temperatureLabel0!: Label;
  temperatureLabel1!: Label;
  cloud!: Node;
  /** What she says of its shade. */
  shade!: Node;
  temperature = 100;
  isChange = false;
  overValue = 75;

  protected readonly thresholds = [0.6, 0.7, 0.8];

  override start(): void {
    super.start();
    // It cools nothing where it lies: it has to be rubbed.
    this.daubGame.onItemDragEnd = (index) => this.gameBase.shakeNode(this.daubGame.items[index]);
    const homes = new Homes([this.cloud]);
    makeDraggable(this.cloud, this, {
      onDrop: () => {
        homes.send(this.cloud, 0.3);
        remark(this.shade);
      },
    });
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.isChange) return;
    this.temperature = Math.max(this.overValue, this.temperature - 1);
    this.isChange = this.temperature > this.overValue;
    this.temperatureLabel1.string = `${this.temperature}`;
  }

  protected override onFull(index: number): void {
    const { daubGame, daub_bgNode: grounds } = this;
    const { daubs, items } = daubGame;
    const next = index + 1;
    items[index].active = false;
    this.faceNode.frame = this.faceSpriteFrame[index];
    audio.playEffect(this.starSound);
    if (next < daubs.length) {
      grounds[index].active = false;
      daubs[next].canDraw = true;
      for (const node of [daubs[next].node, grounds[next], items[next]]) node.active = true;
    } else {
      this.starNode.active = true;
      this.gameBase.gameRight(1);
    }
    this.temperatureLabel0.node.active = false;
    this.temperatureLabel1.node.active = true;
    this.overValue = TARGETS[index];
    this.isChange = true;
    daubGame.gameStep = next;
  }
}
