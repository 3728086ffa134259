import {
  audio,
  ClipPlayer,
  type Collider,
  call,
  collisions,
  component,
  type Figure,
  instantiate,
  type Node,
  type Prefab,
  remove,
  type Sound,
  STEP,
  to,
  tween,
} from '../../engine';
import { ActionUtils } from '../action-utils';
import { LevelBase } from '../level-base';
import { Wenzi } from '../wenzi';

/** How far a pupil looks to the side. */
const LOOK = 10;

/** A frog's tongue swings from side to side, and a tap shoots it out. It has to catch every fly. */
@component('kvorm_qev_level-166')
export class Level_166 extends LevelBase {
  /** The tongue: its height is its length, its angle the way it points. */
  shetou!: Node;
  /** Its tip, on which flies stick. */
  shetouTopBox!: Node;
  enemyLayer!: Node;
  eyesBall: Node[] = [];
  /** What the frog drops after a meal, where, and the puff that goes with it. */
  shi!: Prefab;
  shiLayer!: Node;
  dragon!: Figure;
  eatSound!: Sound;
  shiSound!: Sound;
  qingwaBody!: Node;

  /** The tongue's length at rest and at its longest, and how much it grows in a second. */
  shetouMin = 60;
  shetouMax = 500;
  shetouSpeed = 3000;
  /** 1 shoots out, -1 pulls back, 0 rests. */
  shetouDirY = 0;
  /** Degrees in a second, the side to which the tongue swings, and how far. */
  rotaSpeed = 90;
  shetouRotateDir = 1;
  shetouRotateMax = 45;
  /** The tongue is out. */
  isStretch = false;
  isEatting = false;
  /** The tongue is on its way to rest. */
  isResetting = false;

  override onLoad(): void {
    collisions.runFor(this);
  }

  override start(): void {
    this.node.offOwner(this);
    this.node.on('start', () => this.onTouchStart(), this);
    this.resetSheTou();
    for (const fly of this.enemyLayer.children) {
      fly.get(Wenzi).onCollisionEnter = (_tip, own) => this.onCollisionEnter(own);
    }
  }

  override onTouchStart(): void {
    if (!this.isGame || this.isStretch) return;
    this.onClickSound();
    this.isStretch = true;
    this.shetouDirY = 1;
    // At once: that answers the finger.
    this.stretch(STEP);
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.isGame) {
      if (this.shetouDirY === 0) this.swing(dt);
      else if (!this.isResetting) this.stretch(dt);
    }
    this.shetouTopBox.y = this.shetou.height;
  }

  // ---- The tongue --------------------------------------------------------------------------------------

  private swing(dt: number): void {
    const { shetou, shetouRotateMax: most } = this;
    shetou.angle += this.rotaSpeed * dt * this.shetouRotateDir;
    if (Math.abs(shetou.angle) > most) {
      shetou.angle = most * this.shetouRotateDir;
      this.shetouRotateDir *= -1;
    }
    const way = ((shetou.angle + 90) * Math.PI) / 180;
    for (const pupil of this.eyesBall) pupil.position = { x: Math.cos(way) * LOOK, y: Math.sin(way) * LOOK };
  }

  private stretch(dt: number): void {
    const { shetou } = this;
    // With a fly on it, the tongue goes all the way in.
    if (this.isEatting) this.shetouDirY = -1;
    const length = shetou.height + this.shetouSpeed * dt * this.shetouDirY;
    if (length > this.shetouMax) this.shetouDirY = -1;
    if (length < (this.isEatting ? 0 : this.shetouMin)) this.resetSheTou(this.isEatting);
    else shetou.height = Math.min(length, this.shetouMax);
  }

  private onCollisionEnter(own: Collider): void {
    const fly = own.node;
    fly.getComponent(ClipPlayer)?.stop();
    own.enabled = false;
    fly.parent = this.shetouTopBox;
    fly.position = { x: 0, y: 0 };
    this.isEatting = true;
    audio.playEffect(this.eatSound);
  }

  private resetSheTou(eaten = false): void {
    if (this.isResetting) return;
    this.isResetting = true;
    const isSwarmLeft = this.enemyLayer.children.length > 0;
    this.shetouTopBox.destroyAllChildren();
    if (!eaten) {
      this.rest();
      return;
    }
    this.shetou.height = 0;
    this.scheduleOnce(() => this.drop(), 0.3);
    if (isSwarmLeft) {
      tween(
        this.shetou,
        to(0.3, { height: this.shetouMin }),
        call(() => this.rest()),
      );
    } else this.cheer();
  }

  private rest(): void {
    this.shetou.height = this.shetouMin;
    this.shetouDirY = 0;
    this.isStretch = false;
    this.isEatting = false;
    this.isResetting = false;
  }

  // ---- After a meal ------------------------------------------------------------------------------------

  private drop(): void {
    const { dragon } = this;
    const dropping = this.shiLayer.add(instantiate(this.shi));
    audio.playEffect(this.shiSound);
    tween(
      dropping,
      to(0.3, { y: -50 }),
      call(() => {
        dragon.node.active = true;
        dragon.play('newAnimation', 1);
      }),
      to(0.3, { opacity: 0 }),
      remove(),
    );
  }

  private cheer(): void {
    tween(this.qingwaBody, ActionUtils.hopAction(30));
    this.schedule(() => this.onClickSound(), 0.2, 4);
    this.gameRight(0.9);
  }
}
