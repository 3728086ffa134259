/*
 * Runs a shredder that must be switched on before it accepts photos. A dropped photo is checked by
 * takes; if accepted, it is moved over the mouth, put inside its mask and drawn down while strips
 * fall out below. Photos are counted twice, when accepted and when gone, since more than two
 * seconds lie between: the win is settled by the first count, the ending by the second.
 */
import { offerGoods } from '../../component/goods';
import { NumberedLevel } from '../../component/numbered-level';
import { by, call, component, host, instantiate, type Node, parallel, to, tween } from '../../engine';

/** Photos that nobody must ever see, and a shredder that somebody has switched off. */
@component('kvorm_qev_level1050')
export class Level1050 extends NumberedLevel {
  shredder!: Node;
  light!: Node;
  /** The switch, off and on. */
  onBtn!: Node;
  offBtn!: Node;
  barAnimRoot!: Node;
  /**
   * An inactive pattern for the strips; only copies of it are shown.
   */
  barPrefab!: Node;
  /** The mouth. */
  targetArea!: Node;
  photos: Node[] = [];

  /**
   * Off at the start, so even a photo dropped right on the mouth is refused until turn(true) has
   * run.
   */
  isOn = false;
  completedCount = 0;
  private fedCount = 0;
  protected override readonly quakes = false;

  override onLoad(): void {
    offerGoods(this.photos, this, { isRaised: true, takes: (photo) => this.takes(photo) });
    this.onBtn.on('end', () => this.turn(true), this);
    this.offBtn.on('end', () => this.turn(false), this);
    this.shredder.on('end', this.wrongAt, this);
  }

  /**
   * Both pictures of the switch lie in the same place, so exactly one of them may be active.
   */
  private turn(isOn: boolean): void {
    this.playBtnAudio();
    this.isOn = isOn;
    this.onBtn.active = !isOn;
    this.offBtn.active = isOn;
  }

  /**
   * Clicks for any drop, then tells the goods whether the photo was accepted.
   */
  private takes(photo: Node): boolean {
    this.playBtnAudio();
    const isFed = this.isOn && photo.overlaps(this.targetArea);
    if (isFed) this.shred(photo);
    return isFed;
  }

  private shred(photo: Node): void {
    // The level's own handlers come off first, so that a photo on its way in can't be offered
    // again.
    photo.offOwner(this);
    this.fedCount++;
    // True as soon as the last photo is accepted, while isEnd waits until that photo has gone
    // through.
    this.isWin = this.fedCount === this.photos.length;
    const { targetArea } = this;
    // A point 100 above the mouth, turned into the coordinates of the photo's present parent.
    // There a photo 176 high ends 12 above the mouth's edge, so the mask cuts nothing off when it
    // changes parents.
    const above = photo.parent!.toLocal(targetArea.toWorld({ x: 0, y: 100 }));
    tween(
      photo,
      to(0.3, { ...above, angle: 0 }),
      call(() => {
        // Positions count from the parent, so the place in the world is kept and set again;
        // otherwise the photo would jump when it joins the mouth.
        const place = photo.worldPosition;
        targetArea.add(photo);
        photo.worldPosition = place;
        tween(
          photo,
          to(0.3, targetArea.position),
          call(() => {
            this.light.active = true;
            this.playBarAnim();
          }),
          by(2, { y: -photo.height }),
          call(() => this.complete(photo)),
        );
      }),
    );
  }

  private complete(photo: Node): void {
    photo.active = false;
    this.light.active = false;
    this.completedCount++;
    // With four photos, the first three calls stop here.
    if (this.completedCount < this.photos.length) return;
    this.isEnd = true;
    this.scheduleOnce(() => this.playRightAction(this.node, { x: 0, y: 130 }), 0.3);
  }

  /** Thirty strips come down, and it rattles. */
  private playBarAnim(): void {
    // One strip each 0.04 seconds, the last after 1.2, while the photo is still sinking. The
    // rattle sounds at ticks 4, 8 and so on to 28, seven times.
    for (let tick = 1; tick <= 30; tick++) {
      this.scheduleOnce(() => {
        this.createBar();
        if (tick % 4 === 0) this.playBtnAudio();
      }, tick * 0.04);
    }
  }

  private createBar(): void {
    const bar = instantiate(this.barPrefab);
    const size = Math.floor(20 * host.random()) + 20;
    const { width } = this.barAnimRoot;
    // Gives 100 to 254, or 64 to fe in hex. Staying above 15 keeps it at two digits, which the
    // six-digit colour needs.
    const part = () => Math.floor(100 + 155 * host.random()).toString(16);
    bar.put({
      active: true,
      width: size,
      height: size,
      angle: 90 * host.random(),
      x: -width / 2 + size + (host.random() * width) / 2,
      y: 0,
      color: `#${part()}${part()}${part()}`,
    });
    this.barAnimRoot.add(bar);
    // The fade takes between 1.5 and 4.5 seconds, so it may end before or after the fall of 3.
    tween(bar, parallel<Node>(by(3, { y: -300 }), to(1.5 + 3 * host.random(), { opacity: 0 })));
  }
}
