import { Component, component, host, type Node, type Picture, Sprite } from '../../engine';

const [LOWEST, WIDEST] = [-400, 300];

/** A balloon of a colour that chance deals; the first is the one that is wanted. It rises until it is hit. */
@component('balloon')
export class Balloon extends Component {
  balloonSpeed = 200;
  spriteIndex = 0;
  isFly = false;
  balloonImage: Picture[] = [];

  override onLoad(): void {
    this.spriteIndex = Math.floor(host.random() * this.balloonImage.length);
    this.get(Sprite).frame = this.balloonImage[this.spriteIndex];
    this.node.put({ x: host.random() * WIDEST, y: LOWEST });
    const [burst, red, other] = this.node.children;
    burst.opacity = 0;
    red.active = other.active = false;
    this.isFly = true;
  }

  override onDestroy(): void {
    host.log('log', '销毁气球');
  }

  override update(dt: number): void {
    if (this.isFly) this.node.y += this.balloonSpeed * dt;
  }

  /** What is left of it, once the bang is over. */
  showRemains(): void {
    const [burst, red, other] = this.node.children;
    burst.active = false;
    (this.spriteIndex === 0 ? red : other).active = true;
  }
}

/** The touch target of a balloon, over the whole of it. */
export const targetOf = (balloon: Node): Node => balloon.children[0];
