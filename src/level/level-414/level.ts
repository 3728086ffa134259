import { glide, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  ClipPlayer,
  call,
  component,
  type Node,
  type Point,
  type Sound,
  to,
  tween,
} from '../../engine';

/** How much faster than drawn he is glad. */
const GLAD_SPEED = 2;

/** He sees nothing of the film. It is of no use to blow at him: the hat before him has to go. */
@component('kvorm_qev_level-414')
export class Level_414 extends LevelRules {
  /** The fan. */
  tuyereNode!: Node;
  /** Its place beside the girl. */
  girlPosNode!: Node;
  /** He before and after, and she with and without her hat. */
  boyNode!: Node;
  boyNode1!: Node;
  girl0Node!: Node;
  girl1Node!: Node;
  starSound!: Sound;

  private isPair = false;
  private startPoint!: Point;

  override start(): void {
    this.startPoint = this.tuyereNode.position;
    makeDraggable(this.tuyereNode, this, { when: () => !this.isPair, onDrop: () => this.putDown() });
  }

  private putDown(): void {
    const { gameBase, tuyereNode, girlPosNode } = this;
    gameBase.playClickSound();
    if (!girlPosNode.overlaps(tuyereNode)) {
      gameBase.showWrong(tuyereNode);
      glide(tuyereNode, this.startPoint, 0.3);
      return;
    }
    this.isPair = true;
    tween(
      tuyereNode,
      to(0.2, girlPosNode.position),
      call(() => this.blow()),
    );
  }

  /** The wind takes the hat along. */
  private blow(): void {
    this.girl0Node.active = false;
    this.girl1Node.active = true;
    audio.playEffect(this.starSound);
    this.boyNode.active = false;
    this.boyNode1.active = true;
    for (const part of this.boyNode1.children.slice(0, 2)) {
      const player = part.getComponent(ClipPlayer);
      if (!player) continue;
      player.speeds = { [player.clips[0].name]: GLAD_SPEED };
      player.play();
    }
    this.gameBase.gameRight(1.5);
  }
}
