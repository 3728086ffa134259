import eyes from 'noto:eyes';
import { clip, type NodeData, node, type Picture, picture, playing } from '../../engine';
import { card, rightMark, silhouette, slot } from '../../look';
import { foundRing } from '../search-glass';

/** The ring comes down on what has been found. */
const land = clip('land', 0.25, {
  '.': { scale: { 0: 1.7, 0.25: [1, 'cubicIn'] }, opacity: { 0: 60, 0.25: 255 } },
});

/** A spot with a hidden thing, which is the `index`th of the list. Its radius is that of what a finger may touch. */
export function hidden(
  index: number,
  place: { x: number; y: number },
  radius: number,
  thing: readonly NodeData[],
): NodeData {
  const ring = picture('redCirle', foundRing(radius), {
    active: false,
    with: [playing(land)],
  });
  return node(String(index + 1), { ...place, width: 2 * radius, height: 2 * radius }, [...thing, ring]);
}

/** What has yet to be found. */
const UNKNOWN = '#7d8797';

/**
 * The list of what is hidden: dark shapes that get their colours and a tick once they are found. At its head stand two
 * eyes: a magnifying glass would ask to be used.
 */
export function checklist(things: readonly Picture[], y = -522) {
  const step = things.length > 3 ? 116 : 136;
  const side = step - 14;
  const width = (things.length + 1) * step + 30;
  const left = (-things.length * step) / 2;
  const imgIcon = picture('icon', eyes, { x: left, y, width: side });
  const rightArr = things.map((thing, index) => {
    const fitting = thing.width > thing.height ? { width: side - 22 } : { height: side - 22 };
    return picture(`entry${index}`, slot(side, side), { x: left + (index + 1) * step, y }, [
      picture('shape', silhouette(thing, UNKNOWN), fitting),
      node('imgRight', { active: false }, [
        picture('thing', thing, fitting),
        picture('tick', rightMark, { x: side * 0.24, y: -side * 0.24, width: side * 0.62 }),
      ]),
    ]);
  });
  return {
    scene: [picture('list', card(width, side + 36), { y: y - 4 }), imgIcon, ...rightArr],
    parts: { imgIcon, rightArr },
  };
}
