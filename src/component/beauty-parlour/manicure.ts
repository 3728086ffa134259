/*
 * Runs a manicure from old polish to finished hand, with a press-and-hold filing stage between two
 * wiping stages. `onStepEnd(0)` hands over to the filing component, which reports held time to
 * `rubbingNailsProgress` and calls `overCB` when its clip ends. `overCB` opens the colour panel,
 * `setColorIndex` readies the second daub, and `onStepEnd(1)` calls the subclass's `onPolished`.
 * `showResult` then swaps the game for the finished hand, which calls `suc` to end the level. The
 * filing and result components reach the level as component 0 of an ancestor node, so it must stay
 * first there.
 */
import {
  audio,
  Component,
  call,
  component,
  delay,
  type Figure,
  forever,
  hide,
  type Node,
  Particles,
  type Picture,
  repeat,
  Sprite,
  to,
  tween,
} from '../../engine';
import type { DecorateSelect } from './decorate-select';
import { MakeUpLevel } from './make-up';

/** The polishes to choose from, and the nails before that. */
export const POLISHES = ['#FF2F7D', '#b339ff', '#477bff', '#9eff47', '#EACABD'];

/** Press and hold: a file runs over the nails. */
@component('RubbingNails0')
export class RubbingNails0 extends Component {
  abrasivesDB!: Figure;
  /** The dust, thrown from where the file is. */
  liziNode!: Node;
  repressTextNode!: Node;
  abrasivesNode!: Node;
  touchNode!: Node;

  protected readonly staysShown: boolean = false;
  time = 0;
  isAnim = false;

  private get owner(): Manicure {
    // Two nodes up, because `nailBar` puts the filing node inside `sanding-root`. The cast is
    // unchecked, so another depth or component order breaks every call on the owner.
    return this.node.parent!.parent!.components[0] as Manicure;
  }

  override start(): void {
    this.touchNode.on('start', this.press, this);
    this.touchNode.on('end', this.release, this);
    // The clip decides when filing is over, not the bar. `sand` lasts 3.5 seconds and the bar
    // counts to 5, so the bar stands near 3.5 / 5 = 0.7 when `overCB` sets it to 1.
    this.abrasivesDB.onComplete = () => this.finish();
  }

  initView(colour: number): void {
    const { repressTextNode, abrasivesNode, touchNode } = this;
    // One round is two blinks of 0.6 seconds and a rest of 2, so the hint repeats every 3.2
    // seconds.
    tween(
      repressTextNode,
      forever<Node>(repeat<Node>(2, to(0.3, { opacity: 0 }), to(0.3, { opacity: 255 })), delay(2)),
    );
    const colours = { startColor: POLISHES[colour], endColor: POLISHES[colour] };
    Object.assign(this.liziNode.get(Particles), colours);
    abrasivesNode.active = true;
    // The touch area opens only when the file has faded in, so no press can start before that.
    tween(
      abrasivesNode,
      to(0.3, { opacity: 255 }),
      call(() => {
        repressTextNode.active = true;
        touchNode.active = true;
      }),
    );
  }

  override update(dt: number): void {
    if (!this.isAnim) return;
    // Only held time is counted, since `release` clears `isAnim`; letting go pauses the bar and
    // loses nothing.
    this.time += dt;
    this.owner.rubbingNailsProgress(this.time / 5);
  }

  protected press(): void {
    this.owner.colorNails.active = false;
    this.isAnim = true;
    this.abrasivesNode.active = false;
    this.abrasivesDB.node.active = true;
    this.abrasivesDB.timeScale = 1;
    this.liziNode.active = true;
  }

  protected release(): void {
    // A time scale of 0 freezes the clip where it is, so the next press carries on from the same
    // nail.
    this.abrasivesDB.timeScale = 0;
    this.liziNode.active = false;
    this.isAnim = false;
  }

  protected finish(): void {
    // Cleared before `overCB`, so that no later `update` overwrites the full bar with a smaller
    // share.
    this.isAnim = false;
    for (const each of [this.abrasivesDB.node, this.repressTextNode, this.touchNode]) each.active = false;
    this.node.active = this.staysShown;
    this.owner.overCB();
  }
}

/** The same for nails that have their colour already, and keep it. */
@component('RubbingNails')
export class RubbingNails extends RubbingNails0 {
  /**
   * Plays and freezes together with the file, through the overridden `press` and `release`.
   */
  nailsNodeDB!: Figure;

  protected override readonly staysShown = true;

  override initView(colour: number): void {
    super.initView(colour);
    this.nailsNodeDB.node.color = POLISHES[colour];
  }

  protected override press(): void {
    super.press();
    this.nailsNodeDB.node.active = true;
    this.nailsNodeDB.timeScale = 1;
  }

  protected override release(): void {
    super.release();
    this.nailsNodeDB.timeScale = 0;
  }
}

const THUMB = 4;

/** The hand as it leaves the parlour. */
@component('ResultRole')
export class ResultRole extends Component {
  /** A child for each nail. The thumb comes last, and keeps its form. */
  nailRoot!: Node;
  /** The forms that nails can have. */
  nailTypeSpriteFrame: Picture[] = [];
  decorateArrNode: Node[] = [];
  /** Three sets of ornaments to choose from. */
  decorate0SpriteFrame: Picture[] = [];
  decorate1SpriteFrame: Picture[] = [];
  decorate2SpriteFrame: Picture[] = [];
  starNode!: Node;

