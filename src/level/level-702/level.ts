import { makeDraggable } from '../../component/gesture';
import { PieceLevel } from '../../component/piece-level';
import { call, component, hide, type Node, to, tween } from '../../engine';

/** How far the cushion slides. */
const SLIDE = { left: -115, right: 115 };

/** Three pieces are missing, and the tray has two of them. The cat knows more. */
@component('kvorm_qev_level-702')
export class Level_702 extends PieceLevel {
  /** The slots: the first child of each shows it filled. */
  m1!: Node;
  m2!: Node;
  m3!: Node;
  /** The tray: its children 1, 2 and 3 belong into the slots. */
  m4!: Node;
  /** What can be slid aside. */
  m5!: Node;
  /** One more piece for the third slot, and its picture, unseen at first. */
  m6!: Node;
  m7!: Node;
  star!: Node;

  /** Slots that are filled. */
  private readonly filled = new Set<Node>();

  override onLoad(): void {
    const { m5: cushion, m6: found } = this;
    for (const piece of this.m4.children) this.addPiece(piece);
    this.posList[cushion.name] = cushion.position;
    makeDraggable(cushion, this, {
      when: () => this.state !== 1,
      axis: 'x',
      within: SLIDE,
      isFine: true,
    });
    this.posList[found.name] = found.position;
    makeDraggable(found, this, {
      when: () => this.state !== 1,
      onMove: () => {
        this.m7.put({ ...found.position, opacity: 255 });
        found.opacity = 0;
      },
      onDrop: () => this.touchEnd1(),
      onEnd: () => {
        this.m7.opacity = found.active ? 0 : 255;
        found.opacity = 255;
      },
    });
  }

  protected override judge(piece: Node): boolean {
    const slots = [this.m1, this.m2, this.m3];
    const index = slots.findIndex((slot, at) => {
      const part = this.m4.children[at + 1];
      return part && !this.filled.has(slot) && slot.overlaps(part);
    });
    if (index < 0 || this.m4.children[index + 1] !== piece) return false;
    this.fill(slots[index], piece);
    // Then nothing is left for the other one to fill.
    if (slots[index] === this.m3) for (const spare of [this.m6, this.m7]) spare.active = false;
    return true;
  }

  private touchEnd1(): void {
    const { m3: slot, m6: found, m7: shown } = this;
    if (!this.filled.has(slot) && slot.overlaps(shown)) {
      found.active = false;
      this.fill(slot, shown);
      return;
    }
    this.gameBase.showWrong(found);
    this.sendHome(found);
  }

  private fill(slot: Node, piece: Node): void {
    this.filled.add(slot);
    this.isWin = this.filled.size === 3;
    piece.offOwner(this);
    tween(
      piece,
      to(0.3, piece.parent!.toLocal(slot.worldPosition)),
      hide(),
      call(() => {
        slot.children[0].active = true;
        this.gameBase.onClickSound();
        if (this.isWin) this.finish();
      }),
    );
  }

  private finish(): void {
    const { m5: cushion, gameBase } = this;
    this.star.active = true;
    tween(cushion, to(0.2, this.posList[cushion.name]));
    this.scheduleOnce(() => {
      gameBase.playRightStarSound();
      gameBase.gameRight(0.5);
    }, 0.5);
  }
}
