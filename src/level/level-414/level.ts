import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  ClipPlayer,
  call,
  component,
  distance,
  hide,
  type Node,
  type Point,
  type Sound,
  to,
  tween,
} from '../../engine';

/** How much faster than drawn he is glad. */
const GLAD_SPEED = 2;

/** The hat is off once it lies so far from where it sat, in units. */
const OFF = 150;
/** Beyond the edge of the screen. */
const AWAY = 620;

/**
 * He sees nothing of the film. It is of no use to blow at him: the hat before him has to go, by wind or by hand. Or he
 * takes the free seat.
 */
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
  /** What is in his way, and he himself; the free seat beside him. */
  hat!: Node;
  him!: Node;
  freeSeat!: Node;
  starSound!: Sound;

  private isPair = false;
  private startPoint!: Point;

  override start(): void {
    this.startPoint = this.tuyereNode.position;
    const when = () => !this.isPair;
    makeDraggable(this.tuyereNode, this, { when, onDrop: () => this.putDown() });
    const { hat, him, freeSeat } = this;
    const homes = new Homes([hat, him]);
    const offer = (thing: Node, isRight: () => boolean, help: () => void) =>
      makeDraggable(thing, this, {
        when,
        onDrop: () => {
          this.gameBase.playClickSound();
          if (isRight()) help();
          else homes.send(thing, 0.2);
        },
      });
    offer(
      hat,
      () => distance(hat.position, homes.of(hat)) > OFF,
      () => this.takeOff(),
    );
    offer(
      him,
      () => him.overlaps(freeSeat),
      () => this.changeSeats(),
    );
  }

  private putDown(): void {
    const { gameBase, tuyereNode, girlPosNode } = this;
    gameBase.playClickSound();
    if (!girlPosNode.overlaps(tuyereNode)) {
      gameBase.showWrong(tuyereNode);
      tween(tuyereNode, to(0.3, this.startPoint));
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
    this.bareHead();
    this.enjoy();
  }

  private bareHead(): void {
    this.girl0Node.active = false;
    this.girl1Node.active = true;
  }

  /** Taken off by hand, it flies on to that side. */
  private takeOff(): void {
    const { hat, girl1Node } = this;
    const side = Math.sign(hat.x) || 1;
    this.isPair = true;
    hat.reparent(this.node);
    tween(hat, to(0.5, { x: side * AWAY, angle: -side * 120 }, 'quadIn'), hide());
    girl1Node.child('hat')!.active = false;
    this.bareHead();
    this.enjoy();
  }

  /** Only the film stays where it was. */
  private changeSeats(): void {
    this.isPair = true;
    const [, ...seated] = this.boyNode1.children;
    for (const part of seated) part.x += this.freeSeat.x;
    this.enjoy();
  }

  private enjoy(): void {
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
