import { Homes, makeDraggable, swipeOf, timeline } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { remark } from '../../component/remark';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  type ClipPlayer,
  clock,
  component,
  type Figure,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Let go above or beyond these, the plate is thrown; and where nobody sees it any more. */
const [OVER_THE_DOG, PAST_THE_DOG, OUT_OF_SIGHT] = [0, 310, 620];
/** Nobody lays a plate down within so few seconds: it is thrown. */
const THROW = 0.38;

/** A fierce dog, and a plate. It flies as well as any disc, once somebody throws it who can. */
@component('kvorm_qev_level-159')
export class Level_159 extends SelfContained {
  plateNode!: Node;
  /** What else one might give to a dog, or threaten it with. */
  picnic: Node[] = [];
  startRoleNode!: Node;
  /** The plate in his hand. */
  handPlateNode!: Node;
  /** He as he throws it. */
  roleDragonBones!: Figure;
  dogAnimation!: ClipPlayer;
  /** The ground: whoever touches it, or the dog, is wrong. */
  mapNode!: Node;
  flySound!: Sound;
  dogSound!: Sound;
  /** His face, and how it looks once the dog is off. */
  face!: Sprite;
  relieved!: Picture;
  /** What he says when the plate goes to anybody else. */
  offer!: Node;

  private homes!: Homes;
  private takenAt = 0;

  override onLoad(): void {
    this.homes = new Homes([this.plateNode]);
    makeDraggable(this.plateNode, this, {
      when: (touch) => !isMultiTouch(touch) && !this.isWin,
      onStart: () => {
        stopAll(this.plateNode);
        this.takenAt = clock.time;
      },
      onDrop: (touch) => this.letGo(touch),
    });
    offerGoods(this.picnic, this);
    this.mapNode.on('start', this.onMap, this);
  }

  private letGo(touch: Touch): void {
    if (this.isWin) return;
    if (this.plateNode.overlaps(this.startRoleNode)) {
      this.throwPlate();
      return;
    }
    const isThrown = clock.time - this.takenAt < THROW && ['up', 'right'].includes(swipeOf(touch) ?? '');
    if (isThrown || this.plateNode.y > OVER_THE_DOG || this.plateNode.x > PAST_THE_DOG) {
      this.fly();
      return;
    }
    this.errorNode!.position = this.plateNode.position;
    this.slipUncut();
    this.homes.send(this.plateNode, 0.3, 'expoOut');
    remark(this.offer);
  }

  /** Thrown by the player's own hand, over the dog or past him, it flies on. */
  private fly(): void {
    this.solve({ start: 1.2, solved: 0.2, finished: 2 }, true);
    tween(this.plateNode, to(0.6, { x: OUT_OF_SIGHT, y: this.plateNode.y + 60 }));
    audio.playEffect(this.flySound);
    this.face.frame = this.relieved;
    this.chase(0.2);
  }

  /** The dog is off after it, within some seconds. */
  private chase(after: number): void {
    timeline(this, {
      [after]: () => this.dogAnimation.play('runs'),
      [after + 0.3]: () => this.onClickSound(),
      [after + 0.6]: () => this.onClickSound(),
      [after + 0.9]: () => {
        this.onClickSound();
        audio.playEffect(this.dogSound);
      },
      [after + 1.2]: () => this.onClickSound(),
    });
  }

  /** From here on nothing is judged any more. */
  private throwPlate(): void {
    this.solve({ start: 1.9, solved: 0.2, finished: 2 }, true);
    tween(this.plateNode, to(0.2, this.handPlateNode.position));
    timeline(this, {
      0.2: () => {
        this.plateNode.active = false;
        this.handPlateNode.active = true;
      },
      0.7: () => {
        this.handPlateNode.active = false;
        this.startRoleNode.active = false;
        this.roleDragonBones.node.active = true;
        this.roleDragonBones.play('reng', 1);
        audio.playEffect(this.flySound);
      },
    });
    this.chase(1.3);
  }

  private onMap(touch: Touch): void {
    if (this.isWin) return;
    this.errorNode!.worldPosition = touch.location;
    this.slipUncut();
  }
}
