import { type Node, stopAll, type TweenEnd, to, tween } from '../../engine';

/** How a screen comes in. */
export enum eUITranstorm {
  None,
  Scale,
  MoveBotToTop,
}

/** Plays the open and close effects of one screen. A motion that is stopped counts as ended. */
export class EffectTween {
  private type = eUITranstorm.None;

  constructor(private readonly node: Node) {}

  /** Tells whether the node lived to the end. */
  async open(type: eUITranstorm): Promise<boolean> {
    this.type = type;
    if (type === eUITranstorm.Scale) return lived(await this.scaleOpen());
    if (type === eUITranstorm.MoveBotToTop) return lived(await this.moveBotToTopOpen());
    return this.node.isValid;
  }

  /** Only what grew in shrinks away; all else goes at once. */
  async close(): Promise<boolean> {
    return this.type === eUITranstorm.Scale ? lived(await this.scaleClose()) : this.node.isValid;
  }

  private scaleOpen(): Promise<TweenEnd> {
    stopAll(this.node);
    this.node.scale = 0;
    return tween(this.node, to(0.3, { scale: 1 }, 'backOut')).ended;
  }

  private scaleClose(): Promise<TweenEnd> {
    stopAll(this.node);
    this.node.scale = 1;
    return tween(this.node, to(0.3, { scale: 0 }, 'backIn')).ended;
  }

  private moveBotToTopOpen(): Promise<TweenEnd> {
    stopAll(this.node);
    this.node.y = -500;
    return tween(this.node, to(0.2, { y: 0 })).ended;
  }
}

const lived = (end: TweenEnd): boolean => end !== 'destroyed';
