import { ActionUtils } from '../../component/action-utils';
import { makeDraggable, timeline } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  audio,
  by,
  component,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';

/** So near the bowl the dream is not eaten, and so near the mouth it is, in units. */
const NEAR = 120;

/** A hungry man dreams of food beside an empty bowl. The dream itself feeds him. */
@component('kvorm_qev_level-167')
export class Level_167 extends LevelBase {
  /** The thought bubble with the food. */
  dream!: Node;
  /** The bowl. */
  wan!: Node;
  mouth!: Node;
  face!: Sprite;
  /** Hungry, with his mouth open, and full. */
  imgFaces: Picture[] = [];
  /** A burp. */
  dage!: Sound;
  crab!: Node;
  pinch!: Sound;

  private originPos: Point = vec();

  override start(): void {
    this.originPos = this.dream.position;
    makeDraggable(this.dream, this, {
      when: () => this.isGame,
      onStart: (touch) => this.take(touch),
      onMove: () => this.taste(),
      onDrop: (touch) => this.showWrong(touch),
      onEnd: () => this.letGo(),
    });
  }

  /** The crab pinches, and the coconut shakes its head. */
  onDecoy({ currentTarget: decoy }: Touch): void {
    this.onClickSound();
    tween(decoy, decoy === this.crab ? ActionUtils.hopAction(24, 2) : ActionUtils.rockAction(0.5, 16));
    if (decoy !== this.crab) return;
    tween(decoy, by(0.1, { angle: 18 }), by(0.2, { angle: -36 }), by(0.1, { angle: 18 }));
    audio.playEffect(this.pinch);
  }

  private take(touch: Touch): void {
    touch.stopPropagation();
    tween(this.dream, ActionUtils.rockAction(0.4, 6));
    this.look(1);
  }

  private taste(): void {
    if (this.wan.distanceTo(this.dream) < NEAR) return;
    if (this.dream.distanceTo(this.mouth) < NEAR) this.eat();
  }

  private letGo(): void {
    if (!this.isGame) return;
    this.look(0);
    this.dream.position = this.originPos;
  }

  private eat(): void {
    const { dream, mouth } = this;
    this.gameRight(1.5);
    dream.offOwner(this);
    this.look(1);
    tween(dream, to(0.5, { scale: 0, ...dream.parent!.toLocal(mouth.worldPosition) }));
    timeline(this, { 0.8: () => audio.playEffect(this.dage), 1.7: () => this.look(2) });
  }

  private look(index: number): void {
    this.face.frame = this.imgFaces[index];
  }
}
