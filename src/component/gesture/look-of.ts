import { Drawing, Label, type Node, Scratch, Sprite } from '../../engine';

/** Where a thing and its parts are, and what they show, to be compared. */
export function lookOf(thing: Node): string {
  const parts = (node: Node): unknown[] => [
    node.active,
    node.opacity,
    node.localMatrix,
    node.getComponent(Sprite)?.frame?.name,
    node.getComponent(Label)?.string,
    node.getComponent(Scratch)?.share,
    ...node.children.map(parts),
  ];
  return JSON.stringify([thing.activeInHierarchy, thing.worldMatrix, parts(thing)]);
}

/** What strokes leave on a node and below it, to be compared: lines, wiped places and new pieces. */
export function marksOn(node: Node): number {
  const lines = node.getComponent(Drawing)?.instructions.length ?? 0;
  const wiped = node.getComponent(Scratch)?.share ?? 0;
  return node.children.reduce((sum, child) => sum + marksOn(child), 1 + lines + wiped);
}