  /** `kind` is the set that the ornament is from; without it the nails stay plain. */
  initView(shape: number, colour: number, kind?: number, ornament = 0): void {
    for (const [index, nail] of this.nailRoot.children.entries()) {
      if (index !== THUMB) nail.get(Sprite).frame = this.nailTypeSpriteFrame[shape];
      nail.color = POLISHES[colour];
    }
    // `kind` picks the set and `ornament` the picture in it: 2 and 1 give
    // `decorate2SpriteFrame[1]`. Kind 0 is a real set, hence the tests against undefined.
    const sets = [this.decorate0SpriteFrame, this.decorate1SpriteFrame, this.decorate2SpriteFrame];
    for (const each of this.decorateArrNode) {
      each.active = kind !== undefined;
      if (kind !== undefined) each.get(Sprite).frame = sets[kind][ornament];
    }
    this.node.active = true;
    this.node.opacity = 0;
    // The hand fades in for 0.4 seconds, the stars appear, and 0.3 seconds later the level is
    // told. Here the level is only one node up.
    tween(
      this.node,
      to(0.4, { opacity: 255 }),
      call(() => {
        this.starNode.active = true;
      }),
      delay(0.3),
      call(() => (this.node.parent!.components[0] as Manicure).suc()),
    );
  }
}

/** Old polish off, nails filed, a colour chosen and painted. */
export abstract class Manicure extends MakeUpLevel {
  levelID = 0;
  colorSelectRoot!: DecorateSelect;
  resultNode!: ResultRole;
  gameNode!: Node;
  rubbingNailsRoot!: RubbingNails0;
  colorNails!: Node;
  /** The polish, under what the brush wipes away. */
  daub1_bg!: Node;

  colorIndex = -1;
  protected readonly thresholds = [0.9, 0.9];

  protected override get extraTools(): readonly Node[] {
    return [this.rubbingNailsRoot.abrasivesNode];
  }

  override start(): void {
    super.start();
    this.daubs[0].enabled = true;
  }

  protected onStepEnd(step: number): void {
    const { daubs } = this;
    daubs[step].drawFinish();
    daubs[step].node.active = false;
    // The second daub is shown already, but `setColorIndex` enables it once a colour is known.
    if (step === 0) daubs[1].node.active = true;
    this.removeTool(step, () => {
      this.makeUpProgress.checkOff(step === 0 ? 0 : 1);
      if (step === 0) {
        this.makeUpProgress.updateProgress(0);
        // 4 is the last entry of `POLISHES`, which the colour panel of `nailBar` does not offer;
        // it tints the dust.
        this.rubbingNailsRoot.initView(4);
      } else this.onPolished();
    });
  }

  rubbingNailsProgress(share: number): void {
    this.makeUpProgress.updateProgress(share);
  }

  overCB(): void {
    this.rubbingNailsRoot.node.active = false;
    this.colorNails.active = false;
    this.makeUpProgress.updateProgress(1);
    // The full bar stays in sight for 0.3 seconds before it is emptied for the next step.
    this.scheduleOnce(() => {
      this.makeUpProgress.checkOff(1);
      this.makeUpProgress.updateProgress(0);
      this.colorSelectRoot.initView(1, this.levelID, false);
    }, 0.3);
  }

  setColorIndex(index: string): void {
    this.colorIndex = Number(index);
    const colour = POLISHES[this.colorIndex];
    const [, tool] = this.items;
    this.daubs[1].node.active = true;
    this.daubs[1].enabled = true;
    // In a powder manicure `nailBar` passes one node as both `colorNails` and `daub1_bg`, so this
    // brings back what `press` and `overCB` hid.
    this.daub1_bg.active = true;
    this.daub1_bg.color = colour;
    tool.active = true;
    tool.opacity = 0;
    // Only a tool with a single child is tinted; one with several children keeps their colours.
    if (tool.children.length === 1) tool.children[0].color = colour;
    tween(tool, to(0.5, { opacity: 255 }));
  }

  /** The polish is on. */
  protected abstract onPolished(): void;

  /**
   * Takes the colour from `colorIndex`, so `setColorIndex` must have run; at -1 there is no polish
   * to look up.
   */
  protected showResult(shape: number, fade: number, kind?: number, ornament?: number): void {
    tween(
      this.gameNode,
      to(fade, { opacity: 0 }),
      hide(),
      call(() => {
        this.resultNode.initView(shape, this.colorIndex, kind, ornament);
        // Timed from the start of the hand's fade, so the sound comes about 0.1 seconds after the
        // stars.
        this.scheduleOnce(() => audio.playEffect(this.starSound), 0.5);
      }),
    );
  }

  suc(): void {
    this.gameRight(2.5);
  }
}

/** A manicure that ends with an ornament on each nail. */
export abstract class OrnateManicure extends Manicure {
  decorateSelectRoot!: DecorateSelect;
  /** A child for each ornament. */
  describeIcon!: Node;

  decorateIndex = -1;
  /** The shape of the nails in the end. */
  protected abstract readonly finalShape: number;
  /** The set that its ornaments are from. */
  protected abstract readonly ornaments: number;

  setDecorateIndex(index: string): void {
    this.isWin = true;
    this.decorateIndex = Number(index);
    this.makeUpProgress.checkOff(3);
    this.makeUpProgress.updateProgress(1, true);
    this.describeIcon.children[this.decorateIndex].active = true;
    tween(this.decorateSelectRoot.node, to(0.3, { opacity: 0 }));
    // The panel is gone after 0.3 seconds, which leaves half a second to see the ornament on the
    // nails before the game fades.
    this.scheduleOnce(() => this.showResult(this.finalShape, 0.3, this.ornaments, this.decorateIndex), 0.8);
  }
}
