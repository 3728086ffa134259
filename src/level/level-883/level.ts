import { callWheel } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  component,
  type Node,
  type Picture,
  type Point,
  type Sprite,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How far each leg can be turned, in degrees; at 0 it lies flat. */
const [RIGHT, LEFT] = [-48.503, 160];
/** So many degrees off are flat enough. */
const FLAT = 5;

const between = (least: number, value: number, most: number) => Math.min(most, Math.max(least, value));
const degreesOf = ({ x, y }: Point) => (Math.atan2(y, x) * 180) / Math.PI;

/** A robot learns gymnastics. Each leg turns about its screw, also both at once. */
@component('kvorm_qev_level-883')
export class Level_883 extends LevelRules {
  right!: Node;
  leftDown!: Node;
  /** A touch here is wrong. */
  wrongArea!: Node;
  face!: Sprite;
  /** Does nothing, as it says. */
  btnSure!: Node;
  rightCircleSp!: Sprite;
  leftCircleSp!: Sprite;
  /** The face in the end. */
  sf!: Picture;
  /** A screw at rest, and one whose leg is held. */
  colorSfs: Picture[] = [];

  override onLoad(): void {
    this.wrongArea.on(
      'end',
      (touch) => {
        this.onClickSound();
        if (touch.touches.length === 1) this.gameBase.showWrong(touch);
      },
      this,
    );
    this.btnSure.on('start', () => this.gameBase.onClickSound(), this);
    this.turns(this.right, this.rightCircleSp, RIGHT, 0);
    this.turns(this.leftDown, this.leftCircleSp, 0, LEFT);
  }

  override update(): void {
    const isFlat = [this.right, this.leftDown].every(({ angle }) => Math.abs(angle) <= FLAT);
    if (this.isWin || !isFlat) return;
    for (const screw of [this.rightCircleSp, this.leftCircleSp]) screw.frame = this.colorSfs[0];
    this.face.frame = this.sf;
    for (const leg of [this.right, this.leftDown]) tween(leg, to(0.2, { angle: 0 }));
    this.gameBase.gameRight(0.5);
  }

  /** Lets a leg follow a finger that goes round its joint. */
  private turns(leg: Node, screw: Sprite, least: number, most: number): void {
    const around = ({ location }: Touch) => degreesOf(subtract(location, leg.parent!.worldPosition));
    let before = 0;
    callWheel(leg);
    leg.on(
      'start',
      (touch) => {
        this.gameBase.onClickSound();
        if (this.isWin) return;
        before = around(touch);
        screw.frame = this.colorSfs[1];
      },
      this,
    );
    leg.on(
      'move',
      (touch) => {
        if (this.isWin) return;
        const now = around(touch);
        // The short way round, also where the angles leap.
        const turned = ((now - before + 540) % 360) - 180;
        before = now;
        leg.angle = between(least, leg.angle + turned, most);
      },
      this,
    );
    leg.on('lift', () => void (screw.frame = this.colorSfs[0]), this);
  }
}
