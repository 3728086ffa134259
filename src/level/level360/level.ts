import { CarryLevel } from '../../component/carry-level';
import {
  audio,
  by,
  call,
  component,
  forever,
  type Node,
  type Picture,
  repeat,
  type Sound,
  type Sprite,
  screen,
  set,
  tween,
} from '../../engine';

/** Seconds that the chick takes from one side to the other, and how many screens that is. */
const [WALK, SCREENS] = [5, 1.3];
/** How far it sways, in degrees. */
const SWAY = 60;
/** Seconds until the right mark. */
const SETTLED = 1;

/** A chick out for a walk stops for nobody. It won't go to the cage, so the cage has to come to it. */
@component('kvorm_qev_level360')
export class Level360 extends CarryLevel {
  /** The chick on its walk, and its body, which waddles. */
  duckRoot!: Node;
  duck1!: Node;
  /** The chick in the cage. */
  duck2!: Node;
  cageRoot!: Node;
  /** Who has run after it all morning. */
  farmerFace!: Sprite;
  gladFace!: Picture;
  chirp!: Sound;

  override onLoad(): void {
    const { duckRoot, duck1, duck2 } = this;
    duck2.active = false;
    this.click_event1(this.cageRoot);
    this.wrongToTouch(duckRoot);
    tween(duckRoot, forever<Node>(set(duckRoot.position), by(WALK, { x: -SCREENS * screen.width })));
    tween(duck1, forever<Node>(by(0.5, { angle: SWAY }), by(0.5, { angle: -SWAY })));
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.isEnd) this.checkResult();
  }

  /** The cage also catches what walks into it by itself. */
  checkResult(): void {
    const [chick, cage] = [edges(this.duckRoot), edges(this.cageRoot)];
    const isInside =
      chick.left > cage.left &&
      chick.right < cage.right &&
      chick.bottom > cage.bottom &&
      chick.top < cage.top;
    if (isInside) this.lockUp();
  }

  private lockUp(): void {
    const { duckRoot, duck2, rightNode } = this;
    this.isEnd = true;
    duckRoot.active = false;
    duck2.active = true;
    this.farmerFace.frame = this.gladFace;
    audio.playEffect(this.chirp);
    const protest = [by(0.2, { angle: SWAY }), by(0.2, { angle: -SWAY }), call(() => this.playBtnAudio())];
    tween(duck2, repeat<Node>(10, ...protest));
    this.scheduleOnce(() => this.celebrateWith(rightNode), SETTLED);
  }
}

/** The sides of a node's own box round its place in the world. */
function edges({ worldPosition: { x, y }, width, height, scaleX, scaleY }: Node) {
  const [side, up] = [(width * scaleX) / 2, (height * scaleY) / 2];
  return { left: x - side, right: x + side, bottom: y - up, top: y + up };
}
