import { call, component, Label, type Node, to, tween } from '../../engine';
import { colours, shade } from '../../look';
import { Homes, makeDraggable } from '../gesture';
import { GameState, isCentreInside, isMultiTouch, SelfContained } from '../self-contained';

const RIGHT = 'rightItem';
const WHITE = '#ffffff';

/** Gives a tile's number its colour. A white one has a line round it, or it would be lost on its tile. */
export function inkNumber(tile: Node, colour: string): void {
  const number = tile.children[0];
  number.color = colour;
  Object.assign(number.get(Label), {
    outline: colour === WHITE ? shade(colours.warm) : null,
    outlineWidth: 5,
  });
}

/** Sums of animals: what counts are their legs. */
@component('kvorm_qev_level-62')
export class Level_62 extends SelfContained {
  /** Holds the numbers. */
  itemRootNode!: Node;
  containerNode!: Node;
  /** The question mark in the answer's place. */
  doubtNode!: Node;

  override onLoad(): void {
    const homes = new Homes(this.itemRootNode.children);
    for (const item of this.itemRootNode.children) {
      makeDraggable(item, this, {
        when: (touch) => !isMultiTouch(touch) && this.gameState === GameState.Playing,
        isRaised: true,
        onDrop: () => this.release(item, homes),
      });
    }
  }

  private release(item: Node, homes: Homes): void {
    if (!isCentreInside(item, this.containerNode)) return;
    if (item.name !== RIGHT) {
      this.gameState = GameState.Busy;
      tween(
        item,
        to(0.2, homes.of(item)),
        call(() => this.wrongAt(this.containerNode)),
      );
      this.scheduleOnce(() => {
        this.gameState = GameState.Playing;
      }, 0.5);
      return;
    }
    this.doubtNode.active = false;
    tween(
      item,
      to(0.2, this.containerNode.position),
      call(() => inkNumber(item, WHITE)),
    );
    this.gameState = GameState.Solved;
    this.scheduleOnce(() => this.succeed({ start: 0.2, solved: 0.2, finished: 2 }, true), 0.2);
  }
}

/** The same for a scene of its own. */
@component('kvorm_qev_level-63')
export class Level_63 extends Level_62 {}
