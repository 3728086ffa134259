import {
  Component,
  Drawing,
  instantiate,
  Label,
  Mask,
  type Node,
  RichText,
  Scratch,
  Sprite,
  TiledMap,
} from '../../engine';

/** What a picture is made of; all other components are rules or motion. */
const LOOKS = [Sprite, Label, RichText, Drawing, Mask, Scratch, TiledMap];

const isLook = (component: Component) => LOOKS.some((look) => component instanceof look);

/** A picture of a live scene: nothing in it moves by itself, listens or sounds. */
export interface StillCopy {
  root: Node;
  /** The live node behind each copied one. */
  originals: Map<Node, Node>;
}

export function stillCopy(scene: Node): StillCopy {
  const root = instantiate(scene);
  const originals = new Map<Node, Node>();
  pair(root, scene, originals);
  for (const component of root.getComponentsInChildren(Component))
    if (!isLook(component)) component.destroy();
  return { root, originals };
}

/** The copy has the same shape as what it was made of. */
function pair(copy: Node, original: Node, originals: Map<Node, Node>): void {
  originals.set(copy, original);
  const [drawing, drawn] = [copy.getComponent(Drawing), original.getComponent(Drawing)];
  if (drawing && drawn) drawing.instructions = [...drawn.instructions];
  for (const [index, child] of copy.children.entries()) pair(child, original.children[index], originals);
}
