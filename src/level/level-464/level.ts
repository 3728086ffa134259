import { Homes, makeDraggable, timeline } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { askForRestart } from '../../component/outcome';
import {
  audio,
  ClipPlayer,
  call,
  component,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The meat changes hands at half the speed at which the clip was drawn. */
const CALMLY = 0.5;
/** Where the wrong mark shows when somebody has been caught: on the place where he stood. */
const CAUGHT = { x: -229.226, y: -70 };

/**
 * A hungry caveman, a piece of meat, and a big cat that watches both. Whoever takes the meat in the open is caught;
 * behind a leaf nobody sees him.
 */
@component('kvorm_qev_level-464')
export class Level_464 extends LevelRules {
  /** Its clips show what the cat does; "leopard2" is the cat as it leaps. */
  game!: Node;
  meat!: Node;
  /** The question over his head. */
  doubt!: Node;
  /** All that one sees of him behind the leaf. */
  eyes!: Node;
  leaf!: Node;
  leafPos!: Node;
  boy0!: Node;
  /** The same with his dinner. */
  boy1!: Node;
  smoke!: Node;
  roarSound!: Sound;
  scuffleSound!: Sound;
  eatSound!: Sound;

  /** He is hidden. */
  private isPair = false;
  private homes!: Homes;

  override start(): void {
    const { meat, leaf } = this;
    this.homes = new Homes([meat, leaf]);
    for (const piece of [meat, leaf]) piece.on('start', () => this.gameBase.onClickSound(), this);
    makeDraggable(meat, this, {
      isRaised: true,
      when: () => !this.isWin,
      onDrop: (touch) => this.dropMeat(touch),
    });
    makeDraggable(leaf, this, {
      isRaised: true,
      when: () => !this.isPair,
      onDrop: (touch) => this.dropLeaf(touch),
    });
  }

  private dropMeat(touch: Touch): void {
    const { meat, boy0, leafPos } = this;
    // While the leaf is on its way he can still be seen, but he is as good as hidden.
    if (!this.isPair && boy0.active && meat.overlaps(boy0)) this.getCaught();
    else if (!meat.overlaps(leafPos)) this.refuse(meat, touch);
    else if (this.isPair) this.dine();
  }

  private dropLeaf(touch: Touch): void {
    const { leaf, leafPos, boy0 } = this;
    if (!leaf.overlaps(boy0)) {
      this.refuse(leaf, touch);
      return;
    }
    this.isPair = true;
    tween(
      leaf,
      to(0.3, leafPos.position),
      call(() => this.hide()),
    );
  }

  private refuse(piece: Node, touch: Touch): void {
    this.homes.send(piece, 0.3);
    this.gameBase.showWrong(touch);
  }

  private hide(): void {
    this.boy0.active = false;
    this.doubt.active = false;
    this.eyes.active = true;
    this.eyes.getComponent(ClipPlayer)?.play();
  }

  private dine(): void {
    const player = this.game.get(ClipPlayer);
    this.isWin = true;
    this.meat.active = false;
    player.speeds['-464-2'] = CALMLY;
    player.play('-464-2');
    audio.playEffect(this.eatSound);
    this.scheduleOnce(() => this.gameBase.gameRight(1), 1.67);
  }

  /** In the open, with meat in his hands. */
  private getCaught(): void {
    const { meat, leaf, boy0, boy1, doubt, smoke, game, gameBase } = this;
    leaf.offOwner(this);
    for (const gone of [meat, boy0, doubt]) gone.active = false;
    boy1.active = true;
    game.getComponent(ClipPlayer)?.play();
    audio.playEffect(this.roarSound);
    timeline(this, {
      1.42: () => {
        smoke.active = true;
        for (const gone of [boy0, boy1, game.child('leopard2')!]) gone.active = false;
        audio.playEffect(this.scuffleSound);
      },
      2: () => {
        gameBase.wrongNode!.position = CAUGHT;
        gameBase.showWrong();
      },
      3: askForRestart,
    });
  }
}
