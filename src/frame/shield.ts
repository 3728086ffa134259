import { after, InputBlocker, Node, screen } from '../engine';

/** Keeps fingers off what a node holds so far: they are still busy with what stood there before. */
export function shield(holder: Node, seconds: number, zIndex = 0): void {
  const { width, height } = screen;
  const cover = holder.add(new Node('shield').put({ width, height, zIndex }));
  cover.addComponent(InputBlocker);
  after(seconds, () => cover.destroy());
}
