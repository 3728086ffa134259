import { type NodeData, type NodeOptions, node, type Picture, picture, Scratch, use } from '../../engine';
import { Tessivo3_Daub } from './daub';

/** A picture that one stroke can rub away. Its share is measured on the outline, from its upper left corner. */
export function erasable(
  name: string,
  frame: Picture,
  options: NodeOptions<[]> = {},
  outline: readonly (readonly [x: number, y: number])[] = [],
): NodeData<Tessivo3_Daub> {
  const corners = outline.map(([x, y]) => ({ x: x - frame.width / 2, y: frame.height / 2 - y }));
  const layer = picture(`${name}-layer`, frame, {
    with: [use(Scratch, { kind: 'erase', outline: corners })],
  });
  return node(name, { ...options, with: [use(Tessivo3_Daub, { displayNode: layer })] }, [layer]);
}
