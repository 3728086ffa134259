import { glide, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  call,
  component,
  type Figure,
  type Node,
  type Point,
  type Sound,
  to,
  tween,
  vec,
} from '../../engine';

/** From so far, in units, the pen smells of lunch, and the sheep takes notice. */
const [NEAR, NOTICED] = [200, 260];
/** The bait stays in the field and below the pen. */
const WITHIN = { left: -300, right: 300, top: 0 };

/** No dog and no bell moves this sheep. What grows in the field does. */
@component('kvorm_qev_level-454')
export class Level_454 extends LevelRules {
  sheepNode!: Node;
  sheepSpine!: Figure;
  radish!: Node;
  /** Who thinks that sheep can be driven. */
  shepherds: Node[] = [];
  /** The gate, shut and open. */
  doorStatsNode: Node[] = [];
  /** Before the gate, and in the pen. */
  pathNodes: Node[] = [];
  /** The radish grows in the one; held, it is in front of all. */
  itemLayer!: Node;
  shelterLayer!: Node;
  pullSound!: Sound;
  bleatSound!: Sound;
  gateSound!: Sound;
  eatSound!: Sound;

  private home: Point = vec();

  override onLoad(): void {
    const { radish } = this;
    this.home = radish.position;
    makeDraggable(radish, this, {
      within: { ...WITHIN, bottom: this.home.y },
      onStart: () => this.pull(),
      onEnd: () => this.drop(),
    });
    for (const node of [...this.shepherds, this.sheepNode]) node.on('lift', () => this.refuse(node), this);
  }

  onSheepClick(): void {
    this.gameBase.playClickSound();
  }

  /** Pushed, pulled or barked at, it stays where it is, and says so. */
  private refuse(driver: Node): void {
    if (this.isWin || !driver.overlaps(this.sheepNode)) return;
    audio.playEffect(this.bleatSound);
    this.gameBase.shakeNode(this.sheepNode, 3);
  }

  private pull(): void {
    this.shelterLayer.add(this.radish);
    audio.playEffect(this.pullSound);
  }

  private drop(): void {
    const { radish, itemLayer } = this;
    const [, pen] = this.pathNodes;
    itemLayer.add(radish);
    if (pen.distanceTo(radish) >= NEAR) {
      if (radish.distanceTo(this.sheepNode) < NOTICED) this.beg();
      glide(radish, this.home, 0.3);
      return;
    }
    this.isWin = true;
    radish.offOwner(this);
    const place = itemLayer.toLocal(pen.worldPosition);
    tween(
      radish,
      to(0.3, { ...place, angle: -90 }),
      call(() => this.getUp()),
    );
  }

  /** It would like some. Now, and here. */
  private beg(): void {
    audio.playEffect(this.bleatSound);
    this.sheepSpine.setAnimation(0, 'beg', false);
    this.sheepSpine.addAnimation(0, 'idle', true);
  }

  private getUp(): void {
    const { sheepSpine } = this;
    audio.playEffect(this.bleatSound);
    sheepSpine.setAnimation(0, 'up', false);
    sheepSpine.onComplete = (name) => {
      if (name === 'up') this.walk();
    };
  }

  private walk(): void {
    const [gate, pen] = this.pathNodes;
    this.sheepSpine.setAnimation(0, 'walk', true);
    tween(
      this.sheepNode,
      to(1, gate.position),
      call(() => this.turnIn()),
      to(1, pen.position),
      call(() => this.shut()),
    );
  }

  /** From here on it is behind the fence, and goes the other way. */
  private turnIn(): void {
    const { sheepNode, itemLayer } = this;
    itemLayer.add(sheepNode);
    sheepNode.scaleX *= -1;
  }

  private shut(): void {
    const [shut, open] = this.doorStatsNode;
    shut.active = true;
    open.active = false;
    audio.playEffect(this.gateSound);
    tween(this.radish, to(0.4, { scale: 0 }));
    this.scheduleOnce(() => audio.playEffect(this.eatSound), 0.2);
    this.sheepSpine.setAnimation(0, 'idle', true);
    this.gameBase.gameRight(1);
  }
}
