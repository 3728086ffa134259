import { PieceLevel } from '../../component/piece-level';
import { audio, component, type Node, type Sound, type Touch } from '../../engine';

/** Two photos of one party, and five differences. A ring lies over each of them, in both photos. */
@component('kvorm_qev_level-1096')
export class Level_1096 extends PieceLevel {
  /** All rings; unseen until they are found. */
  m1!: Node;
  /** The rings of the one photo and of the other, pair by pair. */
  leftArr: Node[] = [];
  rightArr: Node[] = [];
  kvorm_qev_right_ding!: Sound;

  override onLoad(): void {
    for (const ring of this.m1.children) {
      ring.opacity = 0;
      ring.bag.btnState = 0;
      // What a ring surrounds belongs to it, also once one sees that it is hollow.
      ring.touchParts.outline = (point) => ring.holds(point);
    }
  }

  /** A ring's click. */
  onBtn({ currentTarget: ring }: Touch): void {
    if (ring.bag.btnState === 1) return;
    const { leftArr, rightArr, gameBase } = this;
    const placeIn = (rings: readonly Node[]) => rings.map(({ name }) => name).lastIndexOf(ring.name);
    const index = Math.max(placeIn(leftArr), placeIn(rightArr));
    for (const found of [leftArr[index], rightArr[index]]) {
      found.opacity = 255;
      found.bag.btnState = 1;
    }
    audio.playEffect(this.kvorm_qev_right_ding);
    if (this.m1.children.some(({ opacity }) => opacity === 0)) return;
    gameBase.gameRight();
  }
}
