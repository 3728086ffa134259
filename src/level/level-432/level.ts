import { callTied, follow, Homes, makeDraggable } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { remark } from '../../component/remark';
import { audio, call, component, type Figure, hide, type Node, Sprite, to, tween } from '../../engine';

/** She has eyes for her phone alone. He has to sit down where it stands. */
@component('kvorm_qev_level-432')
export class Level_432 extends LevelRules {
  boyNode!: Node;
  boyPosNode!: Node;
  /** She and the phone, interrupted; their pictures are off at first. */
  girl0Node!: Node;
  girl1Node!: Node;
  aixinNode!: Node;
  /** Points at him, and goes with him. */
  handNode!: Node;
  moveResetNode!: Node;
  /** She and the phone, in love. */
  spine!: Figure;
  /** The phone itself, and what she says when somebody touches it. */
  phone!: Node;
  protest!: Node;

  override start(): void {
    const { boyNode, moveResetNode } = this;
    const homes = new Homes([boyNode]);
    callTied(boyNode, () => [[this.handNode, 1]]);
    makeDraggable(boyNode, this, {
      when: () => !this.isWin,
      onMove: (touch) => follow(this.handNode, touch),
      onDrop: () => this.judge(homes),
    });
    offerGoods(moveResetNode.children, this, { clicks: true });
    const [rose] = moveResetNode.children;
    rose.on('start', () => this.interrupt(true), this);
    rose.on('lift', () => this.scheduleOnce(() => this.interrupt(false), 0.3), this);
    this.phone.on('start', () => void (!this.isWin && remark(this.protest)), this);
  }

  /** She looks up, and the phone waits. */
  private interrupt(isInterrupted: boolean): void {
    if (this.isWin) return;
    for (const still of [this.girl0Node, this.girl1Node]) still.get(Sprite).enabled = isInterrupted;
    this.spine.node.active = !isInterrupted;
  }

  private judge(homes: Homes): void {
    const { boyNode, boyPosNode, gameBase } = this;
    audio.playEffect(gameBase.clickSound);
    if (!boyNode.overlaps(boyPosNode)) {
      gameBase.showWrong(boyNode);
      homes.send(boyNode, 0.3);
      return;
    }
    this.interrupt(false);
    this.isWin = true;
    this.handNode.active = false;
    tween(
      boyNode,
      to(0.2, boyPosNode.position),
      hide(),
      call(() => this.meet()),
    );
  }

  private meet(): void {
    for (const gone of [this.girl0Node, this.girl1Node]) gone.active = false;
    this.spine.setAnimation(0, 'aniamtion2', true);
    this.aixinNode.active = true;
    this.gameBase.gameRight(1.5);
  }
}
