import { Homes, makeDraggable, timeline } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import {
  audio,
  type ClipPlayer,
  component,
  type Figure,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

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

  private homes!: Homes;

  override onLoad(): void {
    this.homes = new Homes([this.plateNode]);
    makeDraggable(this.plateNode, this, {
      when: (touch) => !isMultiTouch(touch) && !this.isWin,
      onDrop: () => this.letGo(),
    });
    offerGoods(this.picnic, this);
    this.mapNode.on('start', this.onMap, this);
  }

  private letGo(): void {
    if (this.plateNode.overlaps(this.startRoleNode)) {
      this.throwPlate();
      return;
    }
    this.errorNode!.position = this.plateNode.position;
    this.slipUncut();
    this.homes.send(this.plateNode, 0.3, 'expoOut');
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
      1.3: () => this.dogAnimation.play('runs'),
      1.6: () => this.onClickSound(),
      1.9: () => this.onClickSound(),
      2.2: () => {
        this.onClickSound();
        audio.playEffect(this.dogSound);
      },
      2.5: () => this.onClickSound(),
    });
  }

  private onMap(touch: Touch): void {
    if (this.isWin) return;
    this.errorNode!.worldPosition = touch.location;
    this.slipUncut();
  }
}
