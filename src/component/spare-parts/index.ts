import {
  add,
  by,
  Component,
  component,
  forever,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Touch,
  tween,
} from '../../engine';
import { Daub } from '../daub';
import { glide } from '../gesture';
import { PieceLevel } from '../piece-level';
import { SplitTexture } from '../split-picture';

// What scenes may carry, though none needs it yet.

/** Seconds of one lap of the water. */
const LAP = 1.6;

/** A picture that laps like water, so many units up and down. */
@component('waterSprite')
export class WaterSprite extends Component {
  amp = 4;

  override start(): void {
    const way = { y: this.amp };
    tween(this.node, forever(by(LAP / 2, way, 'sineInOut'), by(LAP / 2, { y: -this.amp }, 'sineInOut')));
  }
}

@component('waterSprite1')
export class WaterSprite1 extends WaterSprite {}

/** Hears a finger on its node; what follows is put in the place of these. */
@component('TouchComponent')
export class TouchComponent extends Component {
  touchStart: (touch: Touch) => void = () => {};
  touchMove: (touch: Touch) => void = () => {};
  touchEnd: (touch: Touch) => void = () => {};

  override onLoad(): void {
    this.node.on('start', (touch) => this.touchStart(touch), this);
    this.node.on('move', (touch) => this.touchMove(touch), this);
    this.node.on('lift', (touch) => this.touchEnd(touch), this);
  }
}

/** Marks a node that is being tried out. */
@component('test')
export class Test extends Component {}

/** A piece of a cut picture in a list: it tells its share of the whole. */
@component('SplitPictureItem')
export class SplitPictureItem extends Component {
  splitTexture: SplitTexture | null = null;

  get percent(): number {
    return (this.splitTexture ?? this.get(SplitTexture)).getAreaPercent();
  }
}

/** Pieces of a drawn line, of which one shows. */
@component('DrawOneLine')
export class DrawOneLine extends Component {
  lineList: readonly Node[] = [];
  /** The picture of the piece shown last. */
  curNode: Node | null = null;

  override onLoad(): void {
    this.lineList = this.node.children;
  }

  setType(index: number): void {
    this.hideAll();
    const piece = this.lineList[index];
    if (!piece) return;
    piece.active = true;
    this.curNode = piece.child('sp');
  }

  hideAll(): void {
    for (const piece of this.lineList) piece.active = false;
  }
}

/** A brush for scenes that are seen through a camera of their own. */
@component('DaubComponent')
export class DaubComponent extends Daub {
  cameraNode: Node | null = null;
  override raduis = 32;

  protected override placeOf(location: Point): Point {
    const place = super.placeOf(location);
    return this.cameraNode ? add(place, this.cameraNode.position) : place;
  }
}

/** Seconds in which a piece goes home, and until it is told that it was wrong. */
const [HOME, TOLD] = [0.1, 0.5];

/** Pieces without a task: whatever is carried goes home, with a wrong mark. */
@component('kvorm_qev_level-574-1')
export class Level_574_1 extends PieceLevel {
  m1: Node | null = null;
  m2: Node | null = null;
  m3: Node | null = null;
  m4: Node | null = null;
  m5: Node | null = null;
  m6: Node | null = null;
  dingSound: Sound | null = null;
  boxSound: Sound | null = null;
  frameArray: Picture[] = [];

  onBtn(): void {}

  protected override touchEnd(piece: Node): void {
    if (this.state === 1) return;
    this.isClicked = false;
    glide(piece, this.posList[piece.name], HOME);
    this.scheduleOnce(() => this.gameBase.showWrong(piece), TOLD);
  }
}
