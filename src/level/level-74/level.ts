import { Dialogue } from '../../component/dialogue';
import { GameState, SelfContained } from '../../component/self-contained';
import { call, component, type Figure, type Node, to, tween } from '../../engine';

/** The photo is out. */
const OUT = 2;

/** Two who swear that they love each other, and a parcel that one of them forgot. */
@component('kvorm_qev_level-74')
export class Level_74 extends SelfContained {
  /** What they say, one after the other. */
  dialogueNode: Node[] = [];
  /** The parcel, shut and open. */
  packageNode!: Node;
  dropPackage!: Node;
  photoNode!: Node;
  couple: Figure[] = [];

  override onLoad(): void {
    for (const bubble of this.dialogueNode) bubble.active = false;
    const [first, second] = this.dialogueNode.map((bubble) => bubble.get(Dialogue));
    first.init(() => second.init(() => {}));
  }

  packageHandle(): void {
    this.onClickSound();
    if (this.gameState !== GameState.Playing) return;
    tween(this.packageNode, to(0.2, { opacity: 0 }));
    tween(
      this.dropPackage,
      to(0.2, { opacity: 255 }),
      call(() => {
        this.photoNode.active = true;
        this.gameState = OUT;
      }),
    );
  }

  photoHandle(): void {
    this.onClickSound();
    if (this.gameState !== OUT) return;
    this.solve({ start: 1.3, solved: 0.2, finished: 2 }, true);
    tween(
      this.photoNode,
      to(0.5, { x: 0, y: -50, angle: 0, scale: 1 }),
      call(() => {
        for (const each of this.couple) each.play('caught');
      }),
    );
  }
}
