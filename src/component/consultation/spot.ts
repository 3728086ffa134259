import {
  component,
  type Figure,
  type Node,
  type NodeData,
  node,
  type Point,
  picture,
  subtract,
} from '../../engine';
import { foundRing, holdGlass, searchGlass, showsWhole, slideGlass, stampRing } from '../search-glass';
import { SelfContained } from '../self-contained';

/** Of what the glass shows. */
const RADIUS = 118;

/** Somebody hurts somewhere. A glass shows what is inside; let go over the right spot, and it is found. */
@component('kvorm_qev_level-37')
export class Level_37 extends SelfContained {
  /** The glass. */
  moveNode1!: Node;
  /** What is seen through it. */
  roleParentNode1!: Node;
  /** What of the glass has to hold the spot. */
  glassRealRect!: Node;
  /** The sought spot. */
  rightCheckNode!: Node;
  /** The ring that is put round it. */
  redCirle!: Node;
  /** The patient: plays "relief" once the spot is found. */
  patient: Figure | null = null;

  touchEndFlag = true;

  override onLoad(): void {
    holdGlass(this, this.moveNode1, {
      slide: (way) => this.slide(way),
      look: () => void (showsWhole(this.glassRealRect, this.rightCheckNode) && this.showRedCirle()),
    });
  }

  private slide(way: Point): void {
    slideGlass(this.moveNode1, [this.roleParentNode1], way);
  }

  private showRedCirle(): void {
    const { moveNode1, redCirle } = this;
    this.isWin = true;
    redCirle.active = true;
    this.slide(subtract(redCirle.position, moveNode1.position));
    this.patient?.play('relief');
    stampRing(redCirle, () => this.succeed({ start: 0.2, solved: 0.2, finished: 1 }));
  }
}

interface Consultation {
  /** What everybody sees, from the rear to the front. */
  outside: readonly NodeData[];
  /** The same places, as they show through the glass. */
  inside: readonly NodeData[];
  /** Where it hurts, and how large the spot is. */
  spot: { x: number; y: number; size?: number };
  /** The colour of the glass, and where it lies at first if not in its usual place. */
  glass: { colour: string; x?: number; y?: number };
}

/** The scene of a search for the spot that hurts, and what its rules work with. */
export function consultation({ outside, inside, spot: { x, y, size = 50 }, glass }: Consultation) {
  const rightCheckNode = node('spot', { x, y, width: size, height: size });
  const moveNode1 = searchGlass('glass', [...inside, rightCheckNode], {
    x: 188,
    y: -422,
    ...glass,
    radius: RADIUS,
  });
  const [glassRealRect] = moveNode1.children;
  const [roleParentNode1] = glassRealRect.children;
  const redCirle = picture('ring', foundRing(size / 2 + 26), { x, y, active: false });
  return {
    scene: [...outside, moveNode1, redCirle],
    parts: { moveNode1, roleParentNode1, glassRealRect, rightCheckNode, redCirle },
  };
}
