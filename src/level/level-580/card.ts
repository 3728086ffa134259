import {
  Button,
  Component,
  component,
  events,
  type Node,
  type Picture,
  type Sprite,
  to,
  tween,
} from '../../engine';

declare global {
  /** What the cards tell each other and the level that has dealt them. */
  interface GameEvents {
    /** A card was tapped. */
    click: [];
    /** One more apple is found. */
    updateProgress: [];
    /** All cards but the chosen apples turn face down, or up. */
    rotateClose: [];
    rotateOpen: [];
    success: [];
  }
}

export const CardState = { open: 0, turning: 1, covered: 2, chosen: 3 } as const;

/** A card that lies open at first. It has a face and, over it, a back. */
@component('Item_580')
export class Item_580 extends Component {
  contentSprite!: Sprite;
  bg!: Node;
  /** A picture for each type; the first is the one to find. */
  contentSpriteFrame: Picture[] = [];

  type = 0;
  currentState: number = CardState.open;
  /** Seconds of each half of a turn. */
  animTime = 0.25;
  isFail = false;
  isSuc = false;

  override onLoad(): void {
    this.bg.active = false;
    this.get(Button).onClick(() => this.click());
    events.on('rotateClose', this.rotateClose, this);
    events.on('rotateOpen', this.rotateOpen, this);
    events.on('fail', () => void (this.isFail = true), this);
    events.on('success', () => void (this.isSuc = true), this);
  }

  setData(type: number): void {
    this.type = type;
    this.contentSprite.frame = this.contentSpriteFrame[type];
  }

  click(): void {
    if (this.isFail || this.isSuc) return;
    events.emit('click');
    if (this.currentState === CardState.covered) this.rotateOpen();
    if (this.currentState !== CardState.open) return;
    this.currentState = CardState.chosen;
    if (this.type !== 0) {
      events.emit('fail');
      return;
    }
    events.emit('updateProgress');
    events.emit('rotateClose');
  }

  private rotateClose(): void {
    const isFound = this.currentState === CardState.chosen && this.type === 0;
    if (this.currentState === CardState.turning || isFound) return;
    this.currentState = CardState.turning;
    this.turn(true, () => {
      this.currentState = CardState.covered;
    });
  }

  private rotateOpen(): void {
    if (this.currentState === CardState.chosen) return;
    this.currentState = CardState.chosen;
    if (this.type === 0) events.emit('updateProgress');
    this.turn(false, () => {
      if (this.type !== 0) events.emit('fail');
    });
  }

  private turn(isCovered: boolean, done: () => void): void {
    const { animTime } = this;
    tween(this.node, to(animTime, { scaleY: 0 }));
    this.scheduleOnce(() => {
      this.bg.active = isCovered;
      tween(this.node, to(animTime, { scaleY: 1 }));
    }, animTime);
    this.scheduleOnce(done, 2 * animTime);
  }
}
