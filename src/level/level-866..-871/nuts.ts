import { Component, component, type Node, type Picture, type Sprite } from '../../engine';

/** The kinds of nuts; their pictures are listed in this order. */
export const itemType = { hetao: 0, banli: 1, xiaweiyiguo: 2 } as const;
export type NutKind = (typeof itemType)[keyof typeof itemType];

/** A whole nut, which rolls over the table. */
@component('NutItem1')
export class NutItem1 extends Component {
  sp!: Sprite;
  sfs: Picture[] = [];
  shadow!: Node;

  init(kind: NutKind): void {
    this.sp.frame = this.sfs[kind];
    this.sp.node.angle = 0;
  }

  /** Rolls on without slipping. */
  roll(way: number): void {
    this.node.x += way;
    this.sp.node.angle -= (way / (this.sp.node.width / 2)) * (180 / Math.PI);
  }
}

/** What was in a nut, on its way to the jar. */
@component('NutItem2')
export class NutItem2 extends Component {
  sp!: Sprite;
  sfs: Picture[] = [];

  init(kind: NutKind): void {
    this.sp.frame = this.sfs[kind];
  }
}
