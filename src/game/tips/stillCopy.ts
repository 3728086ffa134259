import { Beginning } from '../../component/level';
import { isSlip } from '../../component/outcome';
import { isRemark } from '../../component/remark';
import {
  Component,
  type ComponentClass,
  Drawing,
  instantiate,
  Label,
  Mask,
  type Matrix,
  Node,
  RichText,
  Scratch,
  Sprite,
  TiledMap,
} from '../../engine';

/** What a picture is made of; all other components are rules or motion. */
const LOOKS = [Sprite, Label, RichText, Drawing, Mask, Scratch, TiledMap];

/** The picture of a hand that shows how. */
const GUIDE = 'backhand-index-pointing-up';

const isLook = (component: Component) => LOOKS.some((look) => component instanceof look);
const isRule = (component: Component) => !(component.constructor as ComponentClass).isEngineOwn;

/**
 * Where a picture of a level hangs, at any size: what is in it says that it stands where it does in the level. So only
 * answers find their way in it: touches and what can be seen are told wrong.
 */
export class PictureFrame extends Node {
  constructor(private readonly level: Node) {
    super('picture');
  }

  override get worldMatrix(): Matrix {
    return this.level.parent!.worldMatrix;
  }
}

/** A picture of a live scene: nothing in it moves by itself, listens or sounds. */
export class StillCopy {
  readonly root: Node;
  /** What hangs the picture up. */
  readonly frame: PictureFrame;
  /** How the live level began. */
  readonly beginning: Beginning | null;
  private readonly originals = new Map<Node, Node>();
  private readonly copies = new Map<Node, Node>();

  constructor(scene: Node) {
    this.beginning = scene.getComponent(Beginning);
    this.root = instantiate(scene);
    this.frame = new PictureFrame(scene);
    this.frame.add(this.root);
    for (const component of this.root.getComponentsInChildren(Component)) {
      if (!isLook(component)) component.destroy();
    }
    // The level's own guide would stand still beside the hand that shows the answer.
    for (const sprite of this.root.getComponentsInChildren(Sprite)) {
      if (sprite.frame?.name === GUIDE) sprite.node.active = false;
    }
    this.pair(this.root, scene);
  }

  /** The live node behind a copied one. */
  originalOf(copy: Node): Node | null {
    return this.originals.get(copy) ?? null;
  }
  /** What shows a live node; a copied one shows itself. */
  copyOf(node: Node): Node {
    return this.copies.get(node) ?? node;
  }

  /** The copy has the same shape as what it was made of. */
  private pair(copy: Node, original: Node): void {
    this.originals.set(copy, original);
    this.copies.set(original, copy);
    // What was wrong before is no part of the answer, nor is what was said in passing.
    if (isSlip(original) || isRemark(original)) copy.active = false;
    const [drawing, drawn] = [copy.getComponent(Drawing), original.getComponent(Drawing)];
    if (drawing && drawn) drawing.instructions = [...drawn.instructions];
    const [layer, wiped] = [copy.getComponent(Scratch), original.getComponent(Scratch)];
    for (const { from, radius } of wiped?.coveredCells() ?? []) layer?.dab(from, radius);
    lendRules(copy, original);
    for (const [index, child] of copy.children.entries()) this.pair(child, original.children[index]);
  }
}

/** Answers may ask a level's rules what they have drawn: on the copy, those of the live level tell. */
function lendRules(copy: Node, original: Node): void {
  const own = copy.getComponent;
  copy.getComponent = (which: any) => {
    const found = own.call(copy, which);
    const lent = found ? null : (original.getComponent(which) as Component | null);
    return found ?? (lent && isRule(lent) ? lent : null);
  };
}
