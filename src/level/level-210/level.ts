import { isMultiTouch, repaint, SelfContained } from '../../component/self-contained';
import { audio, ClipPlayer, component, type Node, type Picture, type Sound, type Touch } from '../../engine';

/** Items in a pocket that a tap brings out; the last two follow by themselves. */
const TAPPED = 4;
/** Seconds until an item lies above the earlier ones. */
const TO_FRONT = 0.3;
/** The thief's pocket; the other one belongs to somebody with a sweet tooth. */
const THIEF = 0;

/** Two honest faces, and two pockets that hold more than they should. */
@component('kvorm_qev_level-210')
export class Level_210 extends SelfContained {
  bgNode!: Node;
  pocketNode: Node[] = [];
  /** How each pocket looks when none, one, two... of its items are out. */
  pocketLooks: Picture[][] = [];
  badNode: Node[] = [];
  goodNode: Node[] = [];
  /** The thief's face, and how it looks once there is no way out. */
  face1Node: Node | null = null;
  caughtFace!: Picture;
  boxSound!: Sound;

  /** Items that were tapped out of each pocket. */
  pocketClickTimes = [0, 0];
  isAnim = false;
  startZIndex = 100;

  override onLoad(): void {
    for (const node of [this.bgNode, ...this.pocketNode]) node.on('start', this.onTap, this);
  }

  private onTap(touch: Touch): void {
    if (isMultiTouch(touch) || this.isAnim) return;
    const pocket = this.pocketNode.indexOf(touch.currentTarget);
    if (pocket < 0) {
      if (this.errorNode) this.errorNode.position = this.node.toLocal(touch.location);
      this.slipUncut();
      return;
    }
    if (this.pocketClickTimes[pocket] >= TAPPED) return;
    const index = this.pocketClickTimes[pocket]++;
    this.isWin = pocket === THIEF && index === TAPPED - 1;
    this.pull(pocket, index);
  }

  private pull(pocket: number, index: number): void {
    const item = (pocket === THIEF ? this.badNode : this.goodNode)[index];
    this.pocketNode[pocket].getComponent(ClipPlayer)?.play();
    repaint(this.pocketNode[pocket], this.pocketLooks[pocket][index + 1]);
    audio.playEffect(this.boxSound);
    this.isAnim = true;
    const order = ++this.startZIndex;
    this.scheduleOnce(() => {
      item.zIndex = order;
    }, TO_FRONT);
    const player = item.get(ClipPlayer);
    player.onComplete = () => this.onPulled(pocket, index);
    player.play();
  }

  private onPulled(pocket: number, index: number): void {
    this.isAnim = false;
    if (pocket === THIEF && index === 1 && this.face1Node) repaint(this.face1Node, this.caughtFace);
    if (index < TAPPED - 1) return;
    const items = pocket === THIEF ? this.badNode : this.goodNode;
    if (index + 1 < items.length) this.pull(pocket, index + 1);
    else if (pocket === THIEF) {
      this.isAnim = true;
      this.solve({ start: 0.2, solved: 0.2, finished: 2 }, true);
    }
  }
}
