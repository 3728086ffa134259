import { audio, component, Mask, type Node, type Sound, to, tween } from '../../engine';
import { offerGoods } from '../goods';
import { SelfContained } from '../self-contained';
import { ColoringKind } from './coloring';

/** Ends a level of boards and colours: the whole picture appears, and the boards' outlines go. */
@component('kvorm_qev_level-20')
export class ColoringLevel extends SelfContained {
  /** The finished picture, unseen until the win. */
  endWordNode!: Node;
  /** Seconds in which it appears. */
  appears = 0.2;
  /** Seconds for which it is looked at. */
  shown = 1;
  /** Whether the boards show their whole pictures, too. */
  opensBoards = false;
  /** Heard when the picture appears. */
  doneSound: Sound | null = null;
  /** What colours nothing here. */
  decoys: Node[] = [];

  protected get kind(): ColoringKind {
    return this.get(ColoringKind);
  }

  override onLoad(): void {
    const ground = this.node.child('bg');
    if (ground) ground.active = false;
    this.kind.gameRight = () => this.gameRight();
    offerGoods(this.decoys, this, { clicks: true, isRaised: true, isUnmarked: true });
  }

  gameRight(): void {
    this.solve({ start: 0.2, solved: 0.7, finished: this.shown, onShow: () => this.reveal() }, true);
  }

  protected reveal(): void {
    const { boards, followers } = this.kind;
    audio.playEffect(this.doneSound);
    tween(this.endWordNode, to(this.appears, { opacity: 255 }));
    for (const follower of followers) tween(follower, to(0.3, { opacity: 0 }));
    if (this.opensBoards) for (const board of boards) board.get(Mask).enabled = false;
  }
}

/** The same for boards made of squares: the grey picture goes, too. */
@component('kvorm_qev_level-117')
export class SquaresLevel extends ColoringLevel {
  protected override reveal(): void {
    super.reveal();
    tween(this.kind.colorAreaPolygonCollider.node, to(0.3, { opacity: 0 }));
  }
}
