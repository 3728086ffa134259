import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import {
  by,
  type ClipPlayer,
  call,
  component,
  delay,
  forever,
  type Node,
  normalized,
  type Picture,
  Sprite,
  scaled,
  subtract,
  to,
  tween,
} from '../../engine';

/** So far from the sun the cloud is out of its way. */
const CLEAR = 130;
/** Let go nearer than this, the cloud drifts back. */
const NEAR = 150;
/** So much further it drifts by itself. */
const DRIFT = 110;
/** Where the ship runs onto the ice, and where it is safe. */
const [CRASH_X, SAFE_X] = [4.874, 476.403];

/** A ship makes for an iceberg, and a cloud hides what would melt it. */
@component('kvorm_qev_level-633')
export class Level_633 extends LevelRules {
  cloud!: Node;
  sun!: Node;
  /** The rays of the sun. */
  light!: Node;
  /** The iceberg, which can melt. Its first child takes the touches. */
  iceberg!: ClipPlayer;
  ship!: Node;
  /** The ship with a free way ahead. */
  relieved!: Picture;

  private cloudStartPos!: Homes;
  private isFail = false;

  override onLoad(): void {
    const { cloud, ship, iceberg } = this;
    this.cloudStartPos = new Homes([cloud]);
    makeDraggable(cloud, this, {
      when: () => this.isOpen,
      onStart: () => this.gameBase.onClickSound(),
      onMove: () => this.getDistance() >= CLEAR && this.shine(),
      onEnd: () => this.getDistance() < NEAR && this.cloudStartPos.send(cloud, 0.3),
    });
    for (const place of [ship, iceberg.node.child(0)!]) place.on('start', this.sailOn, this);
  }

  private get isOpen(): boolean {
    return !this.isWin && !this.isFail;
  }

  private getDistance(): number {
    return this.cloud.distanceTo(this.sun);
  }

  private shine(): void {
    const { light, ship, cloud, sun } = this;
    this.isWin = true;
    light.active = true;
    ship.get(Sprite).frame = this.relieved;
    // It leaves the sun alone.
    const away = scaled(normalized(subtract(cloud.position, sun.position)), DRIFT);
    tween(cloud, by(0.8, away, 'quadOut'));
    tween(light, forever(by(2, { angle: 360 })));
    const sail = [to(2, { x: SAFE_X }), call(() => this.gameBase.gameRight(1))];
    this.scheduleOnce(() => this.iceberg.play(), 1);
    tween(ship, delay(2.5), ...sail);
  }

  /** Whoever touches the ship or the ice sets it going. */
  private sailOn(): void {
    if (!this.isOpen) return;
    this.isFail = true;
    const crash = call(() => {
      this.gameBase.showWrong();
      this.scheduleOnce(askForRestart, 1);
    });
    tween(this.ship, to(1, { x: CRASH_X }), crash);
  }
}
