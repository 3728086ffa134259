/*
 * Leads a powder manicure from one tool to the next. The end of step 0 sends the first tool off
 * and opens the colour choice; the next end fades the brush and starts the filing through
 * onPolished. When overCB is called, the ornament choice opens. The progress bar is set back to 0
 * at each of these handovers.
 */
import { OrnateManicure } from '../../component/beauty-parlour';
import { audio, call, component, delay, Figure, hide, type Node, to, tween } from '../../engine';

/** Where tools go that have done their work. */
const AWAY = { x: 554.164, y: -393.007 };

/** Powder in a form, filed in its colour, and something pretty on each nail. */
@component('kvorm_qev_level-283')
export class Level_283 extends OrnateManicure {
  mouldNode!: Node;

  protected readonly finalShape = 1;
  protected readonly ornaments = 2;

  /**
   * Replaces the base handling without calling it, so finishing the daub and letting go of the
   * tool have to happen here.
   */
  protected override onStepEnd(step: number): void {
    const { daubs, items, makeUpProgress, mouldNode } = this;
    daubs[step].drawFinish();
    // No tool has index -1, so none counts as touched while the tween moves it away.
    this.currTouchItemIndex = -1;
    if (step === 0) {
      const next = () => {
        makeUpProgress.checkOff(0);
        makeUpProgress.updateProgress(0);
        mouldNode.active = true;
        this.colorSelectRoot.initView(1, this.levelID, false, 1.87);
      };
      // `next` comes last in the tween: the tool takes 0.5 s to leave and another 0.5 s passes
      // before the mould and the colours appear.
      tween(items[0], to(0.5, AWAY), delay(0.5), hide(), call(next));
      return;
    }
    audio.playEffect(this.starSound);
    tween(
      items[1],
      to(0.5, { opacity: 0 }),
      call(() => this.onPolished()),
    );
  }

  protected onPolished(): void {
    const { makeUpProgress } = this;
    this.mouldNode.getComponent(Figure)?.play('move2', 1);
    makeUpProgress.checkOff(1);
    // Gives the mould's `move2` clip 0.67 s before the filing view opens in the chosen colour.
    this.scheduleOnce(() => {
      makeUpProgress.updateProgress(0);
      this.rubbingNailsRoot.initView(this.colorIndex);
    }, 0.67);
  }

  /**
   * The index arrives as text, so `+index` is needed for the strict comparison: '2' becomes 2 and
   * leaves just the child at place 2 active.
   */
  override setColorIndex(index: string): void {
    super.setColorIndex(index);
    // Each colour has its own bristles.
    for (const [place, bristles] of this.items[1].children.entries()) bristles.active = place === +index;
  }

  override overCB(): void {
    const { makeUpProgress } = this;
    makeUpProgress.checkOff(2);
    this.decorateSelectRoot.initView(0, this.levelID, false, 1);
    // Waits 1 s, the same figure that is passed to the ornament choice above, before the bar is
    // set back.
    this.scheduleOnce(() => makeUpProgress.updateProgress(0), 1);
  }
}
